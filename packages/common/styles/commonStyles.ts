import {colors, fonts} from '@tamo/theme/constants'
import {foundationStyles} from '@tamo/theme/foundation'
import {StyleSheet} from 'react-native'

const {height: _filter, ...filterBox} = foundationStyles.filterBox
const {height: _search, ...searchBox} = foundationStyles.searchBox

/** Boxes, bars, buttons and detail rows. Its font sizes grow on wide windows too, and its bars fit their content. */
export const commonStyles = StyleSheet.create({
  ...foundationStyles,
  tabLabel: {...foundationStyles.tabLabel, fontSize: fonts.size14, fontWeight: '400'},
  hometext: {...foundationStyles.hometext, fontSize: fonts.size12},
  textSave: {...foundationStyles.textSave, fontSize: fonts.size16},
  filterBox,
  searchBox: {...searchBox, paddingTop: 8, paddingBottom: 12},
  tabBarNew: {backgroundColor: colors.primary, height: 45, paddingTop: 0},
  tabLabelNew: {color: '#96C5FF', bottom: 6, fontSize: fonts.size14, fontWeight: '400'},
  rowBox: {display: 'flex', flexDirection: 'row', flexWrap: 'wrap'},
  SearchIcon: {width: 30, height: 30, left: 4},
})
