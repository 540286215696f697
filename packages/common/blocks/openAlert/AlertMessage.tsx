/*
 * Sets a dialog's plain text into the scrolling body that alerts share.
 */
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {XText} from '../../components/XText'
import {AlertBody, messageStyle} from './AlertBody'

type AlertMessageProps = {boxStyle: StyleProp<ViewStyle>; centered?: boolean; children?: ReactNode}

/**
 * Its own style replaces the body's default centring of items, so `centered` is left to align the
 * words alone.
 */
export function AlertMessage({boxStyle, centered = true, children}: AlertMessageProps) {
  return (
    <AlertBody style={[styles.box, boxStyle]}>
      <XText style={[messageStyle, centered && styles.centered]}>{children}</XText>
    </AlertBody>
  )
}

const styles = StyleSheet.create({
  box: {paddingVertical: 12},
  centered: {textAlign: 'center'},
})
