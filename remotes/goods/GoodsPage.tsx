/*
 * Puts together a goods list whose request parameters come from the search state, the date form
 * and the filter form. Search text, store, tabs and sorter each merge their part into the state,
 * while the two forms are watched, so a change in them renders the page with new parameters.
 * Templates write into the filter form, and the watched conditions flow back to them to show which
 * one is chosen.
 */
import {useNavigation} from '@react-navigation/native'
import {useDebounce} from '@tamo/core/hooks'
import type {SortOrder} from '@tamo/core/requests'
import {TamoAppProvider, TamoFilter, TamoFilterDatePick, TamoForm, TamoGoodsList, TamoListPro, TOKEN} from '@tamo/tamo'
import {type ReactNode, useContext, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {type Conditions, GoodsConditions} from './GoodsConditions'
import {GoodsRow} from './GoodsRow'
import {GoodsTemplates} from './GoodsTemplates'
import {type Goods, type GoodsSearch, goodsCategories, goodsPage} from './goodsSource'
import {StorePicker} from './StorePicker'

/**
 * An empty list of states narrows nothing, and it has to be there: merged into the search, it
 * replaces what an earlier tab had set.
 */
const tabs: {key: string; title: string; states: GoodsSearch['states']}[] = [
  {key: 'all', title: '全部', states: []},
  {key: 'onSale', title: '在售', states: ['ON_SALE']},
  {key: 'soldOut', title: '已售罄', states: ['SOLD_OUT']},
]

/**
 * The label is both what the sorter shows and the key by which its onChange finds the order. 默认排序
 * gives undefined, which goodsPage turns into an empty list of orders.
 */
const orders: Record<string, SortOrder | undefined> = {
  默认排序: undefined,
  最新建档: {property: 'create_date', direction: 'DESC'},
  单价最低: {property: 'price', direction: 'ASC'},
  销量最高: {property: 'num', direction: 'DESC'},
}
const sorter = {options: Object.keys(orders).map(label => ({label, value: label})), isFormItem: false}

/**
 * Turns the filter's single choices into the lists that a search takes: {brand: '青谷', tax_rate: 0,
 * max_price: '100'} becomes {max_price: '100', brands: ['青谷'], tax_rates: [0]}. The rate is
 * compared with undefined because 0 would fail a test of truth.
 */
const searchOf = ({brand, tax_rate, ...prices}: Conditions): GoodsSearch => ({
  ...prices,
  brands: brand ? [brand] : [],
  tax_rates: tax_rate === undefined ? [] : [tax_rate],
})

/** One of them is always chosen, but a search mostly means them all. */
const categoriesAfterAll = async () => [{label: '全部'}, ...(await goodsCategories())]

/**
 * Without renderRow the rows are plain ones that can't be pressed.
 */
type GoodsPageProps = {title: string; footer?: ReactNode; renderRow?: (goods: Goods) => ReactNode}

/** A list page of goods: search, store, dates, filter, templates, tabs, sorting, categories. */
export function GoodsPage({title, footer, renderRow = goods => <GoodsRow item={goods} />}: GoodsPageProps) {
  const navigation = useNavigation()
  const {theme, themeName = 'default'} = useContext(TamoAppProvider)
  const [search, setSearch] = useState<GoodsSearch>({})
  // Merges into the latest state, so a keyword that arrives late doesn't undo a tab chosen
  // meanwhile. A key that is present but undefined still overwrites, which is how the default
  // order clears sort.
  const narrow = (part: GoodsSearch) => setSearch(before => ({...before, ...part}))
  // Trimmed, so that blanks alone become an empty keyword.
  const type = useDebounce((text: string) => narrow({keyword: text.trim()}), 300)

  // The dates have a form of their own, so resetting the filter leaves them alone.
  const [dates] = TamoForm.useForm<Pick<GoodsSearch, 'create_date'>>()
  const [filter] = TamoForm.useForm<Conditions>()
  // A filter that is closed by its shade reports nothing, yet shows what it holds. So the goods follow the fields.
  const create_date = TamoForm.useWatch('create_date', {form: dates, preserve: true})
  // Before the form has values the watch may give undefined, and searchOf needs an object to take
  // apart.
  const conditions = TamoForm.useWatch((values: Conditions) => values, {form: filter, preserve: true}) ?? {}
  // A closed filter counts anew only when it is mounted.
  const [filled, setFilled] = useState(0)
  // The reset comes first so that fields the template doesn't name keep nothing: after {brand:
  // '青谷'}, the template {max_price: '100'} leaves only the price. An empty template therefore
  // clears the filter.
  function fill(template: Conditions) {
    filter.resetFields()
    filter.setFieldsValue(template)
    // The count is the filter's key, so raising it mounts the filter afresh, and only after the
    // form has got its new values.
    setFilled(filled + 1)
  }

  // Used for the page and again for the tab list, so that the two show no seam.
  const ground = themeName === 'default' ? TOKEN.bg : theme?.primary6
  const onGround = {textColor: theme?.textPrimary, activeTextColor: theme?.textPrimary, arrowColor: theme?.arrowColor}
  const {bottom} = useSafeAreaInsets()

  return (
    <View style={[styles.page, {backgroundColor: ground}]}>
      <TamoListPro
        navBarConfig={{title, onPressBackArrow: () => navigation.goBack()}}
        // The next scanned code takes the place of the last.
        searchBarConfig={{placeholder: '商品名称、代码或条码', onChange: type, inputConfig: {selectTextOnFocus: true}}}
        StoreNode={<StorePicker look={onGround} onChange={store_id => narrow({store_id})} />}
        DateNode={<TamoFilterDatePick name="create_date" form={dates} showFormat="M/D" customer {...onGround} />}
        FilterTemplateNode={<GoodsTemplates conditions={conditions} onChoose={fill} />}
        tabsConfig={{data: tabs, tabListStyle: {backgroundColor: ground}, onPress: ({states}) => narrow({states})}}
        sorterDropDownConfig={{...sorter, onChange: ([label]: string[]) => narrow({sort: orders[label]})}}
        FilterDode={
          <TamoFilter key={filled} formProps={{form: filter}}>
            <GoodsConditions />
          </TamoFilter>
        }
        FooterNode={<View style={[styles.footer, {paddingBottom: bottom}]}>{footer}</View>}
      >
        <View style={styles.body}>
          <TamoGoodsList
            categoryRequest={categoriesAfterAll}
            productRequest={goodsPage}
            productParams={{...search, ...searchOf(conditions), create_date}}
            // The quick row's sorter stands in the place of the sort bar.
            sortList={[]}
            renderProductItem={({item}) => renderRow(item)}
          />
        </View>
      </TamoListPro>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  body: {flex: 1, backgroundColor: '#fff'},
  footer: {backgroundColor: '#fff'},
})
