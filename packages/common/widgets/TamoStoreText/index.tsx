/*
 * Shows the stores held in `hostStore` as one pressable text and opens one of two selectors on a
 * press. Both selectors are given `setStoreList` of that same state, and the component subscribes
 * to `storeList`, so a new choice reaches the text without any state of its own. One path hands
 * over the whole state as the model, the other sends ids and gets the picks through a callback.
 */
import {TamoIcon} from '@tamo/common/assets/icons'
import {XTouchOpacity} from '@tamo/common/components/XTouchOpacity'
import {rootNavigation} from '@tamo/core/navigation'
import {authModel, type StoreRecord} from '@tamo/core/session'
import {hostStore} from '@tamo/core/stores'
import {useEffect} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {StoreIdsParams} from '../TamoSelectStore'
import {openSwitcher} from '../TamoSelectStore/openSwitcher'

type TamoStoreTextProps = {
  textColor?: string
  iconStoreColor?: string
  textSize?: number
  /** Opens the selector that works with ids. */
  isH5?: boolean
}

function textOf(stores: StoreRecord[]) {
  if (stores.length > 1) return '多家门店'
  return stores.length ? stores[0].store_name : '未选择门店'
}

/**
 * The state is read at the press, so the selector opens with the stores of that moment.
 */
const open = () => openSwitcher(hostStore.getState(), {isMultiple: true})

function openByIds() {
  const {storeList, setStoreList} = hostStore.getState()
  const storeIds = storeList.map(({id}) => id)
  rootNavigation.navigate('selectStoreH5', {
    isMultiple: true,
    params: {storeIds},
    storeIds,
    onSelect: ({list}) => setStoreList(list),
  } satisfies StoreIdsParams)
}

/** Names the stores that the person's queries cover, and lets them choose others; for coloured page headers. */
export function TamoStoreText({textColor = '#fff', iconStoreColor = '#fff', textSize = 12, isH5}: TamoStoreTextProps) {
  const stores = hostStore(state => state.storeList)

  // Fills only an empty list, so an earlier choice survives a new mount. Each store is copied, so
  // that setting a field on a listed record leaves `userInfos` alone.
  useEffect(() => {
    const {storeList, setStoreList} = hostStore.getState()
    if (!storeList.length) setStoreList((authModel.state.userInfos.query_stores ?? []).map(store => ({...store})))
  }, [])

  return (
    <XTouchOpacity style={styles.area} onPress={isH5 ? openByIds : open}>
      <TamoIcon name="iconStore" size={14} color={iconStoreColor} />
      <Text numberOfLines={3} style={[styles.text, {color: textColor, fontSize: textSize}]}>
        {textOf(stores)}
      </Text>
    </XTouchOpacity>
  )
}
TamoStoreText.displayName = 'TamoStoreText'

const styles = StyleSheet.create({
  area: {flexGrow: 1, flexShrink: 1, maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 4},
  text: {flexShrink: 1},
})
