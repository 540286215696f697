/*
 * Draws one pressable chip: a label with an optional number beside it, or whatever `customRender`
 * returns in their place. It holds no state: `selected` decides how it looks, and a press hands
 * `value` and `badge` back to the caller. Being memoized, it draws again only when a prop changes,
 * so a caller with many chips gains from passing the same `onPress` each time.
 */
import {whichPhone} from '@tamo/phone/device'
import {coverStringAndNodeToNode} from '@tamo/tamo/text'
import {colors} from '@tamo/theme/constants'
import type {GivenValue} from '@tamo/theme/entries'
import {memo, type ReactNode} from 'react'
import {Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native'

/**
 * `value` comes back just as it was given; CardGrid, for one, passes a chip's position and looks
 * the option up by it.
 */
export type CardPress = {value: GivenValue; badge?: number}

type CardProps = {
  label?: ReactNode
  value?: unknown
  selected?: boolean
  badge?: number
  onPress?: (pressed: CardPress) => void
  customRender?: (chip: CardPress & {label?: ReactNode; selected: boolean}) => ReactNode
  style?: StyleProp<ViewStyle>
}

/** The chip of the filter's groups. */
export const Card = memo(function Card({label, value, selected, badge, onPress, customRender, style}: CardProps) {
  // The badge is tested for being a number, not for truth, so 0 is still shown.
  return (
    <Pressable
      accessibilityRole="button"
      aria-selected={Boolean(selected)}
      style={[styles.chip, whichPhone() === 'android' && styles.bordered, selected && styles.chosen, style]}
      onPress={() => onPress?.({value, badge})}
    >
      {customRender ? (
        coverStringAndNodeToNode(customRender({label, badge, selected: Boolean(selected), value}))
      ) : (
        <>
          <Text numberOfLines={2} style={[styles.label, selected && styles.chosenLabel]}>
            {label}
          </Text>
          {typeof badge === 'number' ? (
            <View style={styles.badge}>
              <Text style={styles.count}>{badge}</Text>
            </View>
          ) : null}
        </>
      )}
    </Pressable>
  )
})

/**
 * The last two digits are the opacity: 0D is 13 of 255, about 5%.
 */
const tint = '#1F21260D'

/** Also of the box of a number range, which stands in line with the chips. */
export const chipBox = {
  minHeight: 36,
  flexDirection: 'row',
  alignItems: 'center',
  borderRadius: 4,
  backgroundColor: tint,
} as const

/**
 * The transparent border keeps a chip's size the same once `chosen` colors it.
 */
const styles = StyleSheet.create({
  chip: {...chipBox, flexGrow: 1, justifyContent: 'center', padding: 3, borderWidth: 1, borderColor: 'transparent'},
  bordered: {borderColor: tint},
  chosen: {borderColor: colors.primary, backgroundColor: '#1A6AFF0D'},
  label: {flexShrink: 1, fontSize: 14, color: colors.black, textAlign: 'center'},
  chosenLabel: {color: colors.primary},
  badge: {minWidth: 16, marginLeft: 8, paddingHorizontal: 4, borderRadius: 8, backgroundColor: colors.primary},
  count: {fontSize: 12, lineHeight: 16, color: colors.white, textAlign: 'center'},
})
