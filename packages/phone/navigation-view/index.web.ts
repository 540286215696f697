import type {ComponentType} from 'react'
import {View} from 'react-native'
import type {NavigationViewProps} from './types'

/** Keeps the native view's place. */
export const NavigationView: ComponentType<NavigationViewProps> = View
