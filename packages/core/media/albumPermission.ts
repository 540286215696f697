import {type Permission, permissions} from '@tamo/phone/permissions'

const read = 'android.permission.READ_EXTERNAL_STORAGE'
const write = 'android.permission.WRITE_EXTERNAL_STORAGE'
const media: Permission[] = ['android.permission.READ_MEDIA_IMAGES', 'android.permission.READ_MEDIA_VIDEO']

const allGranted = (states: string[]) => states.every(state => state === 'granted')
const holds = async (...wanted: Permission[]) =>
  allGranted(await Promise.all(wanted.map(one => permissions.check(one))))
const obtains = async (...wanted: Permission[]) => allGranted(await permissions.request(...wanted))

/** Whether Android lets the app save a picture. `insist` asks for the media permission where the usual way fails. */
export async function mayWriteAlbum(insist: boolean) {
  const level = permissions.apiLevel()
  const reading: Permission[] = level >= 33 ? media : [read]
  if (level >= 30 && permissions.requestAllFiles) {
    const allFiles = await permissions.requestAllFiles().catch(() => false)
    return allFiles || (insist && obtains(...reading))
  }
  if (insist) return (await holds(...reading)) || obtains(...reading)
  if (level < 33) return holds(read)
  if (await holds(write)) return true
  return obtains(write).catch(error => {
    console.log('请求存储权限失败:', error)
    return true
  })
}
