import {alertStyles} from '@tamo/common/styles'
import {StyleSheet, View} from 'react-native'
import {Overlay} from '../Overlay'
import {AlertMessage} from '../openAlert/AlertMessage'
import {type AlertDialogProps, answers} from '../openAlert/dialog'
import {XText} from '../XText'
import {XButtonGroup} from './XButtonGroup'

export type XAlertProps = AlertDialogProps & {hideCancel?: boolean}

/** Up to this length a message reads as a headline and stands in the middle. */
const shortMessage = 10

export function XAlert({
  show,
  title,
  content,
  children,
  cancelText,
  confirmText,
  hideCancel,
  ...handlers
}: XAlertProps) {
  const {onConfirm, onCancel} = answers(handlers)
  return (
    <Overlay isVisible={show} onBackdropPress={onCancel} overlayStyle={alertStyles.Alerystyle}>
      {title ? (
        <XText size16 bold style={styles.title}>
          {title}
        </XText>
      ) : null}
      {children ||
        (content ? (
          <AlertMessage boxStyle={alertStyles.childrenStyle} centered={content.length <= shortMessage}>
            {content}
          </AlertMessage>
        ) : (
          <View style={alertStyles.childrenStyle2} />
        ))}
      <XButtonGroup
        borderBottomLeftRadius={15}
        borderBottomRightRadius={15}
        cancelText={cancelText}
        confirmText={confirmText}
        hideCancel={hideCancel}
        onCancel={onCancel}
        onConfirm={onConfirm}
      />
    </Overlay>
  )
}

const styles = StyleSheet.create({title: {marginTop: 12, paddingHorizontal: 12, color: '#4E5969', textAlign: 'center'}})
