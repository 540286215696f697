/*
 * Draws the rows of the selection lists: plain texts, goods with a picture and price, and stock
 * batches as a table. `textRow` and `batchTable` take what is to be shown and return components,
 * while `GoodsRow` is one itself. Records are loosely typed, so `textIn` decides whether a value
 * is there. The batch table draws its own tick from `checked`; the other rows leave that to
 * whoever renders them.
 */
import {images} from '@tamo/common/assets'
import {CheckMark} from '@tamo/common/components/CheckBox'
import {formatUnitPrice} from '@tamo/core/numbers'
import {formatImages, textIn} from '@tamo/core/utilities'
import {colors, fonts} from '@tamo/theme/constants'
import type {ReactNode} from 'react'
import {Image, StyleSheet, Text, View, type ViewStyle} from 'react-native'
import type {Row} from './listModel'
import type {RowProps} from './types'

/** A row of texts, the first of them its name. What a record lacks is left out. */
export const textRow = (lines: (row: Row) => unknown[]) =>
  function TextRow({row}: RowProps) {
    // The first text is the name, with the id in its place when it is empty. Empty ones among the
    // rest are filtered out below, so a record without a code gets no blank line.
    const [name, ...further] = lines(row).map(textIn)
    return (
      <View style={styles.texts}>
        <Text style={styles.name}>{name || textIn(row.id)}</Text>
        {further.filter(Boolean).map(text => (
          <Text key={text} numberOfLines={1} style={styles.detail}>
            {text}
          </Text>
        ))}
      </View>
    )
  }

/** A label with its value, or nothing. */
export const labelled = (label: string, value: unknown) => textIn(value) && `${label}${textIn(value)}`

export function GoodsRow({row}: RowProps) {
  const {name, pics, size_desc, sale_price, sale_unit} = row
  const uri = formatImages(pics, 0)
  // Tested on the text rather than the number, so that a price isn't ruled out for being falsy.
  const hasPrice = textIn(sale_price) !== ''
  return (
    <View style={styles.goods}>
      <Image
        accessibilityLabel="商品图片"
        source={uri ? {uri} : images.defaultImage}
        resizeMethod="resize"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.detail}>
          {labelled('规格：', size_desc)}
        </Text>
        <Text numberOfLines={1} style={styles.price}>
          {hasPrice ? `￥${formatUnitPrice(sale_price as number)}/${textIn(sale_unit)}` : ''}
        </Text>
      </View>
    </View>
  )
}

/**
 * `field` is read from the record, `name` is the key in the answer, and `title` heads the column.
 * The order of the entries matters, since a caller's `type` is an index into them: 1 means the
 * expiry date.
 */
type BatchColumn = {name: string; field: string; title: string}

/** What stock batches are told apart by, and the field in which it goes back. */
export const batchColumns: BatchColumn[] = [
  {name: 'batchId', field: 'batch_number', title: '批次号'},
  {name: 'expireDate', field: 'expire_date', title: '到期日期'},
  {name: 'producingDate', field: 'producing_date', title: '生产日期'},
]

type Cells = {texts: unknown[]; mark?: ReactNode; style?: ViewStyle}

/**
 * Head and rows share this layout so that their columns line up. The box for the mark is drawn
 * even without one, or the head's columns would be wider than those below.
 */
const Cells = ({texts: [first, ...others], mark, style}: Cells) => (
  <View style={[styles.table, style]}>
    <Text style={[styles.cell, styles.first]}>{textIn(first) || '-'}</Text>
    {others.map((text, place) => (
      <Text key={place} style={styles.cell}>
        {textIn(text) || '-'}
      </Text>
    ))}
    <View style={styles.mark}>{mark}</View>
  </View>
)

/**
 * Each call makes new component types, which React mounts afresh, so the result should be kept
 * between renders.
 */
export const batchTable = ({title, field}: BatchColumn) => ({
  Head: () => <Cells texts={[title, '库存数量', '库存单价']} style={styles.head} />,
  Row: ({row, checked}: RowProps) => (
    <Cells texts={[row[field], row.stock_quantity, row.cost_price]} mark={<CheckMark checked={checked} />} />
  ),
})

/**
 * The first column and the two others share the width 3:2:2, after the gaps and the fixed 20 for
 * the mark. `head` comes after `table` in the style array, so its `flex: 0` wins.
 */
const styles = StyleSheet.create({
  texts: {flex: 1, gap: 4},
  name: {color: colors.font333, fontSize: fonts.size14, lineHeight: 20},
  detail: {color: colors.font999, fontSize: fonts.size12, lineHeight: 16},
  goods: {flex: 1, flexDirection: 'row', gap: 10},
  picture: {width: 55, height: 55, borderRadius: 6, backgroundColor: colors.btnGrey},
  price: {color: colors.orange, fontSize: fonts.size12, lineHeight: 16},
  table: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8},
  head: {flex: 0, minHeight: 40, paddingHorizontal: 15, backgroundColor: colors.btnGrey},
  cell: {flex: 2, color: colors.font333, fontSize: fonts.size12, textAlign: 'center'},
  first: {flex: 3, textAlign: 'left'},
  mark: {width: 20, alignItems: 'flex-end'},
})
