/*
 * Joins the picture and PDF hooks behind one action sheet with a held item of its own. A message
 * from the page sets that item, its type picks the sheet's entry, and the choice hands the item to
 * the matching hook, which saves it, shows the toast and answers the page.
 */
import type {ActionSheetItem} from '@tamo/common/components/ActionSheet'
import {useState} from 'react'
import type {SendMessageToH5} from '../types'
import {type H5ImageSaveOptions, imageUrlIn, type SaveImage, saveEntry, useH5ImageSave} from './useH5ImageSave'
import {type H5PdfDownloadOptions, type PdfInfo, pdfInfoIn, useH5PdfDownload} from './useH5PdfDownload'

export const MediaType = {IMAGE: 'image', PDF: 'pdf'} as const
export type MediaType = (typeof MediaType)[keyof typeof MediaType]
export type MediaInfo = PdfInfo & {type: MediaType}

export type H5MediaDownloadOptions = {
  imageConfig?: H5ImageSaveOptions
  pdfConfig?: H5PdfDownloadOptions
  enableImageDownload?: boolean
  enablePdfDownload?: boolean
}

const entries = {image: [saveEntry], pdf: [{label: '下载PDF', value: 'downloadPdf'}]}

/** Saving pictures and downloading PDFs under one sheet and one page script. */
export function useH5MediaDownload(
  saveImage: SaveImage,
  send: SendMessageToH5,
  {imageConfig, pdfConfig, enableImageDownload = true, enablePdfDownload = true}: H5MediaDownloadOptions = {},
) {
  // Hooks must run on every render, so a kind that is switched off is still called, with
  // `{enabled: false}` in place of its config.
  const image = useH5ImageSave(saveImage, send, enableImageDownload ? imageConfig : {enabled: false})
  const pdf = useH5PdfDownload(send, enablePdfDownload ? pdfConfig : {enabled: false})
  const [held, showMediaActionSheet] = useState<MediaInfo>()

  function hideActionSheet() {
    showMediaActionSheet(undefined)
    image.hideActionSheet()
    pdf.hideActionSheet()
  }

  async function downloadAction() {
    if (!held) return
    try {
      // The item is passed along explicitly, because the inner hooks' own state is not filled
      // while this sheet is in use.
      await (held.type === MediaType.IMAGE ? image.saveImageAction(held.url) : pdf.downloadPdfWithInfo(held))
    } catch (error) {
      console.log('媒体下载失败:', error)
    }
    // Reached after a failure too, since the `catch` above swallows it, so the sheet closes either
    // way.
    hideActionSheet()
  }

  return {
    currentMediaInfo: held,
    isActionSheetVisible: !!held,
    showMediaActionSheet,
    hideActionSheet,
    downloadAction,
    actionSheetConfig: {
      lists: held ? entries[held.type] : [],
      onChange: ({value}: ActionSheetItem) => (value === 'save' || value === 'downloadPdf') && downloadAction(),
      onClose: hideActionSheet,
    },
    getInjectedScript: () => `${image.getInjectedScript()}\n${pdf.getInjectedScript()}`,
    reciveMapMethods: {
      showImageActionSheet(data: unknown) {
        if (enableImageDownload) showMediaActionSheet({type: MediaType.IMAGE, url: imageUrlIn(data)})
      },
      showPdfActionSheet(data: unknown) {
        if (enablePdfDownload) showMediaActionSheet({type: MediaType.PDF, ...pdfInfoIn(data)})
        else console.warn('PDF下载功能未启用')
      },
    },
    optionsMapMethods: {
      // Does nothing unless the held item is a picture, so `save` can't start a PDF download;
      // `downloadPdf` below mirrors this.
      save: () => held?.type === MediaType.IMAGE && downloadAction(),
      downloadPdf: () => held?.type === MediaType.PDF && downloadAction(),
    },
  }
}
