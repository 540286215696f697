import {pathOf} from './address'
import {disk} from './disk.web'

const held = new Map<string, Blob>()

/** Gives a file of the browser an address like a phone's, ending in its name. Its bytes stay where they are. */
export function holdFile(content: Blob, name: string) {
  const path = `/picked/${crypto.randomUUID()}/${name}`
  held.set(path, content)
  return `file://${path}`
}

/** A picked or stored file, with or without "file://". */
export async function fileAt(address: string) {
  const content = held.get(pathOf(address)) ?? (await disk.read(pathOf(address)))
  if (!content) throw new Error('No such file')
  return content
}
