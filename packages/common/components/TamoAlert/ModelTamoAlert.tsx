import {StyleSheet} from 'react-native'
import {type AlertDialogProps, answers} from '../openAlert/dialog'
import {WideAlert} from '../openAlert/WideAlert'
import {XButtonGroup} from './XButtonGroup'

export type ModelTamoAlertProps = AlertDialogProps & {hideCancel?: boolean}

export function ModelTamoAlert({cancelText, confirmText, hideCancel, ...dialog}: ModelTamoAlertProps) {
  const {onConfirm, onCancel} = answers(dialog)
  const buttons = (
    <XButtonGroup
      borderBottomLeftRadius={15}
      borderBottomRightRadius={15}
      cancelText={cancelText}
      confirmText={confirmText}
      hideCancel={hideCancel}
      onCancel={onCancel}
      onConfirm={onConfirm}
    />
  )
  return <WideAlert {...dialog} titleStyle={styles.title} onCancel={onCancel} buttons={buttons} />
}

const styles = StyleSheet.create({title: {top: 30, height: 45}})
