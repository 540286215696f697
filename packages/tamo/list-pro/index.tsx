/*
 * Lays out a list page from slots: a header from the navbar to the tabs, a quick row with sorter
 * and filters, the body and a footer. Component slots are rendered here, while node slots pass
 * through `coverWords`, which in the header is handed the navbar's title colour. The only state is
 * whether the header has been laid out, and it holds back `BodyTopComponent`. The scroll state of
 * the quick row lives in `QuickRow`, so scrolling doesn't render the page again.
 */
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {normalize} from '@tamo/theme/foundation'
import {type ComponentProps, type ComponentType, type ReactNode, useState} from 'react'
import {type LayoutChangeEvent, StyleSheet, View} from 'react-native'
import {TamoDropDownList} from '../dropdown'
import type {TamoDropdownListProps} from '../dropdown/TamoDropdownList'
import {TamoNavbar} from '../navbar'
import {TamoSearch} from '../search'
import {TamoTabs} from '../tabs'
import type {TabRecord} from '../tabs/types'
import {coverWords, TamoText} from '../text'
import {useLocale} from '../theme'
import {QuickRow} from './QuickRow'

export {tamoListProTheme} from '../theme'

/** In the order of the page. Where a slot takes a component and a node, the component comes first. */
type TamoListProProps<Tab extends TabRecord, Sort, Filter> = {
  /** The back arrow does nothing unless this says what. */
  navBarConfig?: ComponentProps<typeof TamoNavbar>
  SearchTopNode?: ReactNode
  searchBarConfig?: ComponentProps<typeof TamoSearch>
  StoreNode?: ReactNode
  DateNode?: ReactNode
  /**
   * Component slots need a stable identity: one written inline is a new type on each render of the
   * owner, so React would mount it afresh and lose its state.
   */
  FilterTemplateComponent?: ComponentType
  FilterTemplateNode?: ReactNode
  tabsConfig?: Partial<ComponentProps<typeof TamoTabs<Tab>>>
  onHeaderLayout?: (event: LayoutChangeEvent) => void
  sorterDropDownConfig?: TamoDropdownListProps<Sort, object, object>
  /** The keys of label and value in the sorter's options. */
  sorterDropDropFieldName?: {label: string; value: string}
  MiddleFilterComponent?: ComponentType
  MiddleFilterNode?: ReactNode
  FilterComponent?: ComponentType<Filter>
  /** The props of `FilterComponent`. */
  quickRightFilterConfig?: Filter
  FilterDode?: ReactNode
  BatchComponent?: ComponentType
  BatchNode?: ReactNode
  /** Comes once the header is laid out. */
  BodyTopComponent?: ComponentType
  BodyTopNode?: ReactNode
  /**
   * A falsy child, so also `0` or an empty string, gives way to `BodyComponent`.
   */
  children?: ReactNode
  /** Stands in where there are no children. */
  BodyComponent?: ComponentType
  FooterComponent?: ComponentType
  FooterNode?: ReactNode
}

/** The frame of a list page. It holds no data, and its header has no ground: in a coloured theme that writes white. */
export function TamoListPro<Tab extends TabRecord, Sort, Filter extends object>({
  navBarConfig,
  SearchTopNode,
  searchBarConfig,
  StoreNode,
  DateNode,
  FilterTemplateComponent,
  FilterTemplateNode,
  tabsConfig,
  onHeaderLayout,
  sorterDropDownConfig: sorter,
  sorterDropDropFieldName: keys = {label: 'label', value: 'value'},
  MiddleFilterComponent,
  MiddleFilterNode,
  FilterComponent,
  quickRightFilterConfig = {} as Filter,
  FilterDode,
  BatchComponent,
  BatchNode,
  BodyTopComponent,
  BodyTopNode,
  children,
  BodyComponent,
  FooterComponent,
  FooterNode,
}: TamoListProProps<Tab, Sort, Filter>) {
  const {Theme, ThemeName = 'default'} = useLocale({})
  // Turns true with the first layout and never back, so `BodyTopComponent` stays mounted when the
  // header later changes its height.
  const [laidOut, setLaidOut] = useState(false)
  // The owner hears of the layout first, so it can store the height before `BodyTopComponent`
  // mounts.
  const layOut = (event: LayoutChangeEvent) => {
    onHeaderLayout?.(event)
    setLaidOut(true)
  }
  // With the keys `title` and `id`, `{title: '价格最低', id: 'price'}` becomes `{label: '价格最低', value:
  // 'price'}`, and further fields are lost. The result is passed after `{...sorter}`, or the raw
  // options would win.
  const sorts = entriesIn(sorter?.options as GivenList<Record<string, unknown>>).map(option => ({
    label: option[keys.label],
    value: option[keys.value],
  }))

  const onGround = (node: ReactNode) => coverWords(node, <TamoText style={{color: Theme.navbar_title_color}} />)
  // Only the two nodes, `FilterDode` and `BatchNode`, count for `shaded`: with components alone
  // the row scrolls without a shade.
  const fixed = (
    <>
      {FilterComponent && (
        <View style={styles.filter}>
          <FilterComponent {...quickRightFilterConfig} />
        </View>
      )}
      {coverWords(FilterDode)}
      {BatchComponent && <BatchComponent />}
      {coverWords(BatchNode)}
    </>
  )
  // One `onLayout` measures everything from the navbar to the tabs; the quick row and what follows
  // lie outside that height. The body has `flex: 1` and so takes what the other parts leave.
  return (
    <View style={styles.fill}>
      <View onLayout={layOut}>
        <TamoNavbar {...navBarConfig} />
        {onGround(SearchTopNode)}
        {searchBarConfig && <TamoSearch {...searchBarConfig} containerStyle={styles.search} />}
        <View style={styles.storeAndDate}>
          <View style={styles.fill}>{onGround(StoreNode)}</View>
          <View style={styles.date}>{onGround(DateNode)}</View>
        </View>
        {FilterTemplateComponent && <FilterTemplateComponent />}
        {onGround(FilterTemplateNode)}
        {tabsConfig && <TamoTabs {...tabsConfig} data={tabsConfig.data} defaultTheme={ThemeName !== 'default'} />}
      </View>
      <QuickRow fixed={fixed} shaded={Boolean(FilterDode || BatchNode)}>
        {sorter && (
          <View style={styles.sorter}>
            <TamoDropDownList placeholder="排序" {...sorter} options={sorts} />
          </View>
        )}
        <View style={styles.middle}>{MiddleFilterComponent && <MiddleFilterComponent />}</View>
        {coverWords(MiddleFilterNode)}
      </QuickRow>
      {laidOut && BodyTopComponent && <BodyTopComponent />}
      {coverWords(BodyTopNode)}
      <View style={[styles.fill, {backgroundColor: Theme.backgroundColor}]}>
        {children ? coverWords(children) : BodyComponent && <BodyComponent />}
      </View>
      {FooterComponent && <FooterComponent />}
      {coverWords(FooterNode)}
    </View>
  )
}

/**
 * `middle` is drawn even when empty and grows, which pushes `MiddleFilterNode` to the far end of
 * the scrolling part.
 */
const styles = StyleSheet.create({
  fill: {flex: 1},
  search: {backgroundColor: 'transparent'},
  storeAndDate: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: normalize(16),
  },
  date: {marginLeft: normalize(16)},
  sorter: {marginRight: normalize(16)},
  middle: {flexGrow: 1},
  filter: {paddingHorizontal: normalize(12)},
})
