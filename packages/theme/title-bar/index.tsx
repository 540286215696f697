import {type ReactNode, useState} from 'react'
import {type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle} from 'react-native'

type TitleBarProps = ViewProps & {
  left?: ReactNode
  right?: ReactNode
  leftStyle?: StyleProp<ViewStyle>
  centerStyle?: StyleProp<ViewStyle>
  rightStyle?: StyleProp<ViewStyle>
}

/** A title between two sides that take what they need. It stands in the middle for as long as it is whole there. */
export function TitleBar({left, right, leftStyle, centerStyle, rightStyle, style, children, ...view}: TitleBarProps) {
  const [leftWidth, setLeftWidth] = useState(0)
  const [rightWidth, setRightWidth] = useState(0)
  return (
    <View {...view} style={[styles.bar, style]}>
      <View style={[styles.side, leftStyle]} onLayout={({nativeEvent}) => setLeftWidth(nativeEvent.layout.width)}>
        {left}
      </View>
      <View style={styles.between}>
        {rightWidth > leftWidth && <View style={[styles.balance, {maxWidth: rightWidth - leftWidth}]} />}
        <View style={[styles.center, centerStyle]}>{children}</View>
        {leftWidth > rightWidth && <View style={[styles.balance, {maxWidth: leftWidth - rightWidth}]} />}
      </View>
      <View
        style={[styles.side, styles.right, rightStyle]}
        onLayout={({nativeEvent}) => setRightWidth(nativeEvent.layout.width)}
      >
        {right}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {flexDirection: 'row', alignItems: 'center'},
  // Above the title, which would take the touches that fall just beside a button.
  side: {zIndex: 1, flexShrink: 1, alignItems: 'flex-start', justifyContent: 'center'},
  right: {alignItems: 'flex-end'},
  // The sides give way only once the title is down to three letters.
  between: {flex: 1, minWidth: 64, flexDirection: 'row', alignItems: 'center'},
  // What the title leaves goes first to the narrower side. On a phone, one beside the other side would keep half of it.
  balance: {flexGrow: 1000},
  center: {flexGrow: 1, flexShrink: 1, paddingHorizontal: 4, alignItems: 'center', justifyContent: 'center'},
})
