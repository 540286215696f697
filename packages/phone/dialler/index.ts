import {Linking} from 'react-native'
import type {Dialler} from './types'

// Without asking first: Android answers that only for schemes which the native project lists.
export const dialler: Dialler = {dial: number => Linking.openURL(`tel:${number}`)}
