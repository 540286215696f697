/*
 * Lays out a rounded card: a chip and the title at the top, the lines of `content` below, then
 * `buttonView`, with an optional arrow at the right. `CardFrame` gets the remaining props and
 * handles the card's press and its check box. The arrow has its own `action`, apart from the
 * card's `onPress`. Colours of the chip come from the `chips` table.
 */
import {coverWords} from '@tamo/tamo/text'
import {colors} from '@tamo/theme/constants'
import {entriesIn} from '@tamo/theme/entries'
import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {CardArrow} from '../Card/CardArrow'
import {CardFrame, type ListCardProps} from '../Card/CardFrame'
import {CardState} from '../Card/CardState'
import {CardInfo} from './CardInfo'
import {OrderPicture} from './OrderPicture'

/**
 * The accepted states are the keys of `chips`, so a new entry there widens this type by itself.
 */
type ChipProps = {state?: keyof typeof chips | '' | null; label?: string | null}

type CardNewProps = ListCardProps & {
  state?: ChipProps
  /** Of an arrow at the right edge. */
  action?: () => void
  /** Stands under the lines. */
  buttonView?: ReactNode
}

/** A document in a list, as a rounded card with its state in the corner. */
export function CardNew({
  state,
  content,
  oldTime,
  containerStyle,
  contentStyle,
  action,
  buttonView,
  ...frame
}: CardNewProps) {
  // The arrow is a Pressable inside the frame's, so a press on it runs `action` and not the card's
  // `onPress`.
  return (
    <CardFrame {...frame} style={styles.card} checkStyle={styles.check}>
      <View style={styles.body}>
        <View style={[styles.main, containerStyle]}>
          <View style={styles.head}>
            {state ? <Chip {...state} /> : null}
            <View style={styles.besideChip}>
              <CardTitle title={frame.title} />
            </View>
          </View>
          <View style={contentStyle}>
            {entriesIn(content).map((line, place) => (
              <CardInfo key={place} {...line} oldTime={oldTime} />
            ))}
          </View>
          {coverWords(buttonView)}
        </View>
        {action ? <CardArrow color={colors.primary_reduce2} onPress={action} /> : null}
      </View>
    </CardFrame>
  )
}
CardNew.displayName = 'CardNew'
CardNew.Info = CardInfo
CardNew.Title = CardTitle
// This is the gradient ribbon of `Card`; the card above draws its own state with `Chip`, which
// isn't exported.
CardNew.State = CardState

/**
 * Sets no limit of lines, so a long title wraps instead of being cut.
 */
function CardTitle({title}: Pick<CardNewProps, 'title'>) {
  return (
    <View style={styles.title}>
      <View style={styles.picture}>
        <OrderPicture />
      </View>
      <Text style={styles.titleText}>{title}</Text>
    </View>
  )
}

const chips = {
  error: {backgroundColor: colors.dangerbg, color: colors.danger},
  success: {backgroundColor: colors.greenBg, color: colors.success},
  info: {backgroundColor: colors.blueBg2, color: '#1C6AFF'},
  warning: {backgroundColor: colors.orgBg, color: colors.warning},
}

function Chip({state, label}: ChipProps) {
  // Two fallbacks: `||` covers a null, missing or empty state, and `??` covers a name that the
  // table lacks. Both end at `info`, so the destructuring never meets undefined.
  const {backgroundColor, color} = chips[state || 'info'] ?? chips.info
  return (
    <View style={[styles.chip, {backgroundColor}]}>
      <Text style={[styles.chipText, {color}]} numberOfLines={1}>
        {label}
      </Text>
    </View>
  )
}

/**
 * `overflow` on `card` clips the square white children to its round corners. Without an arrow, the
 * chip ends 14 - 12 = 2 from the card's top and right edges, and its radius of 10 is the card's 12
 * less those 2. A change to the padding of `body` therefore needs new margins for the chip.
 */
const styles = StyleSheet.create({
  card: {marginHorizontal: 12, marginBottom: 12, borderRadius: 12, overflow: 'hidden'},
  check: {paddingLeft: 14},
  body: {flex: 1, flexDirection: 'row', alignItems: 'center', padding: 14, backgroundColor: '#fff'},
  main: {flex: 1, backgroundColor: '#fff'},
  // From the right: a title that doesn't fit beside the chip stands under it, as wide as the card.
  head: {flexDirection: 'row-reverse', flexWrap: 'wrap', alignItems: 'flex-start'},
  besideChip: {flexGrow: 1, flexShrink: 1},
  title: {flexDirection: 'row', alignItems: 'center', marginBottom: 4},
  picture: {marginRight: 4},
  titleText: {flexShrink: 1, fontSize: 15, fontWeight: '500', color: colors.black},
  // Moved into the corner by its margins, so that a long title still keeps clear of it.
  chip: {
    maxWidth: '50%',
    height: 19,
    marginTop: -12,
    marginRight: -12,
    paddingHorizontal: 8,
    justifyContent: 'center',
    borderTopRightRadius: 10,
    borderBottomLeftRadius: 10,
  },
  chipText: {fontSize: 11, fontWeight: '500'},
})
