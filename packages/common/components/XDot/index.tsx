import {type BoxStyleProps, splitView} from '@tamo/common/styles/boxStyle'
import {colors, fonts} from '@tamo/theme/constants'
import {StyleSheet, Text, View, type ViewProps, type ViewStyle} from 'react-native'

/** Style entries can be given as properties of their own: `<XDot text={3} top={-4} />`. */
type XDotProps = BoxStyleProps & Omit<ViewProps, 'children'> & {text?: string | number}

const places = ['width', 'alignSelf', 'flex', 'flexGrow', 'flexShrink'] as const

/** Whether its owner says how wide it is, or how it lies among its neighbours. */
const hasOwnPlace = (own: ViewStyle) =>
  own.position === 'absolute' ||
  places.some(name => name in own) ||
  Object.values(own).some(value => /auto|%$/.test(String(value)))

/** A count, or a plain dot when there is nothing to count. */
export function XDot({text, ...box}: XDotProps) {
  const [look, view] = splitView(box)
  if (!text) return <View {...view} style={[styles.dot, look, view.style]} />
  const shown = Number(text) > 99 ? '99+' : String(text)
  const dot = (
    <View {...view} style={[styles.count, shown.length > 1 && styles.long, look, view.style]}>
      <Text style={styles.text}>{shown}</Text>
    </View>
  )
  const own = StyleSheet.flatten([look, view.style])
  // A column would draw it out to its own width.
  return hasOwnPlace(own) ? dot : <View style={[styles.row, {zIndex: own.zIndex}]}>{dot}</View>
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: colors.danger},
  count: {
    minWidth: 15,
    height: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7.5,
    backgroundColor: colors.danger,
  },
  long: {paddingHorizontal: 4},
  text: {color: '#fff', fontSize: fonts.size12, lineHeight: 15},
})
