/*
 * Draws the frame of a home page card: a title line with a note, the body given as children, and
 * optional ways to a further page. The link in the head and the button at the foot both hand a
 * page name to open, so the card needs no navigation of its own.
 */
import {colors, semiBoldWeight} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {Pressable, StyleSheet, Text, View} from 'react-native'
import Svg, {Path} from 'react-native-svg'
import type {CardHead} from './types'
import {frame} from './Waiting'

/**
 * Without open, the link and the button still appear but a press does nothing.
 */
type CardProps = {head: CardHead; open?: (page: string) => void; children: ReactNode}

/**
 * The head alone decides on the optional parts: ownGap adds a margin below, page the link, button
 * the one at the foot. The frame is shared with WaitingCard, so a card and its placeholder have
 * the same padding and corners.
 */
export function Card({head: {title, note, ownGap, page, button}, open, children}: CardProps) {
  return (
    <View role="group" aria-label={title} style={[frame, styles.card, ownGap && styles.gap]}>
      <View style={styles.head}>
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.note}>
          {note}
        </Text>
        {page ? (
          <Pressable
            role="link"
            aria-label={`${title}详情`}
            hitSlop={12}
            style={styles.more}
            onPress={() => open?.(page)}
          >
            <Text style={styles.moreText}>详情</Text>
            <Svg width={12} height={12}>
              <Path d="M4.500 2l4 4l-4 4" fill="none" stroke={colors.textGrey} strokeWidth={1.2} />
            </Svg>
          </Pressable>
        ) : null}
      </View>
      {children}
      {button ? (
        <Pressable
          role="button"
          style={({pressed}) => [styles.button, pressed && styles.pressed]}
          onPress={() => open?.(button.page)}
        >
          <Text style={styles.buttonText}>{button.text}</Text>
        </Pressable>
      ) : null}
    </View>
  )
}

/**
 * The link's padding of 10 widens the area to press, and its margin of -10 takes that room back,
 * so the head can stay 24 high. The note fills the width left over, which pushes the link to the
 * right edge.
 */
const styles = StyleSheet.create({
  card: {minHeight: 150},
  gap: {marginBottom: 12},
  head: {height: 24, flexDirection: 'row', alignItems: 'center', gap: 8},
  title: {flexShrink: 1, color: colors.black, fontSize: TOKEN.font_size_5, fontWeight: semiBoldWeight},
  note: {flex: 1, color: colors.textGrey, fontSize: 12},
  more: {flexDirection: 'row', alignItems: 'center', margin: -10, padding: 10},
  moreText: {color: colors.textGrey, fontSize: 13},
  button: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.primary,
  },
  pressed: {opacity: 0.7},
  buttonText: {color: colors.white, fontSize: 15, fontWeight: '500'},
})
