/*
 * Draws the narrow confirmation dialog: a title, a body and a row of buttons in an overlay frame.
 * `footer` derives the button props from the dialog's own, and its `onCancel` serves the backdrop
 * as well as the buttons. `hideCancel` goes to the buttons alone, so it does not stop a press on
 * the backdrop.
 */
import {alertStyles} from '@tamo/common/styles'
import {colors} from '@tamo/theme/constants'
import {StyleSheet, View} from 'react-native'
import {AlertBody} from '../../blocks/openAlert/AlertBody'
import {AlertMessage} from '../../blocks/openAlert/AlertMessage'
import {type AlertDialogProps, footer} from '../../blocks/openAlert/dialog'
import {OverlayFrame} from '../Overlay'
import {XText} from '../XText'
import {XButtonGroup} from './XButtonGroup'

type XAlertProps = AlertDialogProps & {hideCancel?: boolean}

/** Up to this length a message reads as a headline and stands in the middle. */
const shortMessage = 10

export function XAlert({hideCancel, ...dialog}: XAlertProps) {
  const {show, title, content, children} = dialog
  const row = footer(dialog)
  // `children` win over `content`, and an empty view stands in when neither is given. A content of
  // 10 characters is centred, one of 11 is not.
  return (
    <OverlayFrame isVisible={show} onBackdropPress={row.onCancel} overlayStyle={alertStyles.Alerystyle}>
      {title ? (
        <XText size16 bold style={styles.title} numberOfLines={3}>
          {title}
        </XText>
      ) : null}
      {children ? (
        <AlertBody>{children}</AlertBody>
      ) : content ? (
        <AlertMessage boxStyle={alertStyles.childrenStyle} centered={content.length <= shortMessage}>
          {content}
        </AlertMessage>
      ) : (
        <View style={alertStyles.childrenStyle2} />
      )}
      <XButtonGroup {...row} hideCancel={hideCancel} />
    </OverlayFrame>
  )
}

const styles = StyleSheet.create({
  title: {marginTop: 12, paddingHorizontal: 12, color: colors.blackGray, textAlign: 'center'},
})
