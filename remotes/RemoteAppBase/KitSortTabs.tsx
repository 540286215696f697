/*
 * Shows a tab bar combined with sorting tags and a stock filter over a small list of goods. The
 * tab and the filter decide which rows remain, the chosen order then arranges them, and the sum of
 * their sales goes back to the bar as its total. The tab bars further down the page are samples by
 * themselves and leave the list alone.
 */
import {OrderTags, PageWrapper, Tab, Tag} from '@tamo/common'
import type {SortOrder} from '@tamo/core/requests'
import {TamoText, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {Sample} from './Sample'

const goods = [
  {name: '天然矿泉水 550ml', kind: 'drinks', money: 1260, quantity: 630, stock: 84},
  {name: '冷泡乌龙茶 500ml', kind: 'drinks', money: 2115, quantity: 423, stock: 0},
  {name: '鲜榨橙汁 300ml', kind: 'drinks', money: 864, quantity: 96, stock: 12},
  {name: '海盐苏打饼干', kind: 'snacks', money: 1540, quantity: 220, stock: 37},
  {name: '每日坚果 25g', kind: 'snacks', money: 3080, quantity: 770, stock: 0},
]
const kinds = [
  {key: 'all', title: '全部'},
  {key: 'drinks', title: '饮料'},
  {key: 'snacks', title: '零食'},
]
const orders = [
  {label: '销售额', value: 'money'},
  {label: '销量', value: 'quantity'},
  {label: '库存', value: 'stock'},
]
/**
 * Key and title are the same text, which is why the sample below can name its starting tab as
 * “本月”.
 */
const periods = ['今日', '本周', '本月', '本季度'].map(title => ({key: title, title}))
const inStockText = '只看有货'
/**
 * Used both as the list's first order and as the bar's default tag, so that the two agree from the
 * start.
 */
const firstOrder: SortOrder = {direction: 'DESC', property: 'money'}

/**
 * Without a direction the rows come back in the order of goods. Otherwise a copy is sorted, as
 * sort would rearrange the caller's array. The property is assumed to be one of the values in
 * orders: any other would give NaN differences. DESC by money starts with 3080, 2115, 1540.
 */
function sorted(rows: typeof goods, {direction, property}: SortOrder) {
  if (!direction) return rows
  const figure = property as 'money' | 'quantity' | 'stock'
  return [...rows].sort((a, b) => (a[figure] - b[figure]) * (direction === 'ASC' ? 1 : -1))
}

export default function KitSortTabs() {
  const [kind, setKind] = useState('all')
  const [order, setOrder] = useState(firstOrder)
  const [inStock, setInStock] = useState(false)
  // The stock filter drops rows whose stock is 0. With all kinds the total is 8859; with the
  // filter on, three rows remain and it is 3664.
  const rows = goods.filter(row => (kind === 'all' || row.kind === kind) && (!inStock || row.stock))

  const content = (
    <ScrollView contentContainerStyle={styles.page}>
      {sorted(rows, order).map(({name, money, quantity, stock}) => (
        <View key={name} style={styles.row}>
          <TamoText font_size_4>{name}</TamoText>
          <TamoText grey_45 font_size_2>{`销售额 ${money} · 销量 ${quantity} · 库存 ${stock}`}</TamoText>
        </View>
      ))}
      <Sample name="Tab" note="浅色，从“本月”开始" stacked>
        <Tab data={periods} defaultKey="本月" defaultTheme={false} paddingWidth={4 * TOKEN.space_3} />
      </Sample>
      <Sample name="OrderTags" note="升序、降序、不排序" stacked>
        <OrderTags data={orders} tagStyle={styles.tag} />
      </Sample>
    </ScrollView>
  )
  return (
    <PageWrapper title="标签栏与排序">
      <Tab
        data={kinds}
        onPress={tab => {
          // Another tab starts again from the first order, while pressing the current tab keeps
          // the order that was chosen.
          if (tab.key !== kind) setOrder(firstOrder)
          setKind(tab.key)
        }}
        orders={orders}
        defaultTag={firstOrder}
        onTagPress={setOrder}
        TagCheck={
          <Tag active={inStock} buttonSize="small" containerStyle={styles.check} onPress={() => setInStock(!inStock)}>
            {inStockText}
          </Tag>
        }
        renderTab={() => content}
        total={rows.reduce((sum, row) => sum + row.money, 0)}
        totalName="销售额合计："
        moneyStyle
      />
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  page: {padding: TOKEN.space_3, gap: TOKEN.space_2},
  row: {padding: TOKEN.space_3, gap: TOKEN.space_1, borderRadius: TOKEN.border_radius_m, backgroundColor: '#fff'},
  tag: {backgroundColor: TOKEN.bg},
  check: {marginTop: 0},
})
