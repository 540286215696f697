import {showToast} from '@tamo/theme/floating'
import {useState} from 'react'
import {fieldsIn} from '../fieldsIn'
import type {PageContext, PageService} from '../types'
import type {Asked, UploadSheets} from './UploadSheets'

/** The sheets, with the pickers and clients behind them, are fetched when a page first asks for an upload. */
export function useUploadOperations(page: PageContext): PageService {
  const [last, setLast] = useState<{Sheets: typeof UploadSheets; asked: Asked}>()

  const ask = (method: Asked['method']) => (data: unknown) =>
    import('./UploadSheets').then(
      ({UploadSheets: Sheets}) => setLast({Sheets, asked: {method, fields: fieldsIn(data)}}),
      () => showToast('网络请求失败'),
    )

  return {
    operations: {
      uploadImage: ask('uploadImage'),
      uploadFiles: ask('uploadFiles'),
      uploadMixFiles: ask('uploadMixFiles'),
    },
    view: last && <last.Sheets page={page} asked={last.asked} />,
  }
}
