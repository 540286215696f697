import {Text} from 'react-native'
import type {ModuleProps} from '../types'

export const News = (_: ModuleProps & {readonly?: boolean}) => <Text>消息</Text>
