/*
 * Holds the list of marked features and writes it to storage whenever the list is replaced. Adding
 * keeps keys unique: the first entry with a key wins, along with its tabKey and seen state.
 */
import {personal} from '@tamo/core/session'
import {jsonStorage} from '@tamo/core/storage'
import {readingFields} from '@tamo/core/utilities'
import {create} from '@tamo/theme/stores'
import type {StateCreator} from 'zustand'

export type RedDotItem = {
  key: string
  /** The tab or group that gathers the feature. */
  tabKey?: string
  /** Seen by the user. */
  isClick: boolean
}

type RedDotState = {
  redList: RedDotItem[]
  addRedList: (item: RedDotItem) => void
  changeItem: (index: number, isClick: boolean) => void
  reduceList: (index: number) => void
  setRedList: (redList: RedDotItem[]) => void
}

/** New features that the screens have marked since the start of the app. */
export const redDotStore = personal(
  create(
    readingFields<StateCreator<RedDotState>>(set => ({
      redList: [],
      addRedList: item =>
        set(({redList}) => (redList.some(({key}) => key === item.key) ? {} : {redList: [...redList, item]})),
      // An index that matches no place, such as -1 from a findIndex without a hit, changes no
      // entry.
      changeItem: (index, isClick) =>
        set(({redList}) => ({redList: redList.map((item, place) => (place === index ? {...item, isClick} : item))})),
      reduceList: index => set(({redList}) => ({redList: redList.filter((_, place) => place !== index)})),
      setRedList: redList => set({redList}),
    })),
  ),
)

redDotStore.subscribe(({redList}, last) => {
  // Adding a known key keeps the same array, so this check skips the write. When a write fails,
  // the list in memory still stands.
  if (redList !== last.redList) jsonStorage.setItem('redList', redList).catch(() => {})
})
