/*
 * Draws a view that grows as the keyboard opens and shrinks to 0 as it closes. Two keyboard
 * listeners, set up once on mount, lead into one function that sets the height and reports to the
 * caller. On iOS the view takes the keyboard's whole height; on Android it takes at most the extra
 * spacing.
 */
import {whichPhone} from '@tamo/phone/device'
import {useLatest} from '@tamo/tamo/held'
import {useEffect, useState} from 'react'
import {
  Dimensions,
  Keyboard,
  type KeyboardEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native'

export type KeyboardSpacerProps = {
  topSpacing?: number
  onToggle?: (open: boolean, height: number) => void
  style?: StyleProp<ViewStyle>
  /** Android's windows end at the keyboard without a spacer; this has it tell of the keyboard, and add `topSpacing`. */
  activeInAndroid?: boolean
  /** iOS: a bar with a button that takes the keyboard away. */
  downShow?: boolean
  onFinish?: () => void
}

/** Keeps what stands above it clear of the keyboard. */
export function KeyboardSpacer({
  topSpacing = 0,
  onToggle,
  style,
  activeInAndroid,
  downShow,
  onFinish,
}: KeyboardSpacerProps) {
  const [height, setHeight] = useState(0)
  const isIos = whichPhone() === 'ios'
  // The effect below runs only once, so it needs a function that reaches the `onToggle` of the
  // latest render.
  const tell = useLatest(onToggle)

  useEffect(() => {
    const toggle = (open: boolean, spacer: number) => {
      // With a keyboard of 300 and a spacing of 10, iOS gets a view of 310 and Android one of 10,
      // yet both report 310.
      setHeight(isIos || !open ? spacer : topSpacing)
      tell(open, spacer)
    }
    const onShow = ({endCoordinates}: KeyboardEvent) => {
      if (endCoordinates && (isIos || activeInAndroid)) {
        // From the keyboard's upper edge to the window's end: 800 - 500 + 10 = 310.
        toggle(true, Dimensions.get('window').height - endCoordinates.screenY + topSpacing)
      }
    }
    // Hiding is not tied to `activeInAndroid`, so Android reports a close even where it reported
    // no opening.
    const subscriptions = [
      Keyboard.addListener(isIos ? 'keyboardWillShow' : 'keyboardDidShow', onShow),
      Keyboard.addListener(isIos ? 'keyboardWillHide' : 'keyboardDidHide', () => toggle(false, 0)),
    ]
    return () => {
      for (const subscription of subscriptions) subscription.remove()
    }
  }, [])

  // The height isn't reset here; that is left to the hide event which the dismissal brings.
  const finish = () => {
    Keyboard.dismiss()
    onFinish?.()
  }
  return (
    <View style={[styles.spacer, {height}, style]}>
      {downShow && isIos && (
        <Pressable accessibilityRole="button" style={styles.bar} onPress={finish}>
          <Text style={styles.done}>完成</Text>
        </Pressable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  spacer: {backgroundColor: '#E5E6EA', overflow: 'hidden'},
  bar: {
    paddingTop: 10,
    paddingHorizontal: 14,
    borderTopWidth: 0.5,
    borderTopColor: '#C9CDD4',
    backgroundColor: '#E5E6EA',
  },
  done: {color: '#1C6AFF', fontSize: 18, fontWeight: '600', textAlign: 'right'},
})
