/*
 * Draws one product of a list: its name, its code with a sold-out mark, and a line with price and
 * sales. Missing values are replaced by a text or left out together with their separator.
 */
import {textIn} from '@tamo/core/utilities'
import {TamoPrice, TamoText, TOKEN} from '@tamo/tamo'
import {StyleSheet, View} from 'react-native'
import type {Goods} from './goodsSource'

export function GoodsRow({item: {name, code, unit, price, num, money, state}}: {item: Goods}) {
  // Each figure is dropped with its label when `textIn` finds nothing in it, so with 12 sold and
  // no amount the line is just `已售 12`, without a stray dot.
  const sales = [textIn(num) && `已售 ${num}`, textIn(money) && `金额 ${money}`].filter(Boolean)
  // The unit doesn't depend on the price: without a price it follows the text that says so.
  return (
    <View role="listitem" style={styles.row}>
      <TamoText font_size_4 semiBold numberOfLines={2}>
        {textIn(name) || '未命名商品'}
      </TamoText>
      <TamoText font_size_2 grey_45 numberOfLines={1}>
        {[code, state === 'SOLD_OUT' && '已售罄'].filter(Boolean).join(' · ')}
      </TamoText>
      <View style={styles.figures}>
        <TamoText font_size_2 grey_45>
          {textIn(price) ? <TamoPrice value={price} bigSize={16} /> : '暂无价格'}
          {unit ? ` /${unit}` : ''}
        </TamoText>
        <TamoText font_size_2 grey_45>
          {sales.join(' · ')}
        </TamoText>
      </View>
    </View>
  )
}

/**
 * The figures may wrap, so sales that don't fit beside the price move below it.
 */
const styles = StyleSheet.create({
  row: {
    gap: TOKEN.space_1,
    marginHorizontal: TOKEN.space_3,
    paddingVertical: TOKEN.space_3,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: TOKEN.grey_05,
  },
  figures: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: TOKEN.space_2,
    alignItems: 'baseline',
    justifyContent: 'space-between',
  },
})
