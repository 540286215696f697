import type {HomeModuleEntry} from '@tamo/core/stores'
import {View} from 'react-native'
import {homeModuleRegistry} from './homeModuleRegistry'

export const CustomView = ({customModule}: {customModule: HomeModuleEntry[]}) =>
  customModule.map(({key, customerData = {}}) => {
    const Module = homeModuleRegistry.get(key)
    return (
      <View key={key} style={{marginBottom: 12}}>
        {Module && <Module customerData={customerData} />}
      </View>
    )
  })
