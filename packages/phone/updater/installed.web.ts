import {documents, documentsDirectory} from '../files/index.web'
import {offerKnob, phoneRecord} from '../simulator/index.web'

type Installed = {version: string; folder: string}

const record = phoneRecord<Record<string, Installed>>('remoteApps', {})
offerKnob('installedApps', record.get)

/** Folders that running applications take their scripts from until the restart. */
const held = new Map<string, string>()

export const bundles = `${documentsDirectory}/rn-bundles/`
const address = new RegExp(`^${bundles}([^/]+)/generated/[^/]+/([^/]+)$`)

export const installed = {
  version: (app: string) => record.get()[app]?.version ?? '',
  switchTo: (app: string, version: string, folder: string) => record.set({...record.get(), [app]: {version, folder}}),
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
export function tidy() {
  tidying ??= documents
    .remove(path => path.startsWith(bundles) && !atStart.has(path.slice(0, path.lastIndexOf('/') + 1)))
    .catch(error => console.warn('replaced versions could not be removed', error))
  return tidying
}
