import {whichPhone} from '@tamo/phone/device'
import {type ReactNode, useEffect, useRef, useState} from 'react'
import {Keyboard, StyleSheet, View} from 'react-native'

/**
 * Lets the content of a window end where Android's keyboard begins. Up to Android 14 the window does so by itself, and
 * nothing is covered; an iPhone leaves it to the pages.
 */
export function AboveKeyboard({children}: {children: ReactNode}) {
  const view = useRef<View>(null)
  const [covered, setCovered] = useState(0)

  function measure() {
    if (whichPhone() === 'ios') return
    if (!Keyboard.metrics()) return setCovered(0)
    view.current?.measureInWindow((_left, top, _width, height) => {
      // It may have gone while this was measured.
      const edge = Keyboard.metrics()?.screenY ?? Number.POSITIVE_INFINITY
      setCovered(Math.max(0, top + height - edge))
    })
  }

  useEffect(() => {
    const changes = (['keyboardDidShow', 'keyboardDidHide'] as const).map(name => Keyboard.addListener(name, measure))
    return () => {
      for (const change of changes) change.remove()
    }
  }, [])

  return (
    <View ref={view} onLayout={measure} style={styles.fill}>
      <View style={[styles.fill, {marginBottom: covered}]}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({fill: {flex: 1}})
