import {fileSystem} from '@tamo/phone/file-system'
import type {DownloadNotice} from '@tamo/phone/file-system/types'
import {permissions} from '@tamo/phone/permissions'

/** Paths that were given out: the file of a running download is not there yet. */
const promised = new Set<string>()

async function claimPath(directory: string, name: string) {
  for (let number = 0; ; number++) {
    const path = `${directory}/${number ? name.replace(/(\.[^.]*)?$/, ` (${number})$1`) : name}`
    if ((await fileSystem.exists(path)) || promised.has(path)) continue
    promised.add(path)
    return path
  }
}

/** Up to level 28 Android's download manager ends the app where storage isn't allowed. An iPhone has no level. */
async function mayStoreManaged() {
  const level = permissions.apiLevel()
  return !level || level > 28 || (await permissions.check('android.permission.WRITE_EXTERNAL_STORAGE')) === 'granted'
}

/** Gives the path of the stored file. A name that is taken gets a number; a failed download leaves no file. */
export async function download(address: string, directory: string, name: string, notice?: DownloadNotice) {
  // Android's download manager ends the app over any other, such as a page's "blob:".
  if (!/^https?:\/\//i.test(address)) throw new Error('Unsupported URL')
  if (notice && !(await mayStoreManaged())) throw new Error('No permission for the storage')
  const target = await claimPath(directory, name)
  try {
    const {status, path} = await fileSystem.fetchInto(address, target, notice)
    if (!(status >= 200 && status < 300)) throw new Error(`HTTP ${status}`)
    return path
  } catch (error) {
    await fileSystem.remove(target).catch(() => {})
    promised.delete(target)
    throw error
  }
}
