import {join} from 'node:path'
import rspack from '@rspack/core'
import {sampleScreensOf} from './containers.mjs'

const file = join(import.meta.dirname, '../../remotes/screens.ts')

/** Gives the bundler the table that `remotes/screens.d.ts` describes. Each screen is a script of its own there. */
export function screenTable(container) {
  const rows = sampleScreensOf(container).map(name => `${name}: () => import('./${container}/${name}')`)
  return new rspack.experiments.VirtualModulesPlugin({[file]: `export default {${rows}}`})
}
