import {createHash} from 'node:crypto'
import {readdirSync, readFileSync} from 'node:fs'
import {transformWithOxc} from 'vite'
import {defineConfig} from 'vitest/config'
import drawingComponent from './scripts/build/drawings.mjs'
import {mendReanimated, reanimated} from './scripts/build/reanimated.mjs'
import {buildSettings} from './scripts/build/settings.mjs'
import {compileWorklets} from './scripts/build/worklets.mjs'

const folders = ['src', 'packages', 'remotes', 'backend', 'simulator', 'scripts']
const settings = JSON.stringify(buildSettings())

/** What a translated file holds besides its own text: where its imports were found, and the settings. */
const surroundings = createHash('sha1')
  .update(settings + readFileSync('tsconfig.json', 'utf8'))
  .update(String(folders.flatMap(folder => readdirSync(folder, {recursive: true, encoding: 'utf8'})).sort()))
  .digest('hex')

/** What the bundler does to the libraries of applications. */
async function readLibrary(given: string, id: string) {
  const [file] = id.split('?')
  if (!/\.[jt]sx?$/.test(file)) return
  const code = reanimated.test.test(file) ? mendReanimated(given, file) : given
  const compiled = (await compileWorklets(code, file)) ?? {code}
  // Some have markup in plain scripts.
  return file.endsWith('.js') && /<[A-Z]/.test(code) ? transformWithOxc(compiled.code, file, {lang: 'jsx'}) : compiled
}

export default defineConfig({
  plugins: [
    {name: 'libraries', enforce: 'pre', transform: readLibrary},
    {
      name: 'drawings',
      enforce: 'pre',
      load: id => (id.endsWith('.svg') ? drawingComponent(readFileSync(id, 'utf8')) : undefined),
    },
    {
      name: 'surroundings',
      configureVitest: vitest => vitest.experimental_defineCacheKeyGenerator(() => surroundings),
    },
  ],
  resolve: {
    alias: [
      {find: /^react-native$/, replacement: '@tamo/phone/react-native/index.web.ts'},
      // Its only build is CommonJS.
      {find: /^@react-native-assets\/slider$/, replacement: '@react-native-assets/slider/src/index.tsx'},
      {find: /^@react-native-assets\/slider\/dist/, replacement: '@react-native-assets/slider/src'},
    ],
    // Packages for React Native have a CommonJS build as well, which would ask Node.js for 'react-native'.
    mainFields: ['module', 'main'],
    tsconfigPaths: true,
    extensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.jsx', '.js', '.json'],
  },
  define: {__DEV__: 'true', __SETTINGS__: settings},
  test: {
    // Most of a test's time goes into translating what it imports: a remote screen brings the whole kit.
    experimental: {fsModuleCache: true},
    include: [`{${folders}}/**/*.test.{ts,tsx}`],
    environment: 'jsdom',
    setupFiles: 'vitest.setup.mts',
    testTimeout: 30_000,
    hookTimeout: 30_000,
    // Testing Library empties the page after each test only where it finds a global afterEach.
    globals: true,
    // The app's log is worth reading only where something went wrong.
    silent: 'passed-only',
    server: {deps: {inline: [/react-native/, /repack/, /@react-navigation/, /flash-list/]}},
  },
})
