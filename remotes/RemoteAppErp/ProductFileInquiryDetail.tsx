/*
 * Shows one goods record as labelled cells, taken from the route's params and not loaded here.
 * `factsOf` turns the record into labels and values, and the page draws one cell for each, or a
 * hint to pick goods when it was opened without a record.
 */
import {EmptyBox, PageWrapper} from '@tamo/common'
import {textIn} from '@tamo/core/utilities'
import {TamoCell, TOKEN} from '@tamo/tamo'
import {ScrollView, StyleSheet, View} from 'react-native'
import type {Goods} from '../goods/goodsSource'
import type {RemoteScreenProps} from '../types'

/**
 * When `textIn(value)` is falsy the unit is left off too, so the cell says 未填写 and not a bare
 * unit; otherwise 13 and '%' give '13 %'.
 */
const figure = (value: unknown, unit: string) => textIn(value) && `${value} ${unit}`

/**
 * The order of these keys is the order of the cells on the screen, and the keys are the visible
 * titles.
 */
const factsOf = ({name, code, bar_code, item_spec, brand, category_name, unit, ...goods}: Goods) => ({
  名称: name,
  代码: code,
  条码: bar_code,
  规格: item_spec,
  品牌: brand,
  分类: category_name,
  单价: figure(goods.price, unit ? `元/${unit}` : '元'),
  税率: figure(goods.tax_rate, '%'),
  保质期: figure(goods.shelf_life, '天'),
})

/** The goods that the list hands over. */
export default function ProductFileInquiryDetail({route}: RemoteScreenProps) {
  // The cast checks nothing at run time, so the sender has to pass a record of this shape under
  // `goods`.
  const goods = route.params?.goods as Goods | undefined
  return (
    <PageWrapper title="商品档案详情" theme="light-content">
      {goods ? (
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.card}>
            {Object.entries(factsOf(goods)).map(([label, value], place, facts) => (
              <TamoCell
                key={label}
                title={label}
                value={value || '未填写'}
                isLink={false}
                divider={place < facts.length - 1}
              />
            ))}
          </View>
        </ScrollView>
      ) : (
        <EmptyBox tips="请从商品档案中选择商品" />
      )}
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  page: {padding: TOKEN.space_3},
  card: {borderRadius: TOKEN.border_radius_m, overflow: 'hidden', backgroundColor: '#fff'},
})
