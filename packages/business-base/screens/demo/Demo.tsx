/*
 * Fills a `SmartTable` with the demo rows. One column is defined here, locked and with the
 * settings feature switched on; the others come from `sortableColumns` and follow it in their
 * given order.
 */
import {SmartTable} from '@tamo/common/components/SmartTable'
import type {SmartTableColumn} from '@tamo/common/components/SmartTable/types'
import {XText} from '@tamo/common/components/XText'
import {SafeAreaBottomView} from '@tamo/theme/safe-area'
import {StyleSheet, View} from 'react-native'
import {demoRows, sortableColumns} from './tableData'

const columns: SmartTableColumn[] = [
  {
    name: '设置',
    code: 'name',
    width: 100,
    lock: true,
    features: {openSetting: true},
    // `position` counts from zero, so the first row shows 1 in front of its name.
    render: (name: string, _row, position) => (
      <View style={styles.numbered}>
        <XText size13 textGrey>
          {position + 1}
        </XText>
        <XText size13>{name}</XText>
      </View>
    ),
  },
  ...sortableColumns,
]

/** The table under load. */
export const Demo = () => (
  <View style={styles.page}>
    <View style={styles.bar} />
    <SmartTable dataSource={demoRows} columns={columns} />
    <SafeAreaBottomView />
  </View>
)

/**
 * The bar has a fixed height, and the page's `flex: 1` gives the table a bounded area to lie in.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#fff'},
  bar: {height: 60, backgroundColor: '#f00'},
  numbered: {flexDirection: 'row', gap: 4},
})
