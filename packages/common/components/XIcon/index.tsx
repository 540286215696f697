import {IconFont, type IconFontName, type IconProps} from '@tamo/common/assets/icons'
import type {ReactNode} from 'react'
import {type StyleProp, TouchableOpacity, type TouchableOpacityProps, View, type ViewStyle} from 'react-native'

/** No `hitSlop` unless given: only its owner knows that no other control stands beside it. */
type PressProps = Pick<TouchableOpacityProps, 'onPress' | 'onLongPress' | 'disabled' | 'hitSlop' | 'accessibilityLabel'>

export type XIconProps = PressProps & {
  name?: IconFontName
  size?: number
  color?: IconProps['color']
  /** Margin on the right. */
  right?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** What a screen reader calls the icons that mean the same wherever they are pressed. */
const meanings: {[name in IconFontName]?: string} = {
  back: '返回',
  close: '关闭',
  closeModel: '关闭',
  iconClose: '关闭',
  empty: '清除',
  emptyGrey: '清除',
  more: '更多',
  search: '搜索',
  filter: '筛选',
  scan: '扫码',
  add: '新增',
  add_order: '新增',
}

export function XIcon({name, size = 20, color, right, style, children, ...press}: XIconProps) {
  const box = [{padding: name === 'back' ? 10 : 0, marginRight: right}, style]
  const content = (
    <>
      <IconFont name={name} size={size} color={color} />
      {children}
    </>
  )
  // Without a handler a press belongs to the row that the icon stands in.
  if (!press.onPress && !press.onLongPress) return <View style={box}>{content}</View>
  return (
    <TouchableOpacity
      activeOpacity={0.5}
      accessibilityRole="button"
      accessibilityLabel={name && meanings[name]}
      {...press}
      style={box}
    >
      {content}
    </TouchableOpacity>
  )
}
XIcon.isMovable = true
