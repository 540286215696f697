import {pathOf} from './address'
import {disk} from './disk.web'

const held = new Map<string, Blob>()
const urls = new Map<Blob, string>()

/** Each file has a folder of its own. Whoever shows the file may have escaped its name. */
const folderOf = (address: string) => pathOf(address).split('/', 3).join('/')

/** Gives a file of the browser an address like a phone's, ending in its name. Its bytes stay where they are. */
export function holdFile(content: Blob, name: string) {
  const path = `/picked/${crypto.randomUUID()}/${name}`
  held.set(folderOf(path), content)
  return `file://${path}`
}

/** A picked or stored file, with or without "file://". */
export async function fileAt(address: string) {
  const content = held.get(folderOf(address)) ?? (await disk.read(pathOf(address)))
  if (!content) throw new Error('No such file')
  return content
}

/** For what the browser opens itself, such as pictures: it knows no phone's files. Other addresses stay as they are. */
export function browserUrl(address: string) {
  const content = held.get(folderOf(address))
  if (!content) return address
  const url = urls.get(content) ?? URL.createObjectURL(content)
  urls.set(content, url)
  return url
}
