/*
 * Draws one home module inside a frame that adds the space below it and hands the module its
 * settings.
 */
import type {HomeModuleEntry} from '@tamo/core/stores'
import {TOKEN} from '@tamo/theme/foundation'
import type {ComponentType} from 'react'
import {View} from 'react-native'
import type {ModuleProps} from '../modules/types'

type WithCustomerDataProps = {componentData: HomeModuleEntry; module: ComponentType<ModuleProps>}

/**
 * One shared object, so a module without settings gets the same reference at each draw.
 */
const noSettings = {}

/** The frame of a module, which gets its settings from the layout. */
export function WithCustomerData({componentData, module: Module}: WithCustomerDataProps) {
  const customerData: ModuleProps['customerData'] = componentData.customerData ?? noSettings
  const {list} = customerData
  // An empty list counts as having no checked counter and loses the margin, while a missing list
  // keeps it.
  const noCounters =
    componentData.key === 'globalFastEntrance' && Array.isArray(list) && !list.some(counter => counter?.checked)
  return (
    <View style={[{marginBottom: noCounters ? 0 : TOKEN.space_3}, componentData.bodyStyle]}>
      <Module customerData={customerData} />
    </View>
  )
}
