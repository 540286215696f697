import {type Permission, permissions} from '@tamo/phone/permissions'
import {android} from '@tamo/phone/permissions/named'

const allGranted = (states: string[]) => states.every(state => state === 'granted')
const holds = async (...wanted: Permission[]) =>
  allGranted(await Promise.all(wanted.map(one => permissions.check(one))))
const obtains = async (...wanted: Permission[]) => allGranted(await permissions.request(...wanted))

/** Whether Android lets the app save a picture. `insist` asks for the media permission where the usual way fails. */
export async function mayWriteAlbum(insist: boolean) {
  const level = permissions.apiLevel()
  // From level 33 on the old permissions for storage are never granted.
  const reading = level >= 33 ? android('READ_MEDIA_IMAGES', 'READ_MEDIA_VIDEO') : android('READ_EXTERNAL_STORAGE')
  if (level >= 30 && permissions.requestAllFiles) {
    const allFiles = await permissions.requestAllFiles().catch(() => false)
    return allFiles || (insist && obtains(...reading))
  }
  if (await holds(...reading)) return true
  if (insist) return obtains(...reading)
  if (level < 33) return false
  return obtains(...reading).catch(error => {
    console.log('请求存储权限失败:', error)
    return true
  })
}
