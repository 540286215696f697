import {dayjs} from '@tamo/core/dates'
import {authModel} from '@tamo/core/session'
import {fileSystem} from '@tamo/phone/file-system'
import {pathOf} from '@tamo/phone/file-system/address'
import {drawWatermark, type PhotoSize, type Watermark} from '@tamo/phone/watermark'
import {newName} from './newName'

const left = 91
const fontSize = 39

export const genUserTimeStr = () => `${authModel.state.userInfos.name ?? ''}｜${dayjs().format('YYYY-MM-DD HH:mm:ss')}`

/** In font sizes, and rather too wide: the phones can't measure a text before they draw it. */
const widthOf = (line: string) => [...line].reduce((sum, sign) => sum + (sign > '\xff' ? 1 : 0.6), 0)

function markOf(text: string, {width, height}: PhotoSize): Watermark {
  const lines = text.split('\n')
  const top = Math.round(height * 0.8)
  // Shrinks only where a small photo or a long name would cut it off.
  const wide = left + fontSize * (Math.max(...lines.map(widthOf)) + 0.5)
  const high = fontSize * 1.4 * lines.length
  const scale = Math.min(1, width / wide, (height - top) / high)
  return {
    text,
    left: Math.floor(left * scale),
    top,
    fontSize: fontSize * scale,
    color: '#FFF',
    // White alone is lost on a wall or a sheet of paper.
    shadow: {color: '#000', radius: 2, dx: 2 * scale, dy: 2 * scale},
    quality: 88,
  }
}

async function copyOf(address: string) {
  const path = `${fileSystem.directory('cache')}/${newName(/\.([^./]+)$/.exec(address)?.[1] ?? 'jpg')}`
  try {
    await fileSystem.copy(address, path)
    return `file://${path}`
  } catch (error) {
    console.log('复制 content URI 内容失败:', error)
    console.log('无法转换 content URI，尝试直接使用:', address)
    return undefined
  }
}

/** The address of a copy of the photo with store, person and time on it; of the photo itself when that fails. */
export async function addWatermark(
  address: string,
  {store_name = '', userTimeStr}: {store_name?: string; userTimeStr?: string},
  asData = false,
) {
  const photo = address.startsWith('content://') ? await copyOf(address) : address
  if (!photo) return address
  try {
    const text = `${store_name}\n${userTimeStr || genUserTimeStr()}`
    const path = await drawWatermark(photo, size => markOf(text, size))
    return asData ? `data:image/jpg;base64,${await fileSystem.readBase64(path)}` : `file://${path}`
  } catch (error) {
    console.warn('the watermark could not be drawn', error)
    return address
  } finally {
    if (photo !== address) fileSystem.remove(pathOf(photo)).catch(() => {})
  }
}
