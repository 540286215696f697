/*
 * The button row of the wide dialog: `DialogButtons` with a bold confirm text and a right border
 * of 1 unless told otherwise.
 */
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {type ButtonRowProps, DialogButtons} from '../../blocks/DialogButtons'

export {normalize} from '@tamo/theme/constants'

type XButtonGroupProps = Omit<ButtonRowProps, 'hideCancel'> & {
  cancleStyle?: StyleProp<ViewStyle>
  confirmStyle?: StyleProp<ViewStyle>
}

/**
 * `cancleStyle` is taken out because `DialogButtons` knows it as `cancelStyle`.
 */
export function XButtonGroup({borderRightWidth = 1, cancleStyle, ...row}: XButtonGroupProps) {
  return (
    <DialogButtons
      {...row}
      borderRightWidth={borderRightWidth}
      cancelStyle={cancleStyle}
      confirmTextStyle={styles.confirm}
    />
  )
}

const styles = StyleSheet.create({confirm: {fontWeight: 'bold'}})
