/*
 * Shows one ranked item as a card: its place, its name and a line for each figure that the report
 * doesn't hide. The item supplies the figures, while `dataList` only tells which columns to leave
 * out. Where comparison is offered, a toggle kept in the card's own state adds a strip with the
 * change below each figure. The card is memoised, so an item or a column list has to be replaced
 * rather than altered in place for the card to show the change.
 */
import {CheckMark} from '@tamo/common/components/CheckBox'
import {XText} from '@tamo/common/components/XText'
import {formatWithCommas} from '@tamo/core/numbers'
import {textIn} from '@tamo/core/utilities'
import {CheckPress} from '@tamo/theme/check-press'
import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {memo, useState} from 'react'
import {StyleSheet, View} from 'react-native'

/**
 * Figures may come as finished text, such as a rate with its percent sign, or as numbers.
 */
type Figure = string | number | null

type Detail = {name?: string | null; value?: Figure; compare_value?: Figure; compare_rate?: Figure}

type HomeCardProps = {
  /** Counts from 0. */
  index: number
  /** Each part of the name, between commas, gets a line. */
  item: {name?: string | null; details?: GivenList<Detail>}
  /** The columns of the report. */
  dataList?: GivenList<{name: string; hidden?: boolean | null}>
  /** Offers the comparison with the period before. */
  iscompare?: boolean
}

/**
 * Figures with exactly these names are shown in orange.
 */
const highlighted = ['配送毛利率', '现金']

/** A place of a ranking with its figures. */
export const HomeCard = memo(function HomeCard({index, item, dataList, iscompare = false}: HomeCardProps) {
  const [comparing, setComparing] = useState(false)
  // 'A,B,C' gives the heading 'A' and the further lines 'B' and 'C'. Without a name the heading is
  // empty and no further line follows.
  const [name, ...further] = (item.name ?? '').split(',')
  // A column is matched to a detail by its name, the one thing the two lists have in common. A
  // detail without a column of its own stays visible.
  const hidden = new Set<unknown>(entriesIn(dataList).flatMap(column => (column.hidden ? column.name : [])))
  // Names that contain 实际 anywhere are dropped, whatever the columns say.
  const details = entriesIn(item.details).filter(({name}) => !textIn(name).includes('实际') && !hidden.has(name))

  // Places serve as keys below because names may be missing or occur twice; the lines hold no
  // state that could end up with the wrong one. The `||` fallbacks also replace a numeric 0 and an
  // empty text, so these read '0.00' or '0.00%'.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <XText size16 bold primary>
          {index + 1}
        </XText>
        <XText semiBold style={styles.name}>
          {name}
        </XText>
      </View>
      {further.map((part, place) => (
        <XText key={place} size12 font777>
          {part}
        </XText>
      ))}
      {iscompare ? (
        <CheckPress checked={comparing} style={styles.toggle} onPress={() => setComparing(!comparing)}>
          <CheckMark checked={comparing} size={16} />
          <XText bold style={{color: comparing ? colors.primary : colors.font666}}>
            环比
          </XText>
        </CheckPress>
      ) : null}
      {details.map((detail, place) => (
        <View key={place}>
          <View style={styles.line}>
            <XText size12 font999 style={styles.label}>
              {detail.name}
            </XText>
            <XText bold orange={highlighted.includes(textIn(detail.name))}>
              {formatWithCommas(detail.value)}
            </XText>
          </View>
          {comparing ? (
            <View style={styles.strip}>
              <Change label="环比额" value={detail.compare_value || '0.00'} />
              <Change label="环比率" value={detail.compare_rate || '0.00%'} />
            </View>
          ) : null}
        </View>
      ))}
    </View>
  )
})

/**
 * The colour depends on a minus sign in the text and not on a number: '-3.20%' gets the danger
 * colour, while '0.00%' counts as success. The label is a template so that its trailing space
 * survives, which JSX would trim at the line break.
 */
const Change = ({label, value}: {label: string; value: Figure}) => (
  <XText size12 font999>
    {`${label} `}
    <XText size12 style={{color: String(value).includes('-') ? colors.danger : colors.success}}>
      {value}
    </XText>
  </XText>
)

/**
 * In a line the label may shrink and wrap, which leaves a long figure its full width. The strip
 * wraps too, so two long changes end up below each other.
 */
const styles = StyleSheet.create({
  card: {
    width: '95%',
    alignSelf: 'center',
    gap: 8,
    marginTop: 10,
    padding: 12,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  head: {flexDirection: 'row', alignItems: 'baseline', gap: 8},
  name: {flex: 1, lineHeight: 20},
  toggle: {alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 4},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12},
  label: {flexShrink: 1},
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
    marginTop: 4,
    padding: 6,
    borderRadius: 4,
    backgroundColor: colors.greyBg,
  },
})
