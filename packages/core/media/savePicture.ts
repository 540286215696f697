import {getUrlMineType, isOfKind} from '@tamo/core/file-kinds'
import {saveToAlbum} from '@tamo/phone/album'
import {whichPhone} from '@tamo/phone/device'
import {fileSystem} from '@tamo/phone/file-system'
import {showSystemToast} from '@tamo/phone/system-toast'
import {systemWindows} from '@tamo/phone/system-windows'
import {showToast} from '@tamo/theme/floating'
import {mayWriteAlbum} from './albumPermission'
import {download} from './download'
import {newName} from './newName'

const showPhoneToast = (text: string) => (whichPhone() === 'android' ? showSystemToast(text) : showToast(text))

async function written(uri: string) {
  const path = `${fileSystem.directory('cache')}/${newName(uri.split(/[/;]/, 2)[1])}`
  try {
    await fileSystem.writeBase64(path, uri.split(',', 2)[1])
    return path
  } catch (error) {
    console.log('写入图片失败:', error)
    throw error
  }
}

async function downloaded(address: string) {
  if (/(^|\/)\.{0,2}$/.test(address)) throw new Error('The address names no file')
  // The album goes by the suffix, which a query would spoil.
  const [name] = address.split(/[?#]/)
  const suffix = isOfKind('image', name) ? getUrlMineType(name).slice(1) : 'jpg'
  const path = await download(address, fileSystem.directory('documents'), newName(suffix))
  return whichPhone() === 'android' ? `file://${path}` : path
}

function failed(error: unknown): never {
  showPhoneToast('图片保存失败')
  throw error
}

function fileOf(image: string, callerTells: boolean) {
  if (/^data:image\/.+?;base64,/.test(image)) return written(image)
  if (/^(file:\/)?\//.test(image)) return image
  return callerTells ? downloaded(image) : downloaded(image).catch(failed)
}

/**
 * Puts a "data:" URI, a local file or a remote picture into the album and tells the person; rejects when it didn't.
 * `insist` is for the person's own shots: Android is then asked for the media permission, too.
 * With `callerTells` a failed download is left to the caller's own words.
 */
export async function savePicture(image: string, {insist = false, callerTells = false} = {}) {
  const ask = () => mayWriteAlbum(insist).catch(() => false)
  // Part of the shot: whoever answers comes back to the form that it is for.
  if (whichPhone() === 'android' && !(await (insist ? systemWindows.open(ask, 'gone') : ask()))) {
    showSystemToast('暂无权限,请开启系统权限!')
    throw new Error('No permission for the album')
  }
  await saveToAlbum(await fileOf(image, callerTells)).catch(failed)
  showPhoneToast('图片已经成功保存到相册')
}
