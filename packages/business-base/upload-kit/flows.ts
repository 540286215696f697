/*
 * Takes files from the camera, the album or the phone's folders to a server through one common
 * run. Each entry function only describes its flow: how to pick, which limits hold, how to tell
 * the person and how to send. `run` picks, stops if the sign-in has changed meanwhile, locks the
 * app, then checks and sends the files side by side. It gives `undefined` when it stops before
 * that, and an empty list when no file got through.
 */
import {Loading} from '@tamo/common/components/Loading'
import {handleOpenCameraError} from '@tamo/common/components/TamoUploadImage'
import {allowsSuffix, decodeFileName, encodeFileName, suffixes, videoSuffix} from '@tamo/core/file-kinds'
import {getDocmentTypes} from '@tamo/core/file-kinds/pickerFilters'
import {openAlbum} from '@tamo/core/media/openAlbum'
import {simpleUpload} from '@tamo/core/object-storage'
import {isTold} from '@tamo/core/requests/failures'
import {signInNumber} from '@tamo/core/session'
import {
  type PickedFile,
  type PickSettings,
  uploadFiles as sendToFileService,
  type UploadConfig,
  type UploadedFile,
} from '@tamo/core/uploads'
import {DEFAULT_PATH, UPLOAD_FAILED} from '@tamo/core/uploads/postForm'
import {uploadToast} from '@tamo/core/uploads/uploadToast'
import {whichPhone} from '@tamo/phone/device'
import {pickers} from '@tamo/phone/pickers'
import {isForObjectStorage, type Limits, markedAsAsked, nameOf, refusalOf, suffixOf, typeOf} from './rules'

/** Only the camera reads the members of a page's request. */
export type UploadKitParams = UploadConfig & {
  /** A path of the file service. */
  url?: string
  uploadConfig?: PickSettings
  /** The document picker's filters, where no suffixes are named. */
  types?: string[]
}

export const DEFAULT_MAX_SIZE = 100
const REF_TYPE = 'ITEM_Image'

/** How long the app stays locked without another file that has ended. The upload itself goes on. */
const PATIENCE = 120_000

const compressed = {cropping: false, includeBase64: true, compressImageMaxWidth: 1000, compressImageQuality: 0.7}
const cameraDefaults = {...compressed, cropperChooseText: '确认', cropperCancelText: '取消', maxFiles: 9}
const photos = {multiple: true, mediaType: 'photo'} as const
const albumSettings = {...compressed, ...photos, maxFiles: 200, forceJpg: true}
const cameraSettings = {...photos, suffix: [...suffixes.photo, '.PNG', '.JPG', '.JPEG']}

type Flow = {
  pick(): Promise<PickedFile[] | undefined>
  /**
   * Without a limit, or with zero, `run` falls back to `DEFAULT_MAX_SIZE`.
   */
  limits: Omit<Limits, 'maxSize'> & {maxSize?: number}
  tell?: (text: string) => void
  send(file: PickedFile): Promise<UploadedFile | undefined>
}

/** Picks, checks and sends. A file that is refused or fails is left out; the others go on. */
async function run({pick, limits, tell, send}: Flow) {
  const signIn = signInNumber()
  const picked = await pick()
  // What one person picked is not sent in the name of the next.
  if (!picked || signIn !== signInNumber()) return undefined

  // The timer, a dropped file and the `finally` below each call this, so it may run several times
  // in one flow.
  const unlock = Loading.hold()
  let timer: ReturnType<typeof setTimeout> | undefined
  // Starts the two minutes anew whenever a sent file ends, well or badly. If one ends after 1.5
  // minutes and no other follows, the lock goes at 3.5.
  function wait() {
    clearTimeout(timer)
    timer = setTimeout(unlock, PATIENCE)
  }

  // Releases the lock before the text is shown, even while other files are on their way. The empty
  // list it returns vanishes when the results are flattened.
  function drop(text?: string) {
    unlock()
    const show = tell ?? uploadToast
    if (text) show(text)
    return []
  }

  async function upload(file: PickedFile): Promise<UploadedFile[]> {
    const refusal = refusalOf(file, {...limits, maxSize: limits.maxSize || DEFAULT_MAX_SIZE})
    if (refusal) return drop(refusal)
    let failure: unknown
    // Caught for each file, because a single rejection would make `Promise.all` reject and lose
    // the results of the others.
    const stored = await send(file).catch(error => {
      failure = error
    })
    wait()
    if (stored) return [{...stored, decodeName: decodeFileName(stored.name)}]
    // A failure the person has already been told of brings no second text. A sender that gives
    // nothing without failing counts as failed too.
    return drop(isTold(failure) ? undefined : UPLOAD_FAILED)
  }

  wait()
  try {
    // `Promise.all` keeps the order of picking whichever file ends first, and `flat` takes out the
    // dropped ones: [[a], [], [c]] becomes [a, c].
    return (await Promise.all(picked.map(upload))).flat()
  } finally {
    clearTimeout(timer)
    unlock()
  }
}

const nothingOnFailure = (pick: Promise<PickedFile[]>) =>
  pick.then(
    files => (files.length ? files : undefined),
    () => undefined,
  )

const pickDocuments = (types: string[]) => pickers.pickDocuments({multiple: true, ...(types.length > 0 && {types})})

/**
 * The page's `params` are spread last and so replace the default `refType` and `refId`.
 */
const senderOf =
  ({url, params}: UploadKitParams) =>
  (file: PickedFile) =>
    sendToFileService(
      {...file, filename: encodeFileName(nameOf(file), typeOf(file))},
      {refType: REF_TYPE, refId: Date.now(), ...params},
      url || DEFAULT_PATH,
    )

/** From the album. Gives nothing when nothing was picked. */
export function uploadImages(given: UploadKitParams = {}) {
  // `albumSettings` stand in only when no settings are given at all; they are not mixed into a
  // page's own.
  const {suffix: named, maxSize, customToast, ...options}: PickSettings = given.uploadConfig ?? albumSettings
  const suffix = named?.length ? named : suffixes.photo
  // Of several photos an iPhone gives each as it is, and its own are HEIC.
  const album = {forceJpg: allowsSuffix(suffix, '.jpg'), ...options}
  return run({
    // Phones other than an iPhone get the document picker, which sees the suffix filters but none
    // of the album options.
    pick: () => nothingOnFailure(whichPhone() === 'ios' ? openAlbum(album) : pickDocuments(getDocmentTypes(suffix))),
    limits: {suffix, maxSize, unit: 'MB'},
    tell: customToast,
    send: senderOf(given),
  })
}

function cameraSuffixes({suffix, mediaType}: PickSettings) {
  if (suffix?.length) return suffix
  if (mediaType === 'video') return videoSuffix
  return mediaType === 'any' ? [...videoSuffix, ...suffixes.photo] : suffixes.photo
}

export async function uploadImagesByCamera({url, params, uploadConfig, ...request}: UploadKitParams = {}) {
  const settings: PickSettings = {...cameraDefaults, ...(uploadConfig ?? cameraSettings)}
  const {suffix: _, maxSize, customToast, ...options} = settings
  const stored = await run({
    // A rejected pick becomes an empty list here, so the run goes on without files and the caller
    // gets `[]`, not `undefined`.
    pick: () =>
      pickers.openCamera(options).catch(error => {
        handleOpenCameraError(error)
        return []
      }),
    limits: {suffix: cameraSuffixes(settings), maxSize, unit: 'MB'},
    tell: customToast,
    async send(shot) {
      // The ending is cut off and replaced by that of the type: `IMG_1.HEIC` sent as image/jpeg
      // becomes `IMG_1.jpeg`.
      const filename = encodeFileName(nameOf(shot).replace(/\.[^.]*$/, '') + suffixOf(shot))
      const file = {...shot, filename, path: await markedAsAsked(shot.path, request)}
      if (isForObjectStorage(request)) return simpleUpload(file, request)
      // The page's params may replace `ref_type`, but `refId` is set once more when sending, so
      // the page's own doesn't survive.
      const query = {refType: REF_TYPE, refId: 0, ref_type: REF_TYPE, ...params}
      return sendToFileService(file, {...query, refId: Date.now()}, url || DEFAULT_PATH)
    },
  })
  return stored ?? []
}

/** From the phone's folders. Gives nothing when nothing was picked. */
function uploadFiles(given: UploadKitParams = {}) {
  const {suffix, maxSize, customToast} = given.uploadConfig ?? {}
  const {types = getDocmentTypes(['jpg', 'docx', 'doc', 'pdf'])} = given
  return run({
    pick: () => nothingOnFailure(pickDocuments(suffix?.length ? getDocmentTypes(suffix) : types)),
    limits: {suffix, maxSize, unit: 'M'},
    tell: customToast,
    send: senderOf(given),
  })
}

export const TamoUpload = {uploadFiles, uploadImages, uploadImagesByCamera}
