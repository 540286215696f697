// biome-ignore-all lint/suspicious/noArrayIndexKey: rows hold no state, and their labels may be missing or alike
import {colors} from '@tamo/theme/constants'
import type {ComponentType} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Bars, FlagMap, Line, Shares} from './charts'
import {shown, sizeOf, texts} from './texts'
import type {Part} from './types'

/** Up to three stand side by side; more are tiles, two or three in a row. */
const Figures = ({rows, unit}: Part) => (
  <View style={styles.figures}>
    {rows.map(([label, value, own = unit], at) => (
      <View key={at} style={[styles.figure, rows.length > 3 && styles.tile, rows.length === 4 && styles.half]}>
        <Text numberOfLines={1} style={styles.number}>
          {shown(value)}
          <Text style={styles.unit}>{own}</Text>
        </Text>
        <Text numberOfLines={1} style={texts.label}>
          {label}
        </Text>
      </View>
    ))}
  </View>
)

/**
 * Shows the first row only. There must be one, as an empty list can't be taken apart and would
 * throw.
 */
const Amount = ({rows: [[label, value]]}: Part) => (
  <View style={styles.amount}>
    <Text style={texts.label}>{label}</Text>
    <Text numberOfLines={1} style={styles.large}>
      {shown(value)}
    </Text>
  </View>
)

/**
 * Colours of the first places, by index. Later places fail the length test in Ranking and keep the
 * grey of their style.
 */
const medals = [colors.danger, colors.warning, '#FFB400']

/**
 * Numbers the rows from 1 in the order given and doesn't sort them, so they must come ranked. A
 * third entry in a row overrides the part's unit: with the unit 件, ['A', 5, '元'] shows 元. Only
 * undefined falls back to the part's unit; an empty text hides it.
 */
const Ranking = ({rows, unit}: Part) => (
  <View style={styles.list}>
    {rows.map(([label, value, own = unit], at) => (
      <View key={at} style={styles.row}>
        <Text style={[styles.place, at < medals.length && {color: colors.white, backgroundColor: medals[at]}]}>
          {at + 1}
        </Text>
        <Text numberOfLines={1} style={texts.name}>
          {label}
        </Text>
        <Text style={texts.value}>
          {shown(value)}
          <Text style={styles.unit}>{own}</Text>
        </Text>
      </View>
    ))}
  </View>
)

/** The values are per cent. */
const Progress = ({rows}: Part) => (
  <View style={styles.list}>
    {rows.map((row, at) => (
      <View key={at}>
        <View style={styles.row}>
          <Text numberOfLines={1} style={texts.name}>
            {row[0]}
          </Text>
          <Text style={texts.value}>
            {row[1]}
            {Number.isNaN(Number(row[1])) ? '' : '%'}
          </Text>
        </View>
        <View style={styles.track}>
          <View style={[styles.done, {width: `${Math.min(sizeOf(row), 100)}%`}]} />
        </View>
      </View>
    ))}
  </View>
)

/**
 * The second entry of a row is a due text here, not a number, so it is shown as it stands; without
 * it the tag is left out.
 */
const Tasks = ({rows}: Part) => (
  <View style={styles.list}>
    {rows.map(([label, due], at) => (
      <View key={at} style={styles.row}>
        <View style={styles.bullet} />
        <Text numberOfLines={1} style={texts.name}>
          {label}
        </Text>
        {due ? <Text style={styles.due}>{due}</Text> : null}
      </View>
    ))}
  </View>
)

/**
 * The Record type makes the compiler ask for an entry as soon as Part gains a kind. Each component
 * gets the whole part as its props and takes what it needs, which is why FlagMap can do without
 * any.
 */
const kinds: Record<Part['kind'], ComponentType<Part>> = {
  figures: Figures,
  amount: Amount,
  bars: Bars,
  line: Line,
  shares: Shares,
  ranking: Ranking,
  progress: Progress,
  tasks: Tasks,
  map: FlagMap,
}

/**
 * Returns the parts without a wrapper, so inside a Card they are its direct children and the
 * frame's gap of 12 separates them.
 */
export const Parts = ({parts}: {parts: Part[]}) =>
  parts.map((part, at) => {
    // JSX takes a component from a variable only under a capitalised name.
    const Kind = kinds[part.kind]
    return <Kind key={at} {...part} />
  })

/**
 * Figures start from a basis of 0 and grow, so up to three share the row evenly. Tiles start from
 * 30%, which fits three in a row; four of them take 45% to stand two by two instead of three and
 * one, so half has to follow tile where the styles are combined. A place is 20 wide and high with
 * a radius of 10, which makes it a circle, and its hidden overflow cuts the background to that
 * shape. The track doesn't clip, so Progress caps the width of done at 100%.
 */
const styles = StyleSheet.create({
  figures: {flexDirection: 'row', flexWrap: 'wrap', gap: 8},
  figure: {flexGrow: 1, flexBasis: 0, minWidth: 0, alignItems: 'center'},
  tile: {flexBasis: '30%', paddingVertical: 8, borderRadius: 6, backgroundColor: colors.greyBg},
  half: {flexBasis: '45%'},
  number: {color: colors.black, fontSize: 18, lineHeight: 26, fontWeight: '600'},
  unit: {color: colors.textGrey, fontSize: 11, fontWeight: '400'},
  amount: {padding: 12, borderRadius: 6, backgroundColor: colors.blueBg2},
  large: {color: colors.primary, fontSize: 28, lineHeight: 36, fontWeight: '600'},
  list: {gap: 8},
  row: {height: 24, flexDirection: 'row', alignItems: 'center', gap: 8},
  place: {
    width: 20,
    overflow: 'hidden',
    borderRadius: 10,
    color: colors.textGrey,
    backgroundColor: colors.btnGrey,
    fontSize: 12,
    lineHeight: 20,
    textAlign: 'center',
  },
  track: {height: 6, marginTop: 2, borderRadius: 3, backgroundColor: colors.btnGrey},
  done: {height: 6, borderRadius: 3, backgroundColor: colors.primary},
  bullet: {width: 6, height: 6, borderRadius: 3, backgroundColor: colors.primary},
  due: {
    overflow: 'hidden',
    paddingHorizontal: 6,
    borderRadius: 4,
    color: colors.warning,
    backgroundColor: colors.orgBg,
    fontSize: 12,
    lineHeight: 20,
  },
})
