/*
 * Draws the wide dialog by handing `WideAlert` its texts, its styles and a ready row of buttons,
 * or none if `showButton` is false.
 */
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {type AlertDialogProps, footer} from '../../blocks/openAlert/dialog'
import {WideAlert} from '../../blocks/openAlert/WideAlert'
import {XButtonGroup} from './XButtonGroup'

type XAlertProps = AlertDialogProps & {showButton?: boolean; contanerStyle?: StyleProp<ViewStyle>}

export function XAlert({showButton = true, contanerStyle, ...dialog}: XAlertProps) {
  const row = footer(dialog)
  const buttons = showButton ? <XButtonGroup {...row} /> : null
  // `onCancel` stands after the spread so that the one from `footer` wins.
  return (
    <WideAlert {...dialog} titleStyle={styles.title} style={contanerStyle} onCancel={row.onCancel} buttons={buttons} />
  )
}

const styles = StyleSheet.create({title: {minHeight: 48, paddingTop: 20}})
