/*
 * Draws one goods record as a row with its name, code, price and sales. Any field but the id may
 * be missing, so texts are tested first and then replaced by a fallback or left out.
 */
import {textIn} from '@tamo/core/utilities'
import {TamoPrice, TamoText, TOKEN} from '@tamo/tamo'
import {Pressable, StyleSheet, View} from 'react-native'
import type {Goods} from './goodsSource'

type GoodsRowProps = {
  item: Goods
  /** In the place of what has been sold. */
  figures?: string
  /**
   * Its presence also turns the row from a list item into a link.
   */
  onPress?: () => void
}

/**
 * Figures take the place of the sales unless they are undefined or null, so even an empty text
 * hides the sales.
 */
export function GoodsRow({item: {name, code, unit, price, num, money, state}, figures, onPress}: GoodsRowProps) {
  // A value without text leaves a falsy entry that the filter drops, so no separator is left
  // hanging when only one of the two is there.
  const sales = [textIn(num) && `已售 ${num}`, textIn(money) && `金额 ${money}`].filter(Boolean)
  const Frame = onPress ? Pressable : View
  return (
    <Frame role={onPress ? 'link' : 'listitem'} style={styles.row} onPress={onPress}>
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
          {figures ?? sales.join(' · ')}
        </TamoText>
      </View>
    </Frame>
  )
}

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
