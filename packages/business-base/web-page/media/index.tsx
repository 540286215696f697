/*
 * Gives the media hook a way to save pictures and the address patterns for each kind of file, then
 * returns its operations, sheet and script as one service of the page screen.
 */
import {ActionSheet} from '@tamo/common/components/ActionSheet'
import {savePicture} from '@tamo/core/media'
import {settings} from '@tamo/core/settings'
import type {PageContext, PageService} from '../types'
import {useH5MediaDownload} from './useH5MediaDownload'

/** Pictures into the album, PDFs into the downloads. */
export function useMediaOperations({url: currentUrl, sendMessageToH5}: PageContext): PageService {
  const {bi, tool} = settings.mediaSites
  // Pictures get the patterns of `bi` and `tool`, PDFs that of `tool` alone. An empty list would
  // mean every page, not none.
  const media = useH5MediaDownload(image => savePicture(image, {callerTells: true}), sendMessageToH5, {
    imageConfig: {currentUrl, allowedUrlPatterns: [...bi, tool]},
    pdfConfig: {currentUrl, allowedUrlPatterns: [tool]},
  })
  return {
    operations: {
      ...media.reciveMapMethods,
      // The person is told of a failure; the page gets no answer.
      saveImage: image => typeof image === 'string' && image && savePicture(image).catch(() => {}),
    },
    view: media.isActionSheetVisible && (
      <ActionSheet {...media.actionSheetConfig} open hiddenHeader showCancel showSafeBottom />
    ),
    script: media.getInjectedScript(),
  }
}
