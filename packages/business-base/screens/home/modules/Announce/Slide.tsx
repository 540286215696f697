/*
 * Draws one announcement as a row that opens its details when pressed, passing on just the id and
 * where the press came from. `read` decides three things together: the spoken label, the dot, and
 * whether the picture stands still or swings. The swinging picture runs its own timer and
 * animation, so nothing of the row is rendered again for it.
 */
import {rootNavigation} from '@tamo/core/navigation'
import type {UserNoticeItem} from '@tamo/core/requests/endpoints'
import {textIn} from '@tamo/core/utilities'
import {TamoBadgeCommon} from '@tamo/tamo/badge'
import {TamoIconfont} from '@tamo/tamo/iconfont'
import {TamoTag} from '@tamo/tamo/tag'
import {TamoText} from '@tamo/tamo/text'
import {normalize} from '@tamo/theme/constants'
import {useInView} from '@tamo/theme/floating'
import {TOKEN} from '@tamo/theme/foundation'
import {Gradient} from '@tamo/theme/gradient'
import {useEffect, useState} from 'react'
import {Animated, Image, Pressable, StyleSheet, View} from 'react-native'
import {pictures} from '../pictures'

const typeLabels = new Map([
  ['INFORM', '通知类'],
  ['POLICY', '政策类'],
  ['EXECUTE', '执行类'],
])

export function Slide({item: {id, title, type, level, read}}: {item: UserNoticeItem}) {
  // A type outside the map is shown as its own text, and an empty text draws no tag: 'POLICY'
  // gives 政策类, a missing type gives nothing.
  const label = typeLabels.get(type ?? '') ?? textIn(type)
  return (
    <Pressable
      role="button"
      aria-label={`${read ? '' : '未读'}公告：${textIn(title)}`}
      onPress={() => rootNavigation.navigate('RemoteAppBase.Details', {id, source: 'home'})}
      style={styles.slide}
    >
      <Gradient colors={['#CCEEFF', '#E0EBFF']} end={{x: 1, y: 1}} style={styles.badge}>
        {read ? <Image source={pictures.notice} style={styles.picture} /> : <Ringing />}
      </Gradient>
      <View style={styles.words}>
        <TamoText font_size_5 grey_10 semiBold numberOfLines={1}>
          {textIn(title)}
        </TamoText>
        <View style={styles.tags}>
          {label ? (
            <TamoTag fill="outline" color={TOKEN.primary_10}>
              {label}
            </TamoTag>
          ) : null}
          {level === 0 && (
            <TamoTag fill="outline" color={TOKEN.red_10}>
              置顶
            </TamoTag>
          )}
        </View>
      </View>
      {read ? null : <TamoBadgeCommon dot color={TOKEN.red_10} />}
      <TamoIconfont name="youjiantou" size={16} color={TOKEN.grey_1} />
    </Pressable>
  )
}

/** Moved by the app: Android draws only the first frame of a GIF. */
function Ringing() {
  // Made once per mount. A new value on a later render would leave the running animation without a
  // picture to move.
  const [swing] = useState(() => new Animated.Value(0))
  const inView = useInView()
  useEffect(() => {
    // Out of view there is no timer at all. Coming back runs the effect again, so the first swing
    // follows 2.5 seconds later.
    if (!inView) return
    const timer = setInterval(() => {
      // The last swing left the value at 4, and an animation from 4 to 4 would move nothing. The
      // jump back is invisible, as 0 and 4 are both 0 degrees.
      swing.setValue(0)
      Animated.timing(swing, {toValue: 4, duration: 600, useNativeDriver: true, isInteraction: false}).start()
    }, 2500)
    // This only prevents further swings; one that has begun still runs its 600 ms.
    return () => clearInterval(timer)
  }, [swing, inView])
  // One run from 0 to 4 passes through these angles, each swing smaller than the one before: 1 is
  // 16 degrees to one side, 2 is 12 to the other, and 0.5 lies halfway to the first, at -8.
  const outputRange = ['0deg', '-16deg', '12deg', '-8deg', '0deg']
  const rotate = swing.interpolate({inputRange: [0, 1, 2, 3, 4], outputRange})
  return <Animated.Image source={pictures.noticeUnread} style={[styles.picture, {transform: [{rotate}]}]} />
}

const styles = StyleSheet.create({
  slide: {
    height: normalize(70),
    flexDirection: 'row',
    alignItems: 'center',
    gap: TOKEN.space_2,
    paddingHorizontal: TOKEN.space_3,
  },
  badge: {width: 28, height: 28, alignItems: 'center', justifyContent: 'center', borderRadius: 14},
  picture: {width: normalize(20), height: normalize(20)},
  words: {flex: 1, gap: TOKEN.space_1, overflow: 'hidden'},
  tags: {flexDirection: 'row', gap: TOKEN.space_1},
})
