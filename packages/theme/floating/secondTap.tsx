import {useLayoutEffect} from 'react'
import {StyleSheet, View} from 'react-native'
import {useStore} from 'zustand'
import {createStore} from 'zustand/vanilla'
import {afterDoubleTap} from './afterDoubleTap'

const deafStore = createStore(() => ({deaf: false}))

let cancel: (() => void) | undefined

/**
 * For what changes under the finger: the second tap of a double one would press what comes to lie there, such as a
 * "提交". Windows and screens that come or go see to it themselves.
 */
export function swallowSecondTap() {
  cancel?.()
  deafStore.setState({deaf: true})
  cancel = afterDoubleTap(() => deafStore.setState({deaf: false}))
}

/** For a button that may stay under the finger, or leave another one there: a double tap acts once. */
export const once =
  <Values extends unknown[]>(act?: (...values: Values) => void) =>
  (...values: Values) => {
    swallowSecondTap()
    act?.(...values)
  }

/** For a window or a layer, which may open or close at the first tap of two. */
export const useSecondTap = (open: boolean) =>
  useLayoutEffect(() => {
    if (!open) return
    swallowSecondTap()
    return swallowSecondTap
  }, [open])

/** Takes the touches for a moment. One lies in each window, the closing one too: its buttons would act twice. */
export const SecondTap = () =>
  useStore(deafStore, ({deaf}) => deaf) ? (
    <View testID="second-tap" pointerEvents="auto" collapsable={false} style={styles.cover} />
  ) : null

const styles = StyleSheet.create({cover: {...StyleSheet.absoluteFill, zIndex: 1400}})
