/*
 * Shows the table with fixed columns, grouped headers, totals and sorting, fed by generated
 * stores. Rows and totals are computed once when the module loads, so they are the same on each
 * visit. The report switches between load states and passes them through PageBody before the table
 * sees any rows. The ranking sorts for itself and gives the table only the finished rows.
 */
import {EmptyBox, PageBody, XText} from '@tamo/common'
import type {SmartTableColumn, SmartTableProps} from '@tamo/common/components/SmartTable/types'
import type {SortOrder} from '@tamo/core/requests'
import {TamoButton, TamoToast} from '@tamo/tamo'
import {type ComponentType, useMemo, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {RemoteScreenProps} from '../types'
import {Sample, SamplePage} from './Sample'

/**
 * Read once at load, so the global registry must already hold the component by then.
 */
const SmartTable = __TAMO_COMPONENT__.SmartTableV2 as ComponentType<SmartTableProps>

const places = ['人民广场', '徐家汇', '五角场', '上海市黄浦区人民大道地下商业街东侧旗舰', '陆家嘴']

/**
 * The figures come from the index by remainders, so they look mixed yet repeat exactly. Index 1
 * gives 77 orders, 1413 cash and a growth of -3. Fourteen of the hundred stores have no orders,
 * and growth lies between -15 and 25.
 */
const stores = Array.from({length: 100}, (_, index) => ({
  store: `${places[index % places.length]}${index + 1}店`,
  // Some have not reported yet.
  orders: index % 7 === 2 ? undefined : 40 + ((index * 37) % 160),
  cash: 800 + ((index * 613) % 4000),
  online: 2000 + ((index * 977) % 9000),
  growth: ((index * 53) % 41) - 15,
  manager: ['李娜', '王强', '陈静'][index % 3],
}))
type Store = (typeof stores)[number]

/**
 * A store without orders counts as 0; without that fallback one undefined value would turn the sum
 * into NaN.
 */
const sum = (field: 'orders' | 'cash' | 'online') => stores.reduce((all, store) => all + (store[field] ?? 0), 0)
const total = {store: '合计', orders: sum('orders'), cash: sum('cash'), online: sum('online')}

const features = {sortable: true}

/**
 * The group itself has no code, only its two columns do. The manager column starts hidden, and the
 * store column is locked and carries the setting feature.
 */
const report: SmartTableColumn[] = [
  {name: '门店 · 设置', code: 'store', width: 104, lock: true, bold: true, features: {openSetting: true}},
  {name: '订单', code: 'orders', features, isShowShadow: true},
  {
    name: '销售额（元）',
    group: [
      {name: '现金', code: 'cash', width: 70, features},
      {name: '线上', code: 'online', width: 70, features},
    ],
  },
  {
    name: '比上月同期增长的幅度',
    code: 'growth',
    width: 90,
    features,
    // Growth may be absent, as it is in the totals, and then nothing is drawn. Zero counts as
    // rising, since only values below 0 take the other style.
    render: (growth?: number) =>
      growth === undefined ? null : (
        <XText size13 style={growth < 0 ? styles.falling : styles.rising}>{`${growth}%`}</XText>
      ),
  },
  {name: '店长', code: 'manager', hide: true},
]

const ranking: SmartTableColumn[] = [
  {name: '门店', code: 'store', width: 170, align: 'left'},
  {name: '现金', code: 'cash', width: 90, align: 'right', features},
]

/**
 * Each entry is spread into the load given to PageBody. There again is added, so retrying after a
 * failure switches to the entry with data.
 */
const loads = {
  有数据: {data: stores},
  加载中: {data: undefined, loading: true},
  没有数据: {data: []},
  失败: {data: undefined, failed: '系统正在进行维护,请稍后再试'},
}

export default function KitTable({navigation}: RemoteScreenProps) {
  return (
    <SamplePage title="表格">
      <Report />
      <Ranking />
      <Sample name="1500 行">
        <TamoButton onPress={() => navigation.navigate('SmartTableDemoV2')}>打开表格演示</TamoButton>
      </Sample>
    </SamplePage>
  )
}

/**
 * The isEmpty check says false even for an empty list, so that list still reaches the children.
 * The table then keeps its headers, loses its total row and has an EmptyBox beneath it.
 */
function Report() {
  const [state, setState] = useState<keyof typeof loads>('有数据')
  return (
    <Sample name="SmartTableV2" note="固定列、合计、分组表头；点第一列的表头设置各列">
      {(Object.keys(loads) as (keyof typeof loads)[]).map(name => (
        <TamoButton key={name} size="s" type={name === state ? 'primary' : 'default'} onPress={() => setState(name)}>
          {name}
        </TamoButton>
      ))}
      <View style={styles.report}>
        <PageBody<Store[]> load={{...loads[state], again: async () => setState('有数据')}} isEmpty={() => false}>
          {rows => (
            <>
              <SmartTable
                dataSource={rows}
                columns={report}
                totalData={rows.length ? total : undefined}
                onRowPress={(row, code) => TamoToast.show(`${row.store}：${code}`)}
              />
              {rows.length ? null : <EmptyBox contentStyle={styles.empty} />}
            </>
          )}
        </PageBody>
      </View>
    </Sample>
  )
}

/** The first three of all stores: only the caller can sort for that. */
function Ranking() {
  // The property holds the column's name and not its code. Cash is the one sortable column here,
  // so the sorting below looks only at the direction.
  const [order, setOrder] = useState<SortOrder>({direction: 'DESC', property: '现金'})
  const rows = useMemo(() => {
    // An absent or empty direction gives sign 0. All rows then compare as equal and the stable
    // sort keeps their order, so the first three stores appear, with 800, 1413 and 2026 in cash.
    // Sorting comes before slicing, as the other way round would merely arrange those three.
    const sign = {ASC: 1, DESC: -1, '': 0}[order.direction ?? '']
    return [...stores].sort((one, other) => sign * (one.cash - other.cash)).slice(0, 3)
  }, [order])
  return (
    <Sample name="setSelfOrder" note={`由调用方排序：${order.property} ${order.direction || '不排序'}`} stacked>
      <SmartTable
        dataSource={rows}
        columns={ranking}
        selfOrder={order}
        setSelfOrder={setOrder}
        rowDifferentColor={false}
      />
    </Sample>
  )
}

const styles = StyleSheet.create({
  report: {width: '100%', height: 340},
  empty: {justifyContent: 'center', marginTop: 0},
  rising: {color: '#F53F3F'},
  falling: {color: '#00B42B'},
})
