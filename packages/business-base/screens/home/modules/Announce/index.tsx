import {Text} from 'react-native'
import type {ModuleProps} from '../types'

export const Announce = (_: ModuleProps & {readonly?: boolean}) => <Text>公告</Text>
