import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {type AlertDialogProps, answers} from '../openAlert/dialog'
import {WideAlert} from '../openAlert/WideAlert'
import {XButtonGroup} from './XButtonGroup'

export type XAlertProps = AlertDialogProps & {showButton?: boolean; contanerStyle?: StyleProp<ViewStyle>}

export function XAlert({showButton = true, contanerStyle, cancelText, confirmText, ...dialog}: XAlertProps) {
  const {onConfirm, onCancel} = answers(dialog)
  const buttons = showButton ? (
    <XButtonGroup
      borderBottomLeftRadius={15}
      borderBottomRightRadius={15}
      cancelText={cancelText}
      confirmText={confirmText}
      onCancel={onCancel}
      onConfirm={onConfirm}
    />
  ) : null
  return <WideAlert {...dialog} titleStyle={styles.title} style={contanerStyle} onCancel={onCancel} buttons={buttons} />
}

const styles = StyleSheet.create({title: {top: 20, height: 40}})
