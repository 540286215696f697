/*
 * Renders a store search page whose header swaps its filter panel with the selected tab. The keys
 * of `filters` do triple duty as tab keys, tab titles and the lookup for the panel content, so a
 * new entry there is enough to add a tab. Header callbacks write the tab, the keyword and the
 * filter values into state. Tab and keyword go on to the list as `params` and reach `findStores`,
 * while the filter values are only printed on the page and take no part in the query.
 */
import {List, XText} from '@tamo/common'
import {
  CardGroup,
  DateGroup,
  GenericChoice,
  NumberRangeGroup,
  SelectorGroup,
  SliderGroup,
  StoreGroup,
} from '@tamo/common/components/Filter'
import {SearchFilterHeader} from '@tamo/common/components/SearchFilterHeader'
import {Failure, type PageQuery, type RequestOptions} from '@tamo/core/requests'
import {getNewStore} from '@tamo/core/requests/endpoints'
import {TOKEN} from '@tamo/tamo'
import {useMemo, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Sample, ThemeSwitch} from './Sample'

type Store = {store_name?: string; store_code?: string}

/**
 * Label and value are the same string, so labels within one group must be distinct: `options('统配',
 * '直送')` gives two entries whose values are '统配' and '直送'.
 */
const options = (...labels: string[]) => labels.map(label => ({label, value: label}))

const states = [
  {label: '待审核', value: 'INIT', badge: 12},
  {label: '已审核', value: 'AUDIT'},
  {label: '已作废', value: 'INVALID'},
]
/**
 * One long label followed by 99 numbered ones makes 100 options. `place` starts at 0, so the
 * numbers run from 1 to 99.
 */
const shelves = options(
  '进门右手边靠近收银台的季节性促销堆头',
  ...Array.from({length: 99}, (_, place) => `${place + 1} 号货架`),
)

const buyers = {
  title: '选择采购员',
  mode: 'small',
  multiple: true,
  url: '/erp-mdm/qel.erp.user.page',
  formater: {labelKey: 'name'},
}

/**
 * A null entry means the tab has no panel: `hasFilter` becomes false for it through
 * `Boolean(filters[tab])`.
 */
const filters = {
  全部条件: (
    <>
      <DateGroup
        name="date"
        title="制单日期"
        dateTypes={['all', 'today', 'last7Days', 'thisMonth']}
        isCustomSelect
        monthRange={3}
      />
      <NumberRangeGroup name="amount" title="金额" placeholder={['最低', '最高']} />
      <SliderGroup name="margin" title="毛利率" />
      <StoreGroup name="stores" title="门店" checkMultipleText="多家门店" listParams={{isMultiple: true}} />
      <GenericChoice name="suppliers" title="供应商" filterOptionsRoute="RemoteAppBase.FilterOptions" />
      <SelectorGroup name="buyer" title="采购员" checkMultipleText="已选" listParams={buyers} />
      <CardGroup name="state" title="单据状态" options={states} cancelable />
      <CardGroup name="delivery" title="配送方式" options={options('统配', '直送', '自提')} multiple />
    </>
  ),
  两个条件: (
    <>
      <DateGroup name="day" title="营业日期" defaultValue="today" cancelable />
      <DateGroup
        name="month"
        title="账期"
        dateTypes={['thisMonth']}
        isCustomSelect
        customProps={{mode: 'Y-M', format: 'YYYY-MM', multiple: false, buttonText: '起始月份'}}
      />
    </>
  ),
  很长很多: (
    <>
      <CardGroup name="none" title="没有选项" />
      <GenericChoice name="lost" title="没有配置选择页面" />
      <CardGroup
        name="shelves"
        title="本次盘点需要复核的货架，包括只在节假日才使用的临时货架"
        options={shelves}
        multiple
      />
    </>
  ),
  加载失败: null,
}

type TabName = keyof typeof filters

/**
 * `Object.keys` is typed as `string[]`, hence the cast. Tabs appear in the order in which the
 * entries of `filters` are written.
 */
const tabs = (Object.keys(filters) as TabName[]).map(key => ({key, title: key}))

/**
 * `tab` is split off here so that it stays out of the query sent to the store endpoint. It is
 * still part of the list's params because it decides whether the call fails.
 */
async function findStores(
  {tab, ...query}: {tab?: TabName; keyword?: string} & Partial<PageQuery>,
  options?: RequestOptions,
) {
  // Thrown inside an async function, this reaches the caller as a rejected promise, and no request
  // is made.
  if (tab === '加载失败') throw new Failure('门店资料正在维护，请稍后再试')
  return getNewStore.data(query, options)
}

const drawStore = ({item}: {item: Store}) => (
  <View style={styles.row}>
    <XText style={styles.fill}>{item.store_name}</XText>
    <XText font999>{item.store_code}</XText>
  </View>
)

/** A list page that searches the stores, and shows what its filter hands it. */
export default function KitFilter() {
  const [tab, setTab] = useState<TabName>('全部条件')
  const [keyword, setKeyword] = useState('')
  // Spread after `tab` and `keyword` when printed, so a filter field with either of those names
  // would replace it on screen. A value that is undefined makes `JSON.stringify` return undefined,
  // which is shown as '不限'.
  const [values, setValues] = useState<Record<string, unknown>>({})
  // Keeps the same object until the tab or keyword changes, so a render caused by `setValues`
  // hands the list unchanged params.
  const params = useMemo(() => ({tab, keyword}), [tab, keyword])
  return (
    <View style={styles.fill}>
      <SearchFilterHeader
        title="搜索与筛选"
        inputFilterPlaceholder="门店名称或代码"
        onInputChange={setKeyword}
        canmeraScan
        hasFilter={Boolean(filters[tab])}
        filterContent={filters[tab]}
        onFilterChange={setValues}
        tab={tabs}
        tabValue={tab}
        onTabChange={({key}) => setTab(key)}
      />
      <ThemeSwitch />
      <View style={styles.values}>
        <Sample name="页面收到的条件" stacked>
          <View>
            {Object.entries({tab, keyword, ...values}).map(([name, value]) => (
              <XText key={name} size12 font777 numberOfLines={2}>
                {name}：{JSON.stringify(value) ?? '不限'}
              </XText>
            ))}
          </View>
        </Sample>
      </View>
      <View style={styles.fill}>
        <List<Store> api={findStores} params={params} renderItem={drawStore} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  values: {padding: TOKEN.space_3},
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: TOKEN.space_3,
    backgroundColor: '#fff',
  },
})
