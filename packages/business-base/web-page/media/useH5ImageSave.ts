/*
 * Lets the user save a picture that the page names, and tells both the user and the page how it
 * went. The page's message puts an address into state, and the sheet is visible for as long as
 * that state is defined. Choosing the entry saves the held address, shows a toast, sends
 * `saveImageFromUrl` and clears the state.
 */
import type {ActionSheetItem} from '@tamo/common/components/ActionSheet'
import {textIn} from '@tamo/core/utilities'
import {showToast} from '@tamo/theme/floating'
import {useState} from 'react'
import {fieldsIn} from '../fieldsIn'
import type {SendMessageToH5} from '../types'
import {isAdmitted, type LongPressOptions} from './admission'
import {imageScript} from './pageScripts'

export type H5ImageSaveOptions = LongPressOptions
export type SaveImage = (address: string) => Promise<unknown>

export const saveEntry = {label: '保存图片', value: 'save'}

/** Offers to save a picture that is pressed long in the page. */
export function useH5ImageSave(saveImage: SaveImage, send: SendMessageToH5, options: H5ImageSaveOptions = {}) {
  // Undefined means that no sheet is open. An empty string still opens it, and choosing to save
  // then ends in the toast about an empty address.
  const [held, hold] = useState<string>()
  const showImageActionSheet = (address = '') => hold(address)
  const hideActionSheet = () => hold(undefined)

  async function saveImageAction(address?: string) {
    const target = address || held
    if (!target) return showToast('图片URL为空')
    // Both outcomes become a boolean, so a rejected save still reaches the toast, the page and the
    // closing of the sheet.
    const success = await saveImage(target).then(
      () => true,
      () => false,
    )
    const message = success ? '图片保存成功' : '图片保存失败'
    showToast(message)
    send('saveImageFromUrl', {success, message})
    hideActionSheet()
  }

  return {
    currentImageUrl: held ?? '',
    isActionSheetVisible: held !== undefined,
    showImageActionSheet,
    hideActionSheet,
    saveImageAction,
    actionSheetConfig: {
      lists: [saveEntry],
      onChange: ({value}: ActionSheetItem) => value === saveEntry.value && saveImageAction(),
      onClose: hideActionSheet,
    },
    getInjectedScript: () => (isAdmitted(options) ? imageScript(options.longPressDelay) : ''),
    shouldInjectImageDetection: () => isAdmitted(options),
    reciveMapMethods: {showImageActionSheet: (data: unknown) => showImageActionSheet(imageUrlIn(data))},
    optionsMapMethods: {save: () => saveImageAction()},
  }
}

export const imageUrlIn = (data: unknown) => textIn(fieldsIn(data).imageUrl)
