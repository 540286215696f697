/*
 * Draws the square of a check box as empty, ticked or partly ticked. It takes no presses and is
 * hidden from screen readers, so the control around it has to tell the state.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {TamoIconfontNew} from '../iconfont'

type SquareProps = {
  checked: boolean | 'mixed'
  size: number
  activeColor: string
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

export function Square({checked, size, activeColor, disabled, style}: SquareProps) {
  // "mixed" is truthy and gets the active border too, but a white ground on which the small inner
  // square can be seen. Being disabled changes the ground of an unticked box alone.
  const colours = checked
    ? {borderColor: activeColor, backgroundColor: checked === 'mixed' ? '#FFFFFF' : activeColor}
    : {borderColor: '#D9D9D9', backgroundColor: disabled ? '#F5F5F5' : '#FFFFFF'}
  return (
    <View aria-hidden style={[styles.box, {width: size, height: size}, colours, style]}>
      {checked === 'mixed' && <View style={[styles.part, {backgroundColor: activeColor}]} />}
      {checked === true && <TamoIconfontNew name="dui" size={size * 0.75} color="#FFFFFF" style={styles.tick} />}
    </View>
  )
}

const styles = StyleSheet.create({
  box: {alignItems: 'center', justifyContent: 'center', borderWidth: 1.5, borderRadius: 3},
  part: {width: 6, height: 6, borderRadius: 1},
  tick: {marginTop: 1},
})
