/*
 * Gives React Native's app state, now and on each change, narrowed to three names.
 */
import {AppState} from 'react-native'
import type {AppStateName, AppStateSource} from './types'

export type {AppStateName} from './types'

/**
 * Any other state, such as `unknown`, counts as active.
 */
const named = (state: string): AppStateName => (state === 'inactive' || state === 'background' ? state : 'active')

export const appState: AppStateSource = {
  current: () => named(AppState.currentState),
  listen(listener) {
    const subscription = AppState.addEventListener('change', state => listener(named(state)))
    return () => subscription.remove()
  },
}
