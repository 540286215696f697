import {readFileSync} from 'node:fs'
import {resolve} from 'node:path'
import * as Repack from '@callstack/repack'
import rspack from '@rspack/core'
import {exposedBy} from './containers.mjs'
import {drawings} from './drawings.mjs'
import {pictures} from './pictures.mjs'
import {rawText} from './rawText.mjs'
import {reanimated} from './reanimated.mjs'
import {renderer} from './renderer.mjs'
import {screenTable} from './screenTable.mjs'
import {scriptList} from './scriptList.mjs'
import {browserProvided, noCopies, remoteShared, roomTable} from './shared.mjs'
import {shortPaths} from './shortPaths.mjs'
import {signingKeyPath} from './signing.mjs'
import {noStyleSheets} from './styleSheets.mjs'
import {worklets} from './worklets.mjs'

export const root = resolve(import.meta.dirname, '../..')
const inRoot = path => resolve(root, path)

/** A file of re-exports does nothing by itself, so whoever takes one name from it need not read the others. */
function onlyPassesOn(file) {
  if (!/[\\/](packages|src)[\\/].*[\\/]index(\.web)?\.ts$/.test(file)) return false
  const code = readFileSync(file, 'utf8').replaceAll(/\/\/.*|\/\*[\s\S]*?\*\//g, '')
  return !code.replaceAll(/export (type )?(\*( as \w+)?|\{[^}]*\}) from '[^']+'/g, '').trim()
}

/** Some pictures are there for sharp screens only. */
const scaledPictures = Object.fromEntries(
  Object.entries(Repack.getResolveOptions().extensionAlias).map(([plain, scaled]) => [plain, [plain, ...scaled]]),
)

const base = ({production}) => ({
  mode: production ? 'production' : 'development',
  target: ['web', 'es2022'],
  devtool: production ? false : 'eval-cheap-module-source-map',
  context: root,
  resolve: {
    extensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.jsx', '.js', '.json'],
    extensionAlias: scaledPictures,
    alias: {'react-native$': inRoot('packages/phone/react-native/index.web.ts')},
  },
  module: {
    rules: [
      shortPaths,
      {
        test: /\.[cm]?[jt]sx?$/,
        resourceQuery: {not: rawText.resourceQuery},
        type: 'javascript/auto',
        resolve: {fullySpecified: false},
        use: {
          loader: 'builtin:swc-loader',
          options: {
            // Some libraries have markup in CommonJS.
            isModule: 'unknown',
            jsc: {
              target: 'es2022',
              parser: {syntax: 'typescript', tsx: true},
              transform: {react: {runtime: 'automatic'}},
            },
          },
        },
      },
      rawText,
      renderer,
      {test: onlyPassesOn, sideEffects: false},
      {test: Repack.getAssetExtensionsRegExp(), type: 'asset/resource'},
      drawings,
      {test: /\.css$/, type: 'css/auto'},
    ],
  },
  performance: false,
  infrastructureLogging: {level: 'error'},
})

const define = {
  production: flag =>
    new rspack.DefinePlugin({
      __DEV__: String(!flag),
      // Phones have it, with nothing of the machine's.
      'process.env': '({})',
      // The page brings its settings along, so one build serves any address of the services.
      __SETTINGS__: 'globalThis.__SETTINGS__',
      // The bundler would write down where the file lay on this machine.
      'import.meta.url': 'self.location.href',
    }),
}

/**
 * The phone that the page plays has a back button, and no address: the navigation's browser version listens to the
 * keyboard, and the container of an application's own would write its screens into the address.
 */
const phoneNavigation = new rspack.NormalModuleReplacementPlugin(
  /\/(addCancelListener|useBackButton|useLinking)$/,
  module => {
    module.request += '.native'
  },
)

const listMeasures = new rspack.NormalModuleReplacementPlugin(/\/utils\/measureLayout$/, module => {
  if (module.context.includes('flash-list')) module.request = inRoot('packages/phone/react-native/listMeasures.web.ts')
})

/** What the PDF viewer fetches when a document needs it: character maps, fonts and picture decoders. */
const pdfData = new rspack.CopyRspackPlugin({
  patterns: ['cmaps', 'standard_fonts', 'wasm'].map(folder => ({
    from: `node_modules/pdfjs-dist/${folder}`,
    to: `pdf/${folder}`,
    info: {minimized: true},
  })),
})

const inline = rule => (rule.type === 'asset/resource' ? {...rule, type: 'asset/inline'} : rule)

/** A page that provides nothing stands alone: no remote application can join it. */
export const hostConfig = ({
  production = true,
  entry = /** @type {string | string[]} */ ('./src/browser.ts'),
  output = 'out/web',
  provides = /** @type {object | null} */ (browserProvided()),
} = {}) => ({
  ...base({production}),
  name: 'host',
  entry,
  output: {
    path: inRoot(output),
    publicPath: 'auto',
    clean: true,
    filename: '[name].js',
    chunkFilename: '[name].[contenthash:8].js',
    // A script that failed goes on failing, instead of passing for one without exports.
    strictModuleErrorHandling: true,
  },
  plugins: [
    define.production(production),
    phoneNavigation,
    listMeasures,
    pdfData,
    roomTable,
    new rspack.HtmlRspackPlugin({template: './src/index.html', scriptLoading: 'blocking', inject: 'body'}),
    provides && new rspack.sharing.ProvideSharedPlugin({provides}),
  ],
})

/** One remote application, in the form in which its archive is published. */
export const remoteConfig = (container, {version, output, rootComponent = '', production = true}) => {
  const config = base({production})
  return {
    ...config,
    name: container,
    entry: {[container]: './remotes/entry.web.ts'},
    module: {
      // An archive holds scripts only.
      rules: [...config.module.rules.map(inline), pictures, noStyleSheets, reanimated, worklets],
      // Libraries pass on types that their scripts no longer have.
      parser: {javascript: {reexportExportsPresence: 'warn'}},
    },
    output: {
      path: output,
      publicPath: '',
      uniqueName: container,
      chunkFilename: '[id].chunk.bundle',
      // A script that fails tells the same reason at each try.
      strictModuleErrorHandling: true,
    },
    optimization: {
      chunkIds: 'deterministic',
      minimizer: [new rspack.SwcJsMinimizerRspackPlugin({test: /\.bundle$/})],
    },
    plugins: [
      define.production(production),
      new rspack.DefinePlugin({__CONTAINER__: JSON.stringify(container), __VERSION__: JSON.stringify(version)}),
      new rspack.container.ModuleFederationPluginV1({
        name: container,
        filename: `${container}.container.bundle`,
        exposes: {...exposedBy(container), ...(rootComponent && {'./App': rootComponent})},
        shared: remoteShared(),
      }),
      noCopies,
      roomTable,
      screenTable(container),
      scriptList(container),
      new Repack.plugins.CodeSigningPlugin({privateKeyPath: signingKeyPath()}),
    ],
  }
}

export const simulatorConfig = ({production = true, output = 'out/simulator'} = {}) => ({
  ...base({production}),
  name: 'simulator',
  entry: './simulator/index.ts',
  output: {path: inRoot(output), publicPath: 'auto', clean: true, filename: '[name].js'},
  plugins: [new rspack.HtmlRspackPlugin({template: './simulator/index.html'})],
})

/** The app's built-in menus as a module for Node.js, which can't read the app itself. */
export const menusConfig = output => {
  const config = base({production: true})
  return {
    ...config,
    name: 'menus',
    target: 'node',
    entry: './scripts/build/menuTables.ts',
    resolve: {...config.resolve, alias: {'@tamo/core/settings$': inRoot('scripts/build/menuSettings.ts')}},
    output: {path: output, filename: 'menus.cjs', library: {type: 'commonjs2'}},
  }
}

/** Builds all of the configurations, or fails with what the bundler said. */
export function run(configs) {
  return new Promise((done, failed) => {
    const compiler = rspack(configs)
    compiler.run((error, stats) => {
      if (error) return failed(error)
      if (stats.hasErrors()) return failed(new Error(stats.toString({preset: 'errors-only', colors: true})))
      compiler.close(() => done(stats))
    })
  })
}

/** Builds, and builds again on every change. Completes after the first build. */
export function watch(configs, onBuild) {
  return new Promise((done, failed) => {
    rspack(configs).watch({}, (error, stats) => {
      if (error) return failed(error)
      onBuild(stats)
      done()
    })
  })
}
