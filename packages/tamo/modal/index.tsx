/*
 * Shows a titled dialog over a dimmed page and fades it in and out. `usePresence` turns
 * `isVisible` into `progress`, which drives the opacity and stays set while the dialog leaves;
 * after that nothing is rendered and `useOnHide` tells the owner. Presses on the close glyph, the
 * backdrop and the back button only call the owner's callbacks, so the dialog stays until
 * `isVisible` changes.
 */
import {semiBoldWeight} from '@tamo/theme/constants'
import {Backdrop, useKeyboardAway, usePresence} from '@tamo/theme/floating'
import {colors, normalize} from '@tamo/theme/foundation'
import {ScrollBox} from '@tamo/theme/scroll-box'
import {type ReactNode, useEffect, useRef} from 'react'
import {Animated, Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native'
import {TamoIconfontNew} from '../iconfont'
import {coverWords} from '../text'
import {ThemedPortal, useLocale} from '../theme'

type TamoModalProps = {
  isVisible?: boolean
  title?: ReactNode
  showClose?: boolean
  onClose?: () => void
  style?: StyleProp<ViewStyle>
  bodyStyle?: StyleProp<ViewStyle>
  children?: ReactNode
  onBackdropPress?: () => void
  onBackButtonPress?: () => void
  backdropColor?: string
  backdropOpacity?: number
  /** Milliseconds. */
  animationInTiming?: number
  animationOutTiming?: number
  /** Once it has left altogether. */
  onModalHide?: () => void
}

/** Closed by its owner only: neither the backdrop nor the back button does it unless told to. */
export function TamoModal({
  isVisible = false,
  title,
  showClose = true,
  onClose,
  style,
  bodyStyle,
  children,
  onBackdropPress,
  onBackButtonPress,
  backdropColor = '#1D2129',
  backdropOpacity = 0.3,
  animationInTiming = 250,
  animationOutTiming = 250,
  onModalHide,
}: TamoModalProps) {
  const {Theme} = useLocale({})
  const progress = usePresence(isVisible, animationInTiming, animationOutTiming)
  useKeyboardAway(isVisible)
  // Must stand before the early return: hooks have to run on every render, and the render that
  // returns null is the one that reports the end.
  useOnHide(Boolean(progress), onModalHide)
  if (!progress) return null

  // While it leaves, the dialog lets touches through, passes no back handler and drops the dimming
  // layer at once; only the rest fades. While it comes, the two opacities multiply: a `progress`
  // of 0.5 turns the default 0.3 into 0.15.
  return (
    <ThemedPortal onBack={isVisible ? () => onBackButtonPress?.() : undefined}>
      <Animated.View
        style={[StyleSheet.absoluteFill, {opacity: progress}]}
        pointerEvents={isVisible ? 'auto' : 'none'}
        accessibilityViewIsModal
      >
        {isVisible ? (
          <View style={[StyleSheet.absoluteFill, {backgroundColor: backdropColor, opacity: backdropOpacity}]} />
        ) : null}
        <Backdrop color="transparent" onPress={onBackdropPress} />
        <View style={[styles.screen, style]} pointerEvents="box-none">
          <View style={[styles.body, bodyStyle]}>
            <Text style={[styles.title, {color: Theme.text1}]}>{title}</Text>
            <ScrollBox within={bodyStyle}>{coverWords(children)}</ScrollBox>
            {showClose ? (
              <Pressable
                style={styles.close}
                onPress={onClose}
                hitSlop={10}
                accessibilityRole="button"
                accessibilityLabel="关闭"
              >
                <TamoIconfontNew name="guanbi" size={18} color="rgba(104, 108, 115, 1)" />
              </Pressable>
            ) : null}
          </View>
        </View>
      </Animated.View>
    </ThemedPortal>
  )
}
TamoModal.displayName = 'TamoModal'

/**
 * Compares each render with the one before: true then false calls `onHide` once, a further false
 * does nothing. A dialog mounted closed starts with `was` false and stays silent, as does one
 * unmounted while open, since the effect has no cleanup.
 */
function useOnHide(present: boolean, onHide?: () => void) {
  const was = useRef(present)
  useEffect(() => {
    if (was.current && !present) onHide?.()
    was.current = present
  })
}

/**
 * `close` is out of the flow, so hiding the glyph moves neither title nor content.
 */
const styles = StyleSheet.create({
  screen: {...StyleSheet.absoluteFill, justifyContent: 'center', margin: 0, padding: 0},
  body: {
    position: 'relative',
    maxHeight: '80%',
    marginHorizontal: normalize(40),
    paddingHorizontal: normalize(20),
    paddingVertical: normalize(24),
    borderRadius: normalize(12),
    backgroundColor: colors.white,
  },
  title: {
    marginHorizontal: normalize(8),
    marginBottom: normalize(12),
    fontSize: normalize(17),
    fontWeight: semiBoldWeight,
    textAlign: 'center',
  },
  close: {position: 'absolute', top: normalize(10), right: normalize(10)},
})
