import {Text} from 'react-native'
import type {ModuleProps} from '../types'

export const QuickAccess = (_: ModuleProps & {readonly?: boolean}) => <Text>我的常用</Text>
