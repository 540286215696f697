import {readdirSync} from 'node:fs'
import {join, posix, relative, sep} from 'node:path'

const folder = path => join(import.meta.dirname, '../..', path)

// What the host and every remote application hold in common. A second copy of any of these breaks them: two Reacts,
// two navigations, two sign-ins, or a native view that is registered twice.
const packages = [
  'react',
  'react-hook-form',
  'react-native',
  '@react-navigation/native',
  '@react-navigation/native-stack',
  'react-native-safe-area-context',
  'react-native-screens',
  'react-native-svg',
  'zustand',
]

// On phones, these as well: they have native views, and two copies would mix up gestures, animations and what web pages
// send. In browsers, an application brings its own.
const phonePackages = [
  'react-native-gesture-handler',
  'react-native-gesture-handler/ReanimatedDrawerLayout',
  'react-native-gesture-handler/ReanimatedSwipeable',
  'react-native-nitro-image',
  'react-native-nitro-modules',
  'react-native-pager-view',
  'react-native-pdf',
  'react-native-reanimated',
  'react-native-vision-camera',
  'react-native-webview',
  'react-native-worklets',
]

/** Where applications find rooms: each folder with an index, by its path. */
const floors = ['core', 'theme', 'phone', 'tamo', 'common', 'remote/containers', 'remote/updates']

const isRoom = path => /\/index\.tsx?$/.test(path) && !path.startsWith('common/blocks/')

const foldersWithIndex = () =>
  floors.flatMap(floor =>
    readdirSync(folder(`packages/${floor}`), {recursive: true})
      .map(path => posix.join(floor, path.split(sep).join('/')))
      .filter(isRoom)
      .map(path => `@tamo/${posix.dirname(path)}`),
  )

/** The only file that applications import from within a room, apart from types. */
const priceRules = '@tamo/common/components/OrderLine/recalculation'

/** The app's own, by the names by which applications import it. */
export const rooms = () => [...foldersWithIndex(), priceRules]

/** The same, with the packages of others that they have in common. */
export const offered = () => [...packages, ...phonePackages, ...rooms()]

const table = (names, entry) => Object.fromEntries(names.map(name => [name, entry(name)]))

const singleton = {singleton: true, requiredVersion: false}

export const phoneShared = () => table(packages, () => ({...singleton, eager: true}))

/** The browser's host only provides. It takes nothing from others, so its own scripts hold just what it uses itself. */
export const browserProvided = () => table(packages, name => ({shareKey: name, version: '1.0.0'}))

/** Has the bundler fill `src/rooms.ts`. */
const tableWith = packages => ({
  apply: compiler =>
    compiler.options.module.rules.push({
      test: folder('src/rooms.ts'),
      enforce: 'pre',
      loader: join(import.meta.dirname, 'roomScript.mjs'),
      options: {packages},
    }),
})

export const roomTable = tableWith([])
export const phoneRoomTable = tableWith(phonePackages)

const fromApp = names => table(names, () => ({...singleton, import: false}))

export const remoteShared = () => fromApp([...packages, ...rooms()])
export const phoneRemoteShared = () => fromApp(offered())

/** Fails a build that would pack something of the app's into an archive: nobody else would see what that copy holds. */
export const noCopies = {
  apply: compiler =>
    compiler.hooks.thisCompilation.tap('noCopies', compilation =>
      compilation.hooks.finishModules.tap('noCopies', modules => {
        const own = module => module?.resource?.startsWith(folder('packages/')) ?? false
        for (const module of modules) {
          const importer = compilation.moduleGraph.getIssuer(module)
          if (!own(module) || own(importer)) continue
          const by = relative(folder('.'), importer.resource)
          const message = `${by} imports ${module.rawRequest}, which the app doesn't offer to applications (README.md).`
          compilation.errors.push(new compiler.webpack.WebpackError(message))
        }
      }),
    ),
}
