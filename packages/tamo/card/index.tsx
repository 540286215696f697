import {normalize} from '@tamo/theme/foundation'
import {PressGround} from '@tamo/theme/press-ground'
import type {ReactNode} from 'react'
import {type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {StatisticCardWrap} from '../statistic'
import {coverStringAndNodeToNode, coverWords, TamoText, useIsLine} from '../text'
import {CardTag, type CardTagProps, RoomForTag} from './CardTag'

type TamoCardProps = Omit<PressableProps, 'children' | 'style'> & {
  title?: ReactNode
  /** Stands under a line. */
  footer?: ReactNode
  tagConfig?: CardTagProps
  /** Laid over the frame's look. */
  containerStyle?: StyleProp<ViewStyle>
  /** Takes the place of the frame's whole look. */
  style?: StyleProp<ViewStyle>
  /** For buttons that a component among the children draws: an iPhone's screen reader reaches them only so. */
  holdsControls?: boolean
  children?: ReactNode
}

export function TamoCard({title, footer, tagConfig, containerStyle, style, children, ...frame}: TamoCardProps) {
  const isLine = useIsLine(title)
  const Frame = (frame.onPress || frame.onLongPress ? PressGround : View) as typeof PressGround
  return (
    // No button: it may hold buttons and fields of its own.
    <Frame
      name={title}
      accessibilityRole={frame.onPress ? 'link' : undefined}
      {...frame}
      style={style ?? [styles.card, containerStyle]}
    >
      {tagConfig ? <CardTag {...tagConfig} /> : null}
      {isLine || title === '' ? (
        <View style={styles.head}>
          {coverStringAndNodeToNode(title, styles.title, 2)}
          {tagConfig ? <RoomForTag {...tagConfig} /> : null}
        </View>
      ) : (
        coverWords(title, <TamoText style={styles.title} numberOfLines={2} />)
      )}
      {coverWords(children)}
      {footer ? <View style={styles.footer}>{coverStringAndNodeToNode(footer)}</View> : null}
    </Frame>
  )
}
TamoCard.displayName = 'TamoCard'
TamoCard.Tag = CardTag
TamoCard.Statistic = StatisticCardWrap

const styles = StyleSheet.create({
  card: {
    position: 'relative',
    marginHorizontal: normalize(12),
    marginTop: normalize(12),
    padding: normalize(12),
    borderRadius: normalize(8),
    backgroundColor: '#fff',
  },
  head: {flexDirection: 'row'},
  title: {flexGrow: 1, flexShrink: 1, fontSize: normalize(16), fontWeight: '600', color: '#1f2126'},
  footer: {
    marginTop: normalize(12),
    paddingTop: normalize(12),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: 'rgba(31, 33, 38, 0.10)',
  },
})
