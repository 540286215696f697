/*
 * Shares one centred row among the tile, the head and the comparison lines; StatisticCard loosens
 * the head text's fixed height for long names.
 */
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {StyleSheet} from 'react-native'

const row = {flexDirection: 'row', alignItems: 'center'} as const

export const statisticStyles = StyleSheet.create({
  statistic: {...row, padding: normalize(TOKEN.space_2), borderRadius: normalize(TOKEN.space_1)},
  'statistic-hd': row,
  'statistic-hd__text': {
    height: normalize(18),
    marginRight: normalize(4),
    lineHeight: normalize(17),
    color: 'rgba(30,33,38,0.7)',
  },
  'statistic-ft': row,
})
