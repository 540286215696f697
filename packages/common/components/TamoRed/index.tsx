import {colors} from '@tamo/theme/constants'
import {useEffect, useState} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {redDotStore} from './redDotStore'

export {type RedDotItem, redDotStore} from './redDotStore'

type TamoRedProps = {
  redParams: {key?: string; tabKey?: string}
  /** Shown while any feature of the tab is unseen, in place of one feature. */
  isTab?: boolean
  redBox?: StyleProp<ViewStyle>
}

/** Marks a feature that the user hasn't looked at yet. */
export function TamoRed({redParams, isTab = false, redBox}: TamoRedProps) {
  const {key, tabKey} = redParams
  const [registered, setRegistered] = useState(false)
  const unseen = redDotStore(({redList}) =>
    isTab
      ? redList.some(item => item.tabKey === tabKey && !item.isClick)
      : !redList.find(item => item.key === key)?.isClick,
  )

  useEffect(() => {
    if (key) redDotStore.getState().addRedList({...redParams, key, isClick: false})
    setRegistered(true)
  }, [key])

  return registered && unseen ? <View style={[styles.dot, redBox]} /> : null
}

const styles = StyleSheet.create({dot: {width: 5, height: 5, borderRadius: 100, backgroundColor: colors.red}})
