/*
 * Puts together a dialog from a title line, a body and a ready-made row of buttons. The body is
 * either the caller's own nodes or a plain message.
 */
import {alertStylesWide} from '@tamo/common/styles'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native'
import {OverlayFrame} from '../../components/Overlay'
import {XText} from '../../components/XText'
import {AlertBody} from './AlertBody'
import {AlertMessage} from './AlertMessage'

type WideAlertProps = {
  show: boolean
  title?: string
  titleStyle: StyleProp<TextStyle>
  content?: string
  /**
   * Wins over `content` when truthy; otherwise the message is drawn, even an empty one.
   */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /**
   * Used here for a press on the backdrop; the buttons bring their own handlers.
   */
  onCancel: () => void
  buttons: ReactNode
}

/** The dialog whose title always has its line, with or without a text. */
export function WideAlert({show, title = '', titleStyle, content, children, style, onCancel, buttons}: WideAlertProps) {
  return (
    <OverlayFrame isVisible={show} onBackdropPress={onCancel} overlayStyle={[alertStylesWide.Alerystyle, style]}>
      <XText style={[styles.title, titleStyle]} numberOfLines={1}>
        {title}
      </XText>
      {children ? (
        <AlertBody within={style}>{children}</AlertBody>
      ) : (
        <AlertMessage boxStyle={[alertStylesWide.childrenStyle, styles.message]}>{content}</AlertMessage>
      )}
      {buttons}
    </OverlayFrame>
  )
}

/**
 * The message's bottom padding of 16 overrides the vertical 12 of `AlertMessage`, whose top
 * padding stays.
 */
const styles = StyleSheet.create({
  title: {paddingHorizontal: 12, color: '#111', fontSize: 16, fontWeight: 'bold'},
  message: {minHeight: 62, paddingBottom: 16},
})
