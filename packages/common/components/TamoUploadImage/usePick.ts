/*
 * Turns a press on an entry into a pick from the camera, the album or the document folder, or into
 * a call of the caller's own. The function that `usePick` returns answers disabled entries with a
 * dialog, lets one pick run at a time and leaves the choice of the source to `act`. Picked files
 * go to the callbacks in the `owner` ref, so they reach the props of the latest draw, and nobody
 * after the unmount.
 */
import {getUrlMineType} from '@tamo/core/file-kinds'
import {savePicture} from '@tamo/core/media'
import {openAlbum} from '@tamo/core/media/openAlbum'
import {isCancelled, type PickedDocument, type PickedMedia, type PickOptions, pickers} from '@tamo/phone/pickers'
import {showToast} from '@tamo/theme/floating'
import {useEffect, useRef} from 'react'
import {confirm} from '../confirm'
import type {PickEntry} from './entries'
import {handleOpenCameraError} from './handleOpenCameraError'

export type PickProps = Pick<PickOptions, 'mediaType' | 'multiple' | 'maxFiles' | 'includeBase64'> & {
  visible?: boolean
  cameraPick?: boolean
  /** Entries of the value "photo" call `onSeriesShoot` in place of the camera. */
  series?: boolean
  onSeriesShoot?: (needSave?: boolean) => void
  /** Called for each photo or video, or once without any. */
  handleUploadImage?: (file?: PickedMedia) => void
  handleUploadFile?: (file: PickedDocument & {suffix: string; filename: string}) => void
  /** Called for an entry of the caller's own. */
  handleViewImage?: () => void
}

const fixed: PickOptions = {
  cropping: false,
  compressImageMaxWidth: 1000,
  compressImageQuality: 0.7,
  cropperChooseText: '确认',
  cropperCancelText: '取消',
}

const unavailable = '当前功能不可用'

/**
 * Yields undefined, so after a cancel or a failure `fromAlbum` still calls the owner once, without
 * a file.
 */
function albumFailed(failure: unknown) {
  if (!isCancelled(failure)) console.log('the album did not open', failure)
}

/**
 * Yields undefined too, but `fromFolder` then loops over an empty list and calls nobody.
 */
function folderFailed(failure: unknown) {
  if (isCancelled(failure)) return
  console.log('no document was picked', failure)
  showToast('文件选择失败')
}

/** What a press on an entry does. */
export function usePick(props: PickProps) {
  const {visible, mediaType = 'photo', multiple = false, includeBase64 = true, maxFiles, cameraPick} = props
  const settings = {...fixed, multiple, includeBase64}
  // A ref and not a state, so that a second press sees the flag even before the next draw.
  const picking = useRef(false)
  // Empty once the owner is gone: a late file must not go up, perhaps in another person's name.
  const owner = useRef<PickProps>(props)
  // Without a dependency list this runs after each draw: the cleanup empties the ref and the
  // effect fills it again at once. Only on unmount does it stay empty.
  useEffect(() => {
    owner.current = props
    return () => {
      owner.current = {}
    }
  })
  // Hiding the sheet frees the lock, so a picker that never settles can't block the next showing.
  useEffect(() => {
    if (!visible) picking.current = false
  }, [visible])

  async function shoot(kind: PickOptions['mediaType'], needSave?: boolean) {
    const [shot] = (await pickers.openCamera({...settings, mediaType: kind}).catch(handleOpenCameraError)) ?? []
    // It tells the person itself when it fails.
    if (shot && needSave) savePicture(shot.path, {insist: true}).catch(() => {})
    owner.current.handleUploadImage?.(shot)
  }

  async function fromAlbum() {
    const options = {...settings, maxFiles, mediaType: cameraPick ? 'any' : mediaType} as const
    // An empty list counts like a failure and gives one call without a file; three files give
    // three calls. The callback is read once before the loop, so they all go to the same one.
    const files = await openAlbum(options).catch(albumFailed)
    const {handleUploadImage} = owner.current
    for (const file of files?.length ? files : [undefined]) handleUploadImage?.(file)
  }

  async function fromFolder() {
    for (const file of (await pickers.pickDocuments({}).catch(folderFailed)) ?? [])
      owner.current.handleUploadFile?.({
        ...file,
        suffix: getUrlMineType(file.name).slice(1),
        filename: file.name,
      })
  }

  function act({value, needSave}: PickEntry) {
    switch (value) {
      case 'photo':
        return props.series ? props.onSeriesShoot?.(needSave) : shoot('photo', needSave)
      case 'video':
        return shoot('video')
      case 'openCamera':
        return shoot(mediaType, needSave)
      case 'openPicker':
        return fromAlbum()
      case 'openDocumentPicker':
        return fromFolder()
      default:
        props.handleViewImage?.()
    }
  }

  return async (entry: PickEntry) => {
    if (entry.disabled) {
      if (await confirm({title: '提示', text: unavailable})) showToast(unavailable)
      return
    }
    if (picking.current) return
    picking.current = true
    try {
      // Without the `await`, `finally` would free the lock while the picker is still open.
      await act(entry)
    } finally {
      picking.current = false
    }
  }
}
