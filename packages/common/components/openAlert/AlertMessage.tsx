/*
 * Shows the text of a dialog in a scroll area whose height follows the window, so that a long text
 * scrolls inside it.
 */
import {colors} from '@tamo/theme/constants'
import type {ReactNode} from 'react'
import {ScrollView, type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle} from 'react-native'
import {XText} from '../XText'

type AlertMessageProps = {boxStyle: StyleProp<ViewStyle>; centered?: boolean; children?: ReactNode}

/** The message of a dialog. A long one scrolls, so that the buttons stay within reach. */
export function AlertMessage({boxStyle, centered = true, children}: AlertMessageProps) {
  // The hook draws anew when the window changes, as on rotation. A height of 844 allows the
  // message about 506.
  const {height} = useWindowDimensions()
  return (
    <ScrollView
      style={[styles.area, {maxHeight: height * 0.6}]}
      contentContainerStyle={[styles.box, boxStyle]}
      bounces={false}
    >
      <XText style={[styles.text, centered && styles.centered]}>{children}</XText>
    </ScrollView>
  )
}

/**
 * `flexGrow: 0` undoes the growing that a ScrollView does by default, so a short message takes
 * only its own height.
 */
const styles = StyleSheet.create({
  area: {width: '100%', flexGrow: 0},
  box: {paddingVertical: 12},
  text: {color: colors.blackGray, lineHeight: 22},
  centered: {textAlign: 'center'},
})
