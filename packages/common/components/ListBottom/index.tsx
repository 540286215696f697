/*
 * Draws a bar with a total and its name on the left and free content on the right. The bar is 35
 * high plus the bottom padding of the screen, and the right side is drawn even without a total.
 */
import {useBottom} from '@tamo/core/hooks'
import {coverStringAndNodeToNode} from '@tamo/tamo/text'
import {colors} from '@tamo/theme/constants'
import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'

type ListBottomProps = {
  /**
   * A total of 0 is shown; only null and undefined hide it. For the colour, '1,234.5' is read as
   * 1234.5 and is red, while text that is no number gives NaN, which isn't above 0, and is green.
   */
  total?: number | string | null
  totalName?: string | null
  /** Red above 0, otherwise green. */
  moneyStyle?: boolean
  rightElement?: ReactNode
}

/** The bar of totals under a list. */
export function ListBottom({total, totalName, moneyStyle, rightElement}: ListBottomProps) {
  const {paddingBottom} = useBottom()
  // An amount may come with its thousands grouped.
  const money = {color: Number(String(total).replaceAll(',', '')) > 0 ? colors.danger : colors.success}
  return (
    <View style={[styles.row, {height: 35 + paddingBottom}]}>
      {total === undefined || total === null ? null : (
        <>
          <Text numberOfLines={1} style={styles.name}>
            {totalName || '合计：'}
          </Text>
          <Text numberOfLines={1} style={moneyStyle ? money : styles.total}>
            {total}
          </Text>
        </>
      )}
      <View style={styles.right}>{coverStringAndNodeToNode(rightElement)}</View>
    </View>
  )
}
ListBottom.displayName = 'ListBottom'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12, backgroundColor: colors.white},
  name: {flexShrink: 1, color: colors.second, fontSize: 12},
  total: {color: colors.black, fontSize: 16},
  right: {flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end'},
})
