import {existsSync, readdirSync, readFileSync} from 'node:fs'
import {createRequire} from 'node:module'
import {join} from 'node:path'
import {importsIn} from '../floors/imports'

/** Native parts in the apps whose records name none, apart from libraries that the app shares. */
export const librariesOfOlderApps = [
  '@react-native-camera-roll/camera-roll',
  '@react-native-clipboard/clipboard',
  '@react-native-community/netinfo',
  '@react-native-documents/picker',
  'react-native-ble-plx',
  'react-native-blob-util',
  'react-native-bluetooth-classic',
  'react-native-compressor',
  'react-native-device-info',
  'react-native-get-random-values',
  'react-native-image-crop-picker',
  'react-native-image-marker',
  'react-native-keychain',
  'react-native-mmkv',
  'react-native-orientation-locker',
  'react-native-permissions',
  'react-native-vision-camera-barcode-scanner',
]

type Package = Partial<Record<'dependencies' | 'devDependencies' | 'peerDependencies', object>>

const readPackage = (folder: string): Package => JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'))

function folderOf(library: string, importer: string) {
  const places = createRequire(join(importer, 'package.json')).resolve.paths(library) ?? []
  return places.map(place => join(place, library)).find(folder => existsSync(join(folder, 'package.json')))
}

const filesIn = (folder: string) => readdirSync(folder, {recursive: true, encoding: 'utf8'})

/** Some packages without any native script have a podspec all the same. */
function hasNativePart(folder: string) {
  const names = readdirSync(folder)
  const isPod = names.some(name => name.endsWith('.podspec'))
  return names.includes('android') || (isPod && filesIn(folder).some(file => /\.(mm?|swift|cpp)$/.test(file)))
}

/** The libraries whose native part is in the app. React Native links those that the project itself names, and no others. */
export function linkedLibraries(root: string) {
  const {dependencies, devDependencies} = readPackage(root)
  return Object.keys({...dependencies, ...devDependencies}).filter(name => {
    const folder = folderOf(name, root)
    return folder && hasNativePart(folder)
  })
}

/** What a library needs of the app, itself included: libraries that the app shares, and native parts. */
function needsOf(library: string, importer: string, shared: string[], known = new Set<string>()): string[] {
  if (shared.includes(library)) return [library]
  const folder = folderOf(library, importer)
  if (!folder || known.has(folder)) return []
  known.add(folder)
  const {dependencies, peerDependencies} = readPackage(folder)
  const further = Object.keys({...dependencies, ...peerDependencies})
  return [...(hasNativePart(folder) ? [library] : []), ...further.flatMap(name => needsOf(name, folder, shared, known))]
}

/** Where files import a library that needs something which an app lacks. */
export function lackingLibraries(root: string, files: string[], shared: string[], lacks: (library: string) => boolean) {
  const places = files
    .filter(file => /\.[jt]sx?$/.test(file))
    .flatMap(file => {
      const code = readFileSync(join(root, file), 'utf8')
      const imports = importsIn(file, code).filter(({typesOnly}) => !typesOnly)
      return imports.flatMap(({from}) => {
        const [library] = /^(@[^/]+\/)?[^./][^/]*/.exec(from) ?? []
        const missing = library ? needsOf(library, root, shared).filter(lacks) : []
        const line = code.slice(0, code.indexOf(from)).split('\n').length
        return missing.map(need => `${file}:${line} uses ${library}${need === library ? '' : `, which needs ${need}`}`)
      })
    })
  return [...new Set(places)]
}
