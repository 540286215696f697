/*
 * Shows a page of anchored tabs in which each tab stands for a block of entries that can be
 * folded. The one groups array feeds both the tab bar and the blocks, so their titles and order
 * stay in step. Whether a block is open is held by the block itself, so folding one leaves the
 * page and the other blocks as they were.
 */
import {PageWrapper} from '@tamo/common'
import {TamoButton, TamoTabs, TamoText, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ThemeSwitch} from './Sample'

/**
 * The key also becomes the id of the tab item, so it must be unique. Entries serve as React keys,
 * so a name may not repeat inside one group.
 */
const groups = [
  {key: 'orders', title: '订货', entries: ['门店订货', '订货审核', '到货验收', '退货申请', '缺货登记', '订货模板']},
  {key: 'stock', title: '库存', entries: ['库存查询', '盘点', '报损', '调拨', '效期检查', '库存预警', '批次追溯']},
  {key: 'sales', title: '销售', entries: ['销售日报', '商品排行', '时段客流', '促销效果', '毛利分析', '收银对账']},
  {key: 'members', title: '会员', entries: ['会员查询', '积分兑换', '优惠券', '储值记录', '回访任务']},
  {key: 'others', title: '其他', entries: ['公告', '意见反馈']},
]

export default function KitAnchors() {
  return (
    <PageWrapper title="锚点标签页" theme="light-content">
      <ThemeSwitch />
      <TamoTabs anchor data={groups} defaultTheme={false} tabListStyle={styles.bar}>
        {groups.map(({key, title, entries}) => (
          <TamoTabs.Item key={key} id={key}>
            <Group title={title} entries={entries} />
          </TamoTabs.Item>
        ))}
      </TamoTabs>
    </PageWrapper>
  )
}

function Group({title, entries}: {title: string; entries: string[]}) {
  // Folding takes the entries out of the tree instead of hiding them, so the block shrinks to its
  // heading and button.
  const [open, setOpen] = useState(true)
  return (
    <View style={styles.group}>
      <View style={styles.head}>
        <TamoText role="heading" semiBold font_size_6>
          {title}
        </TamoText>
        <TamoButton size="xs" onPress={() => setOpen(!open)}>
          {open ? '收起' : '展开'}
        </TamoButton>
      </View>
      {open &&
        entries.map(entry => (
          <TamoText key={entry} grey_7 style={styles.entry}>
            {entry}
          </TamoText>
        ))}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {paddingHorizontal: TOKEN.space_3, backgroundColor: '#fff'},
  group: {marginBottom: 8, padding: TOKEN.space_3, borderRadius: TOKEN.border_radius_m, backgroundColor: '#fff'},
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  entry: {paddingVertical: TOKEN.space_4},
})
