import {Text} from 'react-native'
import type {ModuleProps} from '../types'

export const Swiper = (_: ModuleProps & {readonly?: boolean}) => <Text>轮播图</Text>
