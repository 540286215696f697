/*
 * Draws one row of a choice list, as a checkbox row or as a radio. The row holds no state:
 * `checked` comes from the caller, and a press anywhere only calls `onPress`.
 */
import {normalize} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {TamoCheckbox} from '../checkbox'

type CheckRowProps = {
  /** With a round box; otherwise one of several, which shows no box. */
  multiple: boolean
  /**
   * Read aloud for the row, since `children` can be any node.
   */
  name: string
  checked: boolean
  disabled?: boolean
  onPress: () => void
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Takes a press anywhere on its width. */
export function CheckRow({multiple, name, checked, disabled, onPress, style, children}: CheckRowProps) {
  const press = {disabled, onPress, style: [styles.row, style]}
  // With a box, the outer row is kept out of the accessibility tree and the tab order, so the box
  // is the one stop that carries name and state.
  return multiple ? (
    <Pressable accessible={false} tabIndex={-1} {...press}>
      <TamoCheckbox
        accessibilityLabel={name}
        gap={normalize(8)}
        label={children}
        value={checked}
        disabled={disabled}
        onChange={onPress}
        style={styles.shrinking}
      />
    </Pressable>
  ) : (
    <Pressable
      role="radio"
      aria-label={name}
      aria-checked={checked}
      {...press}
      style={[press.style, disabled && styles.disabled]}
    >
      {children}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: normalize(8)},
  shrinking: {flexShrink: 1},
  disabled: {opacity: 0.4},
})
