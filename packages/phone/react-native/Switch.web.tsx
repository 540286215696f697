/*
 * Picks the switch by the simulated phone: one drawn here for iOS, react-native-web's own
 * otherwise.
 */
import type {SwitchProps} from 'react-native'
import {Pressable, StyleSheet, View, Switch as WebSwitch} from 'react-native-web'
import {whichPhone} from '../device/index.web'

/** Fades when it takes no press, and looks as it does on the simulated phone. */
export function Switch({style, ...props}: SwitchProps) {
  const Drawn = whichPhone() === 'ios' ? IosSwitch : WebSwitch
  // The fading stands last and so wins over an `opacity` in the given style.
  return <Drawn {...props} style={[style, props.disabled && styles.disabled]} />
}

// By this name react-native-gesture-handler knows it.
Switch.displayName = 'Switch'

/**
 * Keeps no state: a press only reports the opposite value, and the thumb moves when the owner
 * passes that value back.
 */
function IosSwitch({
  value = false,
  onValueChange,
  disabled,
  trackColor,
  thumbColor,
  ios_backgroundColor,
  style,
  ...rest
}: SwitchProps) {
  // Switched off, `ios_backgroundColor` goes before `trackColor.false`.
  const ground = value ? (trackColor?.true ?? '#34C759') : (ios_backgroundColor ?? trackColor?.false ?? '#E9E9EA')
  return (
    <Pressable
      {...rest}
      role="switch"
      aria-checked={value}
      disabled={disabled}
      onPress={() => onValueChange?.(!value)}
      style={style}
    >
      <View style={[styles.track, {backgroundColor: ground}]}>
        <View style={[styles.thumb, value && styles.thumbOn, {backgroundColor: thumbColor ?? '#fff'}]} />
      </View>
    </Pressable>
  )
}

/**
 * The sizes depend on each other: 51 less 2 of padding on both sides leaves 47, and the thumb of
 * 27 can travel the other 20, which is `translateX`.
 */
const styles = StyleSheet.create({
  disabled: {opacity: 0.5},
  track: {
    width: 51,
    height: 31,
    padding: 2,
    borderRadius: 16,
    transitionProperty: 'background-color',
    transitionDuration: '200ms',
  },
  thumb: {
    width: 27,
    height: 27,
    borderRadius: 14,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)',
    transitionProperty: 'transform',
    transitionDuration: '200ms',
  },
  thumbOn: {transform: [{translateX: 20}]},
})
