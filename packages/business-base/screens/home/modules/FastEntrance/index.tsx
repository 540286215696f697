import {Text} from 'react-native'
import type {ModuleProps} from '../types'

export const FastEntrance = (_: ModuleProps & {readonly?: boolean}) => <Text>快捷入口</Text>
