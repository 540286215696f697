/*
 * Adapts the shared row of dialog buttons to one look: padding, thin lines, text size and colours.
 * What it doesn't name, such as the callbacks and `cancelText`, passes through unchanged.
 */
import {colors, fonts} from '@tamo/theme/constants'
import {StyleSheet} from 'react-native'
import {DialogButtons} from '../../blocks/DialogButtons'

type XButtonGroupProps = {
  onCancel?: () => void
  onConfirm?: () => void
  cancelText?: string
  confirmText?: string
  cancelTextColor?: string
  confirmTextColor?: string
  showCancelBtn?: boolean
  borderBottomLeftRadius?: number
  borderBottomRightRadius?: number
  /** "link" draws a line over the row. */
  variant?: string
}

/**
 * The cancel button is hidden unless asked for.
 */
export function XButtonGroup({
  cancelTextColor = colors.primary,
  confirmTextColor = colors.primary,
  confirmText = '确定',
  showCancelBtn = false,
  borderBottomLeftRadius = 5,
  borderBottomRightRadius = 5,
  ...row
}: XButtonGroupProps) {
  // Without a cancel button, the right radius serves both corners, as confirm then fills the row:
  // left 0 and right 12 give 12 and 12.
  return (
    <DialogButtons
      {...row}
      confirmText={confirmText}
      hideCancel={!showCancelBtn}
      borderBottomLeftRadius={showCancelBtn ? borderBottomLeftRadius : borderBottomRightRadius}
      borderBottomRightRadius={borderBottomRightRadius}
      borderRightWidth={0.5}
      buttonStyle={styles.button}
      cancelTextStyle={[styles.text, {color: cancelTextColor}]}
      confirmTextStyle={[styles.text, {color: confirmTextColor}]}
    />
  )
}

const styles = StyleSheet.create({
  button: {paddingVertical: 15, borderTopWidth: 0.5, borderTopColor: colors.lineGrey, backgroundColor: '#fff'},
  text: {fontSize: fonts.size14},
})
