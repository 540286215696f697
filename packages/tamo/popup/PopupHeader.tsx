import {colors, normalize} from '@tamo/theme/foundation'
import {TitleBar} from '@tamo/theme/title-bar'
import {type ReactNode, useState} from 'react'
import {Pressable, StyleSheet, Text} from 'react-native'
import {TamoIconfontNew} from '../iconfont'
import {coverStringAndNodeToNode} from '../text'

export type PopupHeaderProps = {
  title?: ReactNode
  leftExtra?: ReactNode
  /** Stands in the place of the close glyph. */
  rightExtra?: ReactNode
  onClose?: () => void
}

export function PopupHeader({title, leftExtra, rightExtra, onClose}: PopupHeaderProps) {
  const [narrow, setNarrow] = useState(false)
  const tight = narrow && Boolean(leftExtra)
  const close = (
    <Pressable onPress={onClose} hitSlop={12} accessibilityRole="button" accessibilityLabel="关闭">
      <TamoIconfontNew name="guanbi" size={closeSize} color="#86909C" />
    </Pressable>
  )
  return (
    <TitleBar
      style={[styles.header, tight && styles.tight]}
      onLayout={({nativeEvent}) => setNarrow(nativeEvent.layout.width < roomForAll)}
      left={extra(leftExtra)}
      right={extra(rightExtra || close)}
      leftStyle={styles.side}
      rightStyle={[styles.side, styles.right]}
    >
      <Text style={[styles.title, tight && styles.tightTitle]} numberOfLines={1}>
        {title}
      </Text>
    </TitleBar>
  )
}

const extra = (content: ReactNode) => coverStringAndNodeToNode(content, styles.extra, 1)

const closeSize = 20
/** What four letters on the left, four in the title and the close glyph need. */
const roomForAll = 190

const height = normalize(56)

const styles = StyleSheet.create({
  // It gives way by a hair. Without that, a phone divides by next to nothing once all else in a low sheet is at its least
  // height, and lays what follows far out of sight.
  header: {height, minHeight: height - 1, flexShrink: 0.001, paddingHorizontal: normalize(16)},
  tight: {paddingHorizontal: normalize(8)},
  tightTitle: {fontSize: normalize(15)},
  side: {minWidth: closeSize, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start'},
  right: {justifyContent: 'flex-end'},
  extra: {flexShrink: 1},
  title: {fontSize: normalize(17), fontWeight: '500', color: colors.black},
})
