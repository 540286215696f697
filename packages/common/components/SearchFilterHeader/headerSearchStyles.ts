/*
 * Holds the styles of the title row and of the search row below it, shared by TitleHeader and
 * SearchFilterHeader.
 */
import {normalize} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import {StyleSheet} from 'react-native'

/**
 * The left side has a fixed width, while the right one only has a minimum and may grow.
 * `space-between` leaves equal gaps, so the title is in the middle only while both sides are
 * equally wide; a long title shrinks.
 */
export const headerSearchStyles = StyleSheet.create({
  header: {backgroundColor: '#fff'},
  header_title: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: normalize(16),
    paddingVertical: TOKEN.space_3,
  },
  header_title_leftContent: {width: normalize(30), justifyContent: 'center'},
  header_title_content: {maxWidth: '80%', flexShrink: 1},
  header_title_rightContent: {minWidth: normalize(30), alignItems: 'flex-end'},
  header_search: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: TOKEN.space_1 + 2,
    paddingHorizontal: TOKEN.space_3,
  },
  header_search_input: {
    flex: 1,
    height: TOKEN.space_8 + 4,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: TOKEN.space_3,
    borderRadius: TOKEN.space_2,
    backgroundColor: TOKEN.grey_05,
  },
  header_search_input__textInput: {
    flex: 1,
    height: '100%',
    padding: 0,
    color: TOKEN.grey_10,
    fontSize: TOKEN.font_size_4,
  },
  header_search_RightContent: {flexDirection: 'row', marginLeft: TOKEN.space_5},
})
