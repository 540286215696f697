import {textIn} from '@tamo/core/utilities'

export type PickEntry = {
  label: string
  /** "photo", "video", "openCamera", "openPicker", "openDocumentPicker", or one of the caller's own. */
  value: string
  /** The photo also goes into the album. */
  needSave?: boolean
  disabled?: boolean
  subLabel?: string
}

export type EntrySettings = {
  /** Adds "拍照并保存". */
  needSave?: boolean
  /** "file" adds the folder to the standard list. */
  uploadType?: string
  /** Offers photo and film apart; the album then takes both. */
  cameraPick?: boolean
  /** Takes the place of the built-in lists. */
  customPickList?: PickEntry[]
}

export function entriesOf({needSave, uploadType, cameraPick, customPickList}: EntrySettings): PickEntry[] {
  // A web page's list may hold anything.
  if (Array.isArray(customPickList))
    return customPickList
      .filter(Boolean)
      .map(entry => ({...entry, label: textIn(entry.label), subLabel: textIn(entry.subLabel)}))

  const camera = cameraPick ? 'photo' : 'openCamera'
  return [
    {label: '拍照', value: camera},
    ...(needSave ? [{label: '拍照并保存', value: camera, needSave: true}] : []),
    ...(cameraPick ? [{label: '拍摄', value: 'video'}] : []),
    {label: '从相册选取', value: 'openPicker'},
    ...(!cameraPick && uploadType === 'file' ? [{label: '从文件夹中选取', value: 'openDocumentPicker'}] : []),
  ]
}
