// Script bundles for phones: the host, or with CONTAINER=RemoteAppErp one remote application.
import {resolve} from 'node:path'
import * as Repack from '@callstack/repack'
import {ReanimatedPlugin} from '@callstack/repack-plugin-reanimated'
import rspack from '@rspack/core'
import {exposedBy} from './scripts/build/containers.mjs'
import {drawings} from './scripts/build/drawings.mjs'
import {rawText} from './scripts/build/rawText.mjs'
import {renderer} from './scripts/build/renderer.mjs'
import {screenTable} from './scripts/build/screenTable.mjs'
import {scriptList} from './scripts/build/scriptList.mjs'
import {buildSettings} from './scripts/build/settings.mjs'
import {noCopies, phoneRemoteShared, phoneRoomTable, phoneShared} from './scripts/build/shared.mjs'
import {shortPaths} from './scripts/build/shortPaths.mjs'
import {signingKeyPath} from './scripts/build/signing.mjs'
import {noStyleSheets} from './scripts/build/styleSheets.mjs'

const container = process.env.CONTAINER

// Re.Pack only logs what nobody catches, a failed build too, and Xcode would go on with the script of before.
process.on('uncaughtExceptionMonitor', () => {
  process.exitCode = 1
})

/**
 * Re.Pack guards each script, so that its errors close the app. Those of an application go to the page that asked for it.
 * The host's guard copies even the read-only properties of a function, which would end a strict script.
 */
const guardHostOnly = {
  apply: compiler =>
    compiler.hooks.thisCompilation.tap('guardHostOnly', compilation =>
      compilation.hooks.runtimeModule.tap('guardHostOnly', ({name, source}) => {
        if (name !== 'repack/guarded require') return
        source.source = Buffer.from(container ? '' : String(source.source).replace('getOwnPropertyNames', 'keys'))
      }),
    ),
}

/** Re.Pack's dev server asks for the list of files in a way that this bundler has given up, and would serve none. */
const listFiles = {
  apply: compiler =>
    compiler.hooks.compilation.tap('listFiles', ({hooks}) =>
      hooks.statsPreset.for('normal').tap('listFiles', options => {
        options.assets = true
      }),
    ),
}

export default Repack.defineRspackConfig(({mode, platform}) => ({
  mode,
  context: import.meta.dirname,
  entry: container ? './remotes/entry.ts' : './src/index.ts',
  // Applications bring packages of today, some of which have nothing but "exports".
  resolve: Repack.getResolveOptions({enablePackageExports: Boolean(container)}),
  output: container
    ? {path: resolve('out/remotes', platform, container), uniqueName: container, strictModuleErrorHandling: true}
    : {path: resolve('out/phone', platform)},
  // A chunk that several screens share would be named after all of its modules, too long for an archive.
  optimization: {
    splitChunks: false,
    // The one that Re.Pack would choose leaves the scripts of this bundler as they are.
    minimizer: [new rspack.SwcJsMinimizerRspackPlugin({test: /\.bundle$/})],
  },
  module: {
    // A phone has the whole host on board; only remote applications come in parts.
    parser: {javascript: {dynamicImportMode: container ? 'lazy' : 'eager'}},
    rules: [
      shortPaths,
      {
        test: /\.[cm]?[jt]sx?$/,
        resourceQuery: {not: rawText.resourceQuery},
        type: 'javascript/auto',
        use: {
          loader: '@callstack/repack/babel-swc-loader',
          parallel: true,
          // The host's first screen doesn't wait for packages that only later ones use.
          options: {lazyImports: !container},
        },
      },
      rawText,
      renderer,
      noStyleSheets,
      // An archive holds scripts only. "xml" leaves drawings to the rule below.
      ...Repack.getAssetTransformRules({inline: Boolean(container), svg: 'xml'}),
      drawings,
    ],
  },
  plugins: [
    // The host has started React Native; an application would only build that again, for a script that nobody gets.
    new Repack.RepackPlugin(container ? {initializeCore: resolve('remotes/entry.ts')} : {}),
    guardHostOnly,
    listFiles,
    new ReanimatedPlugin({unstable_disableTransform: true}),
    new rspack.DefinePlugin({
      __SETTINGS__: JSON.stringify(buildSettings({bundles: 'phones'})),
      __VERSION__: JSON.stringify(process.env.VERSION ?? ''),
    }),
    container ? screenTable(container) : phoneRoomTable,
    container && noCopies,
    container && scriptList(container),
    container && new Repack.plugins.CodeSigningPlugin({privateKeyPath: signingKeyPath()}),
    new Repack.plugins.ModuleFederationPluginV1(
      container
        ? {name: container, exposes: exposedBy(container), shared: phoneRemoteShared()}
        : {name: 'HostAppTamo', shared: phoneShared()},
    ),
  ],
}))
