import {parseTar} from 'nanotar'
import {isSegment} from '../files/segment'

export type Scripts = Map<string, Uint8Array<ArrayBuffer>>

function membersOf(archive: ArrayBuffer) {
  const end = new Uint8Array(archive).subarray(-1024)
  if (end.length < 1024 || end.some(Boolean)) throw new Error('更新包不完整')
  try {
    return parseTar(archive).filter(({type}) => type !== 'directory')
  } catch (cause) {
    throw new Error('更新包已损坏，无法解压', {cause})
  }
}

/** "remote-app-erp" begins with "RemoteAppErp.container.bundle". */
const entryOf = (app: string) => `${app.replace(/(?:^|-)(.)/g, (_, letter) => letter.toUpperCase())}.container.bundle`

/** What the build has written into the first line of an entry script: the names of all scripts, its own first. */
export function listedScripts(entry?: Uint8Array): string[] | undefined {
  const [, list] = /^\/\/ scripts: (\[.*\])\n/.exec(new TextDecoder().decode(entry)) ?? []
  return list ? JSON.parse(list) : undefined
}

/** The scripts in a tar archive by name. Fails unless they are the application's, and all of them. */
export function unpack(archive: ArrayBuffer, app: string) {
  const scripts: Scripts = new Map()
  for (const {name, type, data} of membersOf(archive)) {
    if (type !== 'file' || !isSegment(name)) throw new Error(`更新包含有不允许的文件：${name}`)
    if (data?.length) scripts.set(name, data as Uint8Array<ArrayBuffer>)
  }
  const entry = entryOf(app)
  const needed = listedScripts(scripts.get(entry)) ?? [entry]
  if (needed[0] !== entry) throw new Error('更新包属于其他应用')
  const missing = needed.find(name => !scripts.has(name))
  if (missing) throw new Error(`更新包不完整，缺少 ${missing}`)
  return scripts
}
