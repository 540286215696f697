import {readdirSync} from 'node:fs'
import {dirname, resolve} from 'node:path'
import {fileURLToPath} from 'node:url'

const file = path => resolve(import.meta.dirname, '../../packages', path)

// What the host and every remote application hold in common. A second copy of any of these breaks them: two Reacts,
// two navigations, two sign-ins, or a native view that is registered twice.
const packages = [
  'react',
  'react-native',
  '@react-navigation/native',
  '@react-navigation/native-stack',
  'react-native-safe-area-context',
  'react-native-screens',
  'react-native-svg',
  'zustand',
]

// Stores, requests and the like, room by room.
const rooms = ['@tamo/core/', '@tamo/theme/', '@tamo/phone/']

/** A prefix finds only the rooms that the host's own scripts import, not those that only the kits do. */
const roomsOf = floor =>
  Object.fromEntries(
    readdirSync(file(floor), {recursive: true})
      .filter(path => /^[\w-]+.index\.tsx?$/.test(path))
      .map(path => [`@tamo/${floor}/${dirname(path)}`, file(`${floor}/${path}`)]),
  )

// Not in the kit's index: whoever uses one of these imports it by itself.
const single = [
  'ActionSheet',
  'Alert',
  'FeatureHintIcon',
  'Filter',
  'FilterDate',
  'FormYearMonthPicker',
  'FormYearPicker',
  'Images',
  'ModalAlert',
  'ModalAlertWide',
  'Picker',
  'SearchFilterHeader',
  'ShadowFooter',
  'signatureComponents',
  'TamoAlert',
  'TamoMapSelect',
  'TamoOpenMap',
  'TamoPreview',
  'TamoRed',
  'TamoScanCode',
  'XNewModal',
  'YearPicker',
].map(name => `common/components/${name}`)

// The kits, which remote applications import whole, and what only the kits use. The host itself never imports these, so
// it is told where they lie.
const kits = {
  ...roomsOf('core'),
  ...roomsOf('theme'),
  'react-hook-form': fileURLToPath(import.meta.resolve('react-hook-form')),
  '@tamo/common': file('common/index.ts'),
  '@tamo/common/widgets': file('common/widgets/index.ts'),
  '@tamo/common/widgets/TamoSelectStore': file('common/widgets/TamoSelectStore/index.tsx'),
  '@tamo/common/widgets/TamoTag': file('common/widgets/TamoTag/index.tsx'),
  '@tamo/tamo': file('tamo/index.ts'),
  '@tamo/tamo/category-filter': file('tamo/category-filter/index.ts'),
  ...Object.fromEntries(single.map(path => [`@tamo/${path}`, file(`${path}/index.tsx`)])),
}

const table = (names, entry) => Object.fromEntries(names.map(name => [name, entry(name)]))

const singleton = {singleton: true, requiredVersion: false}

/** A phone has everything on board. */
export const phoneShared = () => ({
  ...table([...packages, ...rooms], () => ({...singleton, eager: true})),
  ...table(Object.keys(kits), name => ({...singleton, import: kits[name], eager: true})),
})

/**
 * The browser's host only provides. It takes nothing from others, so its own scripts hold just what it uses itself;
 * whatever else is in these waits in files of its own until a remote application asks.
 */
export const browserProvided = () => ({
  ...table([...packages, ...rooms], name => ({shareKey: name, version: '1.0.0'})),
  ...Object.fromEntries(Object.entries(kits).map(([name, file]) => [file, {shareKey: name, version: '1.0.0'}])),
})

export const remoteShared = () =>
  table([...packages, ...rooms, ...Object.keys(kits)], () => ({...singleton, import: false}))
