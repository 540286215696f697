/*
 * Lays out a header as one row of three slots and leaves their content to the caller. Other `View`
 * props, such as `testID` or `onLayout`, pass through to the row.
 */
import type {ReactNode} from 'react'
import {type ColorValue, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle} from 'react-native'

export type HeaderBarProps = ViewProps & {
  backgroundColor?: ColorValue
  leftComponent?: ReactNode
  centerComponent?: ReactNode
  rightComponent?: ReactNode
  leftContainerStyle?: StyleProp<ViewStyle>
  centerContainerStyle?: StyleProp<ViewStyle>
  rightContainerStyle?: StyleProp<ViewStyle>
}

/** A row of three slots. The sides share what the centre leaves, so that the centre stays in the middle. */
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
  // `style` comes after `backgroundColor`, so a background given in both is taken from `style`.
  return (
    <View {...view} style={[styles.bar, {backgroundColor}, style]}>
      <View style={[styles.side, leftContainerStyle]}>{leftComponent}</View>
      <View style={[styles.center, centerContainerStyle]}>{centerComponent}</View>
      <View style={[styles.side, styles.right, rightContainerStyle]}>{rightComponent}</View>
    </View>
  )
}

/**
 * Both sides start from a basis of 0 and grow alike: a bar 360 wide has 352 inside its padding,
 * and a centre of 200 leaves each side 76. A side stops shrinking at 56.
 */
const styles = StyleSheet.create({
  bar: {width: '100%', flexDirection: 'row', alignItems: 'center', paddingHorizontal: 4},
  side: {flexGrow: 1, flexShrink: 1, flexBasis: 0, minWidth: 56, alignItems: 'flex-start', justifyContent: 'center'},
  right: {alignItems: 'flex-end'},
  center: {flexShrink: 1, alignItems: 'center', justifyContent: 'center'},
})
