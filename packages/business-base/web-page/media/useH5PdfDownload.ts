/*
 * Downloads a PDF that the page points at and reports the outcome to the user and the page. The
 * page's data is narrowed to a `PdfInfo` and held for the sheet; on the user's choice it is turned
 * into a file address and a name to store it under. Errors become a result object, so success and
 * failure share one path through toast, `downloadPdfResult` message and closing.
 */
import type {ActionSheetItem} from '@tamo/common/components/ActionSheet'
import {download} from '@tamo/core/media'
import {textIn} from '@tamo/core/utilities'
import {whichPhone} from '@tamo/phone/device'
import {fileSystem} from '@tamo/phone/file-system'
import {showToast} from '@tamo/theme/floating'
import {useState} from 'react'
import {fieldsIn} from '../fieldsIn'
import type {SendMessageToH5} from '../types'
import {isAdmitted, type LongPressOptions} from './admission'
import {pdfScript} from './pageScripts'
import {extractFilenameFromUrl, extractRealPdfUrl, storedName} from './pdfAddresses'

export type H5PdfDownloadOptions = LongPressOptions & {detectIframePdf?: boolean}
export type PdfInfo = {url: string; filename?: string; isInIframe?: boolean; iframeSrc?: string}

/**
 * An empty address is let through here and turned away later, in `downloadPdfWithInfo`.
 */
export function pdfInfoIn(data: unknown): PdfInfo {
  const {url, filename, isInIframe, iframeSrc} = fieldsIn(data)
  return {url: textIn(url), filename: textIn(filename), isInIframe: !!isInIframe, iframeSrc: textIn(iframeSrc)}
}

const notice = {description: 'PDF文件下载', mime: 'application/pdf'}

/** What the page is told of the download. */
async function downloadPdf({url, filename}: PdfInfo) {
  try {
    // For a viewer opened with `?file=/docs/a.pdf`, this gives `/docs/a.pdf` on the viewer's own
    // site.
    const address = extractRealPdfUrl(url)
    // The page's name wins; an empty one falls back to the address, where a path of `/docs/a`
    // gives `a.pdf`.
    const name = storedName(filename || extractFilenameFromUrl(address))
    const path = await download(address, fileSystem.directory('downloads'), name, notice)
    // The preview is awaited inside the same `try`, so one that rejects is reported as a failed
    // download.
    if (whichPhone() === 'ios') await fileSystem.preview(path)
    // The name is read from the path that `download` returned, so it holds even if that differs
    // from the name asked for.
    return {success: true, message: 'PDF文件下载成功', filename: path.split('/').pop(), path}
  } catch (error) {
    return {success: false, message: 'PDF文件下载失败', error: error instanceof Error ? error.message : '未知错误'}
  }
}

/** Offers to download a PDF whose link, frame or embedding is pressed long in the page. */
export function useH5PdfDownload(send: SendMessageToH5, options: H5PdfDownloadOptions = {}) {
  const [currentPdfInfo, showPdfActionSheet] = useState<PdfInfo>()
  const hideActionSheet = () => showPdfActionSheet(undefined)

  async function downloadPdfWithInfo(info?: PdfInfo) {
    if (!info?.url) return showToast('PDF文件URL为空')
    showToast('正在下载PDF文件...')
    const result = await downloadPdf(info)
    showToast(result.message)
    send('downloadPdfResult', result)
    hideActionSheet()
  }
  const downloadPdfAction = () => downloadPdfWithInfo(currentPdfInfo)

  return {
    currentPdfInfo,
    isActionSheetVisible: !!currentPdfInfo,
    showPdfActionSheet,
    hideActionSheet,
    downloadPdfAction,
    downloadPdfWithInfo,
    actionSheetConfig: {
      lists: [{label: '下载PDF', value: 'download'}],
      onChange: ({value}: ActionSheetItem) => value === 'download' && downloadPdfAction(),
      onClose: hideActionSheet,
    },
    getInjectedScript: () => (isAdmitted(options) ? pdfScript(options.longPressDelay, options.detectIframePdf) : ''),
    shouldInjectPdfDetection: () => isAdmitted(options),
    reciveMapMethods: {showPdfActionSheet: (data: unknown) => showPdfActionSheet(pdfInfoIn(data))},
    optionsMapMethods: {downloadPdf: downloadPdfAction, downloadPdfWithInfo},
  }
}
