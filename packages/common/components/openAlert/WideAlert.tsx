/*
 * Lays out a dialog as title, body and buttons inside an `Overlay`. The caller holds the state: it
 * passes `show`, and has to lower it when `onCancel` is called.
 */
import {alertStylesWide} from '@tamo/common/styles'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native'
import {Overlay} from '../Overlay'
import {XText} from '../XText'
import {AlertMessage} from './AlertMessage'

type WideAlertProps = {
  show: boolean
  title?: string
  titleStyle: StyleProp<TextStyle>
  content?: string
  /**
   * Takes the place of `content`, which then isn't shown. Such a body brings its own scrolling, as
   * only `content` goes through `AlertMessage`.
   */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /**
   * Called for a press on the backdrop. Buttons in `buttons` carry their own handlers.
   */
  onCancel: () => void
  buttons: ReactNode
}

/** The dialog whose title always has its line, with or without a text. */
export function WideAlert({show, title = '', titleStyle, content, children, style, onCancel, buttons}: WideAlertProps) {
  return (
    <Overlay isVisible={show} onBackdropPress={onCancel} overlayStyle={[alertStylesWide.Alerystyle, style]}>
      <XText style={[styles.title, titleStyle]}>{title}</XText>
      {children || <AlertMessage boxStyle={[alertStylesWide.childrenStyle, styles.message]}>{content}</AlertMessage>}
      {buttons}
    </Overlay>
  )
}

const styles = StyleSheet.create({
  title: {color: '#111', fontSize: 16, fontWeight: 'bold'},
  // The title hangs into the message's box.
  message: {paddingTop: 20, paddingBottom: 16},
})
