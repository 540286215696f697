import {normalize, TOKEN} from '@tamo/theme/foundation'
import {StyleSheet} from 'react-native'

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
})
