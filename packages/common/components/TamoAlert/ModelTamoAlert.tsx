/*
 * Fills a WideAlert with the dialog's props and an XButtonGroup; hideCancel goes to the button row
 * alone.
 */
import {StyleSheet} from 'react-native'
import {type AlertDialogProps, footer} from '../../blocks/openAlert/dialog'
import {WideAlert} from '../../blocks/openAlert/WideAlert'
import {XButtonGroup} from './XButtonGroup'

type ModelTamoAlertProps = AlertDialogProps & {hideCancel?: boolean}

export function ModelTamoAlert({hideCancel, ...dialog}: ModelTamoAlertProps) {
  // The buttons and the WideAlert take their onCancel from this one row.
  const row = footer(dialog)
  const buttons = <XButtonGroup {...row} hideCancel={hideCancel} />
  return <WideAlert {...dialog} titleStyle={styles.title} onCancel={row.onCancel} buttons={buttons} />
}

const styles = StyleSheet.create({title: {minHeight: 53, paddingTop: 30}})
