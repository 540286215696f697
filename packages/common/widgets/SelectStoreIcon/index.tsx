import {XIcon} from '@tamo/common/components/XIcon'
import {XText} from '@tamo/common/components/XText'
import {XTouchOpacity} from '@tamo/common/components/XTouchOpacity'
import {useStoreListStore} from '@tamo/core/stores'
import {memo, useEffect} from 'react'
import {StyleSheet} from 'react-native'
import {openSwitcher} from '../TamoSelectStore/openSwitcher'
import {openPage} from './openPages'

type SelectStoreIconProps = {
  isMultiple?: boolean
  /** Further fields of the request for the stores. */
  postParams?: object
}

const noParams = {}

/** Names the stores that a page is about, and lets the person choose others; for blue page headers. */
export const SelectStoreIcon = memo(function SelectStoreIcon({
  isMultiple = true,
  postParams = noParams,
}: SelectStoreIconProps) {
  const stores = useStoreListStore(state => state.storeList)
  useEffect(openPage, [])
  return (
    <XTouchOpacity
      style={styles.area}
      onPress={() => openSwitcher(useStoreListStore.getState(), {isMultiple, postParams})}
    >
      <XIcon name="store" color="#fff" />
      <XText white numberOfLines={1} style={styles.text}>
        {stores.length === 1 ? stores[0].store_name : '多家门店'}
      </XText>
    </XTouchOpacity>
  )
})

const styles = StyleSheet.create({
  area: {flexShrink: 1, maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 4, paddingRight: 12},
  text: {flexShrink: 1},
})
