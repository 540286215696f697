/*
 * Lays out a left, a centre and a right slot by handing them to TitleBar, the centre one as its
 * children.
 */
import {TitleBar} from '@tamo/theme/title-bar'
import type {ReactNode} from 'react'
import {type ColorValue, type StyleProp, StyleSheet, type ViewProps, type ViewStyle} from 'react-native'

export type HeaderBarProps = ViewProps & {
  backgroundColor?: ColorValue
  leftComponent?: ReactNode
  centerComponent?: ReactNode
  rightComponent?: ReactNode
  leftContainerStyle?: StyleProp<ViewStyle>
  centerContainerStyle?: StyleProp<ViewStyle>
  rightContainerStyle?: StyleProp<ViewStyle>
}

/** A row of three slots. */
export function HeaderBar({
  backgroundColor,
  leftComponent,
  centerComponent,
  rightComponent,
  leftContainerStyle,
  centerContainerStyle,
  rightContainerStyle,
  style,
  ...view
}: HeaderBarProps) {
  // The remaining view props are spread first, so the named ones below win over them. In each
  // style list the caller's part comes last and can override the bar's own width, padding and
  // colour.
  return (
    <TitleBar
      {...view}
      style={[styles.bar, {backgroundColor}, style]}
      left={leftComponent}
      right={rightComponent}
      leftStyle={[styles.side, leftContainerStyle]}
      centerStyle={centerContainerStyle}
      rightStyle={[styles.side, rightContainerStyle]}
    >
      {centerComponent}
    </TitleBar>
  )
}

const styles = StyleSheet.create({bar: {width: '100%', paddingHorizontal: 4}, side: {minWidth: 56}})
