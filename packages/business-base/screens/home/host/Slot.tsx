import type {HomeModuleEntry} from '@tamo/core/stores'
import {StateLine} from '@tamo/tamo/page-body/StateLine'
import {Boundary} from '@tamo/theme/boundary'
import {TOKEN} from '@tamo/theme/foundation'
import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import {homeModuleRegistry} from './homeModuleRegistry'
import {WithCustomerData} from './WithCustomerData'

/** What is said in the place of a card. */
export const SlotLine = (line: Parameters<typeof StateLine>[0]) => (
  <View style={styles.line}>
    <StateLine {...line} />
  </View>
)

/** One module of the page. A scroll doesn't draw it again, and what it throws goes no further. */
export const Slot = memo(function Slot({entry}: {entry: HomeModuleEntry}) {
  const module = homeModuleRegistry.get(entry.key)
  if (!module) return <SlotLine text={`${entry.key} not impl`} />
  return (
    <Boundary fallback={(_, again) => <SlotLine failed text={`${entry.label}加载失败`} onRetry={again} />}>
      <WithCustomerData componentData={entry} module={module} />
    </Boundary>
  )
})

const styles = StyleSheet.create({
  line: {marginBottom: TOKEN.space_3, borderRadius: TOKEN.border_radius_m, backgroundColor: '#fff', overflow: 'hidden'},
})
