/*
 * Uses the native view where the build registers it, and a plain View elsewhere, so that pages
 * still render.
 */
import type {ComponentType} from 'react'
import {requireNativeComponent, UIManager, View} from 'react-native'
import type {NavigationViewProps} from './types'

export const NavigationView: ComponentType<NavigationViewProps> = UIManager.hasViewManagerConfig('NavigationCustomView')
  ? requireNativeComponent<NavigationViewProps>('NavigationCustomView')
  : View
