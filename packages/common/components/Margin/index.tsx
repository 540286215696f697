import {colors} from '@tamo/theme/constants'
import {StyleSheet, View, type ViewProps} from 'react-native'

type MarginProps = ViewProps & {
  /** "horizontal" is a dividing line, anything else a short mark that takes no style. */
  type?: string
}

export function Margin({type = 'horizontal', style, ...view}: MarginProps) {
  return <View {...view} style={type === 'horizontal' ? [styles.line, style] : styles.mark} />
}
Margin.displayName = 'Margin'

const styles = StyleSheet.create({
  line: {width: '100%', marginVertical: 10, borderTopWidth: 0.5, borderTopColor: colors.lineGrey},
  mark: {width: 10, marginHorizontal: 10, marginBottom: 20, borderBottomWidth: 1},
})
