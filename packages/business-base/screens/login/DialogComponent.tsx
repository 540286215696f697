/*
 * Shows a modal with a title, a text and up to two buttons, and keeps its own copy of whether it
 * is shown. A change of `visible` sets that copy; `answer` clears it when a button or the back
 * button is pressed. The owner has to set `visible` back to false in `onClose`: if it stays true,
 * asking for the dialog again is no change and nothing appears.
 */
import {TamoButton} from '@tamo/tamo/button'
import {TamoModal} from '@tamo/tamo/modal'
import {TOKEN} from '@tamo/theme/foundation/tokens'
import {Col, Grid} from '@tamo/theme/grid'
import {type ComponentProps, useEffect, useState} from 'react'
import {Keyboard, StyleSheet, Text} from 'react-native'

/**
 * `children` and `isVisible` are left out because the component fills them itself; callers use
 * `content` and `visible`.
 */
type DialogComponentProps = Omit<ComponentProps<typeof TamoModal>, 'children' | 'isVisible'> & {
  visible?: boolean
  content?: string
  showContent?: boolean
  showCancel?: boolean
  showConfirm?: boolean
  cancelText?: string
  confirmText?: string
  cancelBtnProps?: ComponentProps<typeof TamoButton>
  confirmBtnProps?: ComponentProps<typeof TamoButton>
  onCancel?: () => void
  onConfirm?: () => void
}

/** Hides itself at either button, and tells `onClose` after that button's own handler. */
export function DialogComponent({
  visible = false,
  title = '标题',
  content = '内容',
  showContent = true,
  showCancel = true,
  showConfirm = true,
  cancelText = '取消',
  confirmText = '确定',
  cancelBtnProps,
  confirmBtnProps,
  onCancel,
  onConfirm,
  onClose,
  ...modal
}: DialogComponentProps) {
  const [shown, setShown] = useState(visible)
  // Depends on `visible` alone, so a new render of the parent doesn't bring back a dialog that was
  // just answered.
  useEffect(() => {
    setShown(visible)
    // On a small phone the keyboard would hide both buttons.
    if (visible && Keyboard.metrics()?.height) Keyboard.dismiss()
  }, [visible])

  // Called while rendering, it builds the press handler. Hiding comes first, so a handler that
  // throws still leaves the dialog hidden, though `onClose` is then not reached.
  const answer = (handler?: () => void) => () => {
    setShown(false)
    handler?.()
    onClose?.()
  }
  // Two buttons take 12 each, half of the 24 that a single one gets.
  const span = showCancel && showConfirm ? 12 : 24

  // The caller's props are spread last, so an `onPress` in `confirmBtnProps` replaces
  // `answer(onConfirm)`, and that press no longer hides the dialog by itself.
  return (
    <TamoModal
      isVisible={shown}
      title={title}
      showClose={false}
      bodyStyle={styles.body}
      onBackButtonPress={answer(onCancel)}
      {...modal}
    >
      {showContent ? <Text style={styles.content}>{content}</Text> : null}
      <Grid gap={8} style={styles.buttons}>
        {showCancel ? (
          <Col span={span}>
            <TamoButton
              square
              style={styles.cancel}
              textStyle={styles.cancelText}
              onPress={answer(onCancel)}
              {...cancelBtnProps}
            >
              {cancelText}
            </TamoButton>
          </Col>
        ) : null}
        {showConfirm ? (
          <Col span={span}>
            <TamoButton square type="primary" onPress={answer(onConfirm)} {...confirmBtnProps}>
              {confirmText}
            </TamoButton>
          </Col>
        ) : null}
      </Grid>
    </TamoModal>
  )
}

const styles = StyleSheet.create({
  body: {width: 300, alignSelf: 'center', marginHorizontal: 0, borderRadius: 12},
  content: {color: TOKEN.grey_7, fontSize: TOKEN.font_size_4, lineHeight: 22, textAlign: 'center'},
  buttons: {marginTop: TOKEN.space_5},
  cancel: {borderColor: TOKEN.grey_15, backgroundColor: '#fff'},
  cancelText: {color: '#1F2126'},
})
