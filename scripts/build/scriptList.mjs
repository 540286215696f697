import rspack from '@rspack/core'

/**
 * Begins the entry script of a container with the names of all its scripts, its own first. The signature covers them,
 * and the updater tells by them whether an archive is whole (packages/phone/updater/archive.ts).
 */
export const scriptList = container => ({
  apply: compiler =>
    compiler.hooks.thisCompilation.tap('scriptList', compilation => {
      // After the minimizer, which drops comments, and before the source maps.
      const stage = rspack.Compilation.PROCESS_ASSETS_STAGE_DEV_TOOLING - 1
      compilation.hooks.processAssets.tap({name: 'scriptList', stage}, assets => {
        const entry = `${container}.container.bundle`
        const chunks = Object.keys(assets).filter(name => name.endsWith('.chunk.bundle'))
        const line = `// scripts: ${JSON.stringify([entry, ...chunks.sort()])}\n`
        compilation.updateAsset(entry, code => new rspack.sources.ConcatSource(line, code))
      })
    }),
})
