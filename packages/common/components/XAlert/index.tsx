/*
 * Draws a dialog in a rising window: an optional title, then a body, an optional gap, the buttons
 * and a closing icon. Whether it is open is a state of its own that follows `show`, so a press on
 * the backdrop can close it before the owner reacts. The remaining properties hold the owner's
 * callbacks and go through `footer` to the button row. Children take the place of `content` when
 * both are given.
 */
import {colors} from '@tamo/theme/constants'
import {type ReactNode, useEffect, useState} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {AlertBody, withinWindow} from '../../blocks/openAlert/AlertBody'
import {AlertMessage} from '../../blocks/openAlert/AlertMessage'
import {type AlertDialogProps, footer} from '../../blocks/openAlert/dialog'
import {RisingWindow} from '../../blocks/RisingWindow'
import {XButtonGroup} from '../XButtonGroup'
import {XIcon} from '../XIcon'
import {XText} from '../XText'
import {xAlertStyles} from './xAlertStyles'

type XAlertProps = Omit<AlertDialogProps, 'show'> & {
  show?: boolean
  /** Lets the backdrop and the hardware back button close the dialog. */
  closeable?: boolean
  children?: ReactNode
  showClose?: boolean
  isBottomButton?: boolean
  showCancelBtn?: boolean
  /** Leaves some room over the buttons. */
  showHeight?: boolean
  alertstyle?: StyleProp<ViewStyle>
}

export function XAlert({
  show = false,
  closeable = false,
  title,
  content,
  children,
  showClose = false,
  isBottomButton = true,
  showCancelBtn = true,
  showHeight = true,
  alertstyle,
  ...answers
}: XAlertProps) {
  const [open, setOpen] = useState(false)
  // Runs when `show` changes, not on each render. After the dialog has closed itself, an owner
  // that leaves `show` true doesn't reopen it; it has to go to false and back to true.
  useEffect(() => setOpen(show), [show])

  // Tells the owner and leaves `open` alone. The closing icon calls this directly, whatever
  // `closeable` says, so there the dialog stays until the owner sets `show` to false.
  const close = () => answers.onClose?.(false)
  const leave = () => {
    if (!closeable) return
    setOpen(false)
    close()
  }

  return (
    <RisingWindow visible={open} onBackdropPress={leave}>
      <View style={[xAlertStyles.Alerystyle, withinWindow, alertstyle]}>
        {title ? (
          <View style={[styles.title, showClose && styles.besideClose]}>
            <XText size16 medium style={styles.titleText} numberOfLines={3}>
              {title}
            </XText>
          </View>
        ) : null}
        {children ? (
          <AlertBody within={alertstyle}>{children}</AlertBody>
        ) : (
          <AlertMessage boxStyle={xAlertStyles.childrenStyle}>{content}</AlertMessage>
        )}
        {showHeight ? <View style={styles.gap} /> : null}
        {isBottomButton ? <XButtonGroup {...footer(answers, 12)} showCancelBtn={showCancelBtn} /> : null}
        {showClose ? (
          <XIcon name="iconClose" size={18} color={colors.textGrey} style={styles.close} hitSlop={8} onPress={close} />
        ) : null}
      </View>
    </RisingWindow>
  )
}

const styles = StyleSheet.create({
  title: {alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12, paddingVertical: 15},
  besideClose: {paddingHorizontal: 40},
  titleText: {textAlign: 'center'},
  gap: {height: 15},
  close: {position: 'absolute', top: 16, right: 16},
})
