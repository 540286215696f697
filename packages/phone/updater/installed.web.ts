import {publicKey} from '../containers/publicKey'
import {checkedScript} from '../containers/signature'
import {documents, documentsDirectory} from '../files/index.web'
import {offerKnob, phoneRecord} from '../simulator/index.web'
import type {Scripts} from './archive'

type Installed = {version: string; folder: string; names?: string[]}

const record = phoneRecord<Record<string, Installed>>('remoteApps', {})
offerKnob('installedApps', record.get)

/** Folders that running applications take their scripts from until the restart. */
const held = new Map<string, string>()

const bundles = `${documentsDirectory}/rn-bundles/`
const address = new RegExp(`^${bundles}([^/]+)/generated/[^/]+/([^/]+)$`)

async function isIntact({folder, names}: Installed) {
  const check = async (name: string) => {
    const script = await documents.read(folder + name)
    if (!script) throw new Error(`${name} is missing`)
    await checkedScript(script, publicKey)
  }
  try {
    return Boolean(names && (await Promise.all(names.map(check))))
  } catch (error) {
    console.warn(`the scripts in ${folder} are damaged`, error)
    return false
  }
}

export const installed = {
  /** The browser may throw files away at any time, so the record alone proves nothing. */
  async version(app: string) {
    const entry = record.get()[app]
    return entry && (await isIntact(entry)) ? entry.version : ''
  },
  async switchTo(app: string, version: string, scripts: Scripts) {
    await tidy()
    const folder = `${bundles}${app}/${encodeURIComponent(version)}-${Date.now()}/`
    try {
      for (const [name, script] of scripts) await documents.write(folder + name, script)
      record.set({...record.get(), [app]: {version, folder, names: [...scripts.keys()]}})
    } catch (cause) {
      await documents.remove(path => path.startsWith(folder)).catch(() => {})
      const full = (cause as Error).name === 'QuotaExceededError'
      throw new Error(full ? '手机存储空间不足，请清理后重试' : '更新包无法保存到手机', {cause})
    }
  },
  hold(app: string) {
    const folder = record.get()[app]?.folder
    if (folder && !held.has(app)) held.set(app, folder)
  },
  /** Reads a script under the path where everybody looks for it, whatever folder its version lies in. */
  async read(path: string) {
    const [, app, file] = address.exec(path) ?? []
    const folder = held.get(app) ?? record.get()[app]?.folder
    const script = folder && (await documents.read(folder + file))
    if (!script) throw new Error(`not installed: ${path}`)
    return script
  },
}

const atStart = new Set(Object.values(record.get()).map(({folder}) => folder))
let tidying: Promise<void> | undefined

/** Removes versions that were replaced before the start; later ones may still be running. */
function tidy() {
  tidying ??= documents
    .remove(path => path.startsWith(bundles) && !atStart.has(path.slice(0, path.lastIndexOf('/') + 1)))
    .catch(error => console.warn('replaced versions could not be removed', error))
  return tidying
}
