/*
 * Lays out the goods browser: the sidebar at the left, and beside it the second-level categories,
 * the sorts and the goods. It keeps no state and passes its props on to these parts.
 */
import type {GivenList} from '@tamo/theme/entries'
import {StyleSheet, View} from 'react-native'
import {CategoryLevelTwo, type CategoryLevelTwoProps} from './CategoryLevelTwo'
import {GoodsList, type GoodsListProps} from './GoodsList'
import {SideBar, type SideBarProps} from './SideBar'
import {Sort, type SortOption} from './Sort'

export type EntranceProps<Item> = Omit<GoodsListProps<Item>, 'render'> &
  Pick<CategoryLevelTwoProps, 'onDropDownOpen'> & {
    /** Without it the rows are blank. */
    renderProductItem?: GoodsListProps<Item>['render']
    renderCategoryLevelOne?: SideBarProps['render']
    /**
     * The usual sorts stand in for null or undefined, but an empty list is passed on as it is.
     */
    sortList?: GivenList<SortOption>
    sideBarProps?: SideBarProps
  }

const usualSorts = [
  {property: 'money', label: '金额'},
  {property: 'price', label: '单价'},
  {property: 'num', label: '数量'},
]

/**
 * `sideBarProps` are spread last, so a `render` among them wins over `renderCategoryLevelOne`.
 * They replace the default object as a whole: without a `width` in them, the panel begins at its
 * own default.
 */
export function Entrance<Item>({
  renderProductItem,
  renderCategoryLevelOne,
  sortList,
  backgroundColor,
  flatListProps,
  sideBarProps = {width: 110},
  onDropDownOpen,
}: EntranceProps<Item>) {
  return (
    <View style={styles.browser}>
      <SideBar render={renderCategoryLevelOne} {...sideBarProps} />
      <View style={styles.goods}>
        <CategoryLevelTwo targetPageX={sideBarProps.width} onDropDownOpen={onDropDownOpen} />
        <Sort options={sortList ?? usualSorts} />
        <GoodsList render={renderProductItem} backgroundColor={backgroundColor} flatListProps={flatListProps} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({browser: {flex: 1, flexDirection: 'row'}, goods: {flex: 1}})
