/*
 * Shows a sheet with three sources and passes the choice on to the upload flows. The parent drives
 * it through the ref: `configUpload` either stores the request and opens the sheet or, for
 * documents alone, goes straight to the file picker. A choice on the sheet runs the matching flow
 * with the stored request, and `onUpload` gets the files that arrived.
 */
import {ActionSheet} from '@tamo/common/components/ActionSheet'
import {isImage, isVideo} from '@tamo/core/file-kinds'
import type {UploadConfig, UploadedFile} from '@tamo/core/uploads'
import {whichPhone} from '@tamo/phone/device'
import {useInView} from '@tamo/theme/floating'
import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react'
import {StyleSheet} from 'react-native'
import {TamoUpload} from './flows'

export type TamoUploadFilesHandle = {open(): void; close(): void; configUpload(config: UploadConfig): void}

type TamoUploadFilesProps = {
  uploadConfig?: UploadConfig
  /** Never called without files. */
  onUpload?: (files: UploadedFile[]) => void
  uploadType?: string
  ref?: Ref<TamoUploadFilesHandle>
}

// An iPhone opens no picker while a sheet is still leaving.
const SHEET_GONE = 1000

const entries = [
  {label: '拍照', value: 'openCamera'},
  {label: '从相册选取', value: 'openPicker'},
  {label: '从文件夹选取', value: 'openFile'},
]

/**
 * Splits the request: the named members steer the flow, and whatever is left over, such as `bill:
 * 3`, travels as the params of the upload.
 */
function uploadFrom(source: unknown, {uploadUrl: url, mediaType, suffix, config, ...params}: UploadConfig) {
  // The empty `types` keeps the flow's default document filters out, so without suffixes the
  // picker gets no filter.
  if (source === 'openFile') return TamoUpload.uploadFiles({url, params, types: [], uploadConfig: {suffix}})
  // An absent media type or suffix is left out as a key, so it can't overwrite the one in
  // `config`.
  const uploadConfig = {...config, ...(mediaType && {mediaType}), ...(suffix && {suffix})}
  return TamoUpload[source === 'openCamera' ? 'uploadImagesByCamera' : 'uploadImages']({url, params, uploadConfig})
}

const isMedia = (suffix: string) => isImage(suffix.toLowerCase()) || isVideo(suffix)

/** Lets the person choose between camera, album and folders, and uploads what they pick there. */
export function TamoUploadFiles({uploadConfig = {}, onUpload, ref}: TamoUploadFilesProps) {
  const [shown, setShown] = useState(false)
  const [current, setCurrent] = useState(uploadConfig)
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined)
  const stopWaiting = () => clearTimeout(waiting.current)
  const inView = useInView()
  // The cleanup runs when `inView` changes and on unmount, which cancels a picker still waiting to
  // open.
  useEffect(() => stopWaiting, [inView])

  async function upload(source: unknown, config: UploadConfig) {
    const files = await uploadFrom(source, config).catch(error => console.error('the mixed upload failed', error))
    if (files?.length) onUpload?.(files)
  }

  useImperativeHandle(ref, () => ({
    open: () => setShown(true),
    close: () => setShown(false),
    configUpload(config) {
      stopWaiting()
      const suffix = config.suffix ?? current.suffix
      // `['pdf']` skips the sheet and `['pdf', 'png']` shows it. An empty list counts as documents
      // only, since `some` finds nothing in it; no list at all shows the sheet.
      const documentsOnly = suffix !== undefined && !suffix.some(isMedia)
      setShown(!documentsOnly)
      if (documentsOnly) upload('openFile', {...config, suffix})
      else setCurrent(config)
    },
  }))

  function choose(source: unknown) {
    stopWaiting()
    if (whichPhone() === 'ios') waiting.current = setTimeout(() => upload(source, current), SHEET_GONE)
    else upload(source, current)
  }

  if (!shown) return null
  return (
    <ActionSheet
      type="portal"
      open
      hiddenHeader
      showCancel
      showSafeBottom
      lists={entries}
      containerStyle={styles.box}
      onChange={({value}) => choose(value)}
      onClose={() => setShown(false)}
    />
  )
}

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: 0,
    paddingVertical: 0,
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: '#F2F3F5',
  },
})
