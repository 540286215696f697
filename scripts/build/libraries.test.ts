// @vitest-environment node
import {mkdir, mkdtemp, rm, writeFile} from 'node:fs/promises'
import {createRequire} from 'node:module'
import {join} from 'node:path'
import type {Configuration} from '@rspack/core'
import {expect, test} from 'vitest'
import phoneConfig from '../../rspack.phone.mjs'
import {remoteConfig, root, run} from './browser.mjs'

/**
 * A small library with the difficult cases: a class used by two paths, one of them with a black
 * stroke of its own, and markup in a CommonJS file that ends in plain `.js`.
 */
const files = {
  'index.js': "export {default as Mark} from './mark.svg'; export * from './library'",
  'mark.svg':
    '<svg><style>.a{fill:#00f}</style><path class="a" d="M1 1h7"/><path class="a" d="M0 4h9" stroke="#000"/></svg>',
  'library.js': "const {Text} = require('react-native'); exports.Badge = () => <Text>新</Text>",
}
/**
 * With plain strings for components, the results can be called and compared in Node.js without
 * drawing anything.
 */
const externals = {'react-native': 'var {Text: "Text"}', 'react-native-svg': 'var {SvgXml: "SvgXml"}'}
const forPhones = phoneConfig as unknown as (environment: object) => Configuration

// Only `module` and `resolve` are taken from either configuration, so the empty version and output
// of the first don't matter.
test.each<[string, Configuration]>([
  ['browsers', remoteConfig('RemoteAppErp', {version: '', output: ''}) as Configuration],
  ['phones', forPhones({mode: 'production', platform: 'ios'})],
])(
  '%s read a drawing as a component, and markup in CommonJS',
  async (_, {module, resolve}) => {
    await mkdir(join(root, 'out'), {recursive: true})
    // Within the repository, because the component made of a drawing imports `react`, which is
    // looked for in the folders above.
    const path = await mkdtemp(join(root, 'out/libraries-'))
    try {
      for (const [name, content] of Object.entries(files)) await writeFile(join(path, name), content)
      const output = {path, filename: 'all.cjs', library: {type: 'commonjs2'}}
      await run([
        {mode: 'production', target: 'node', entry: join(path, 'index.js'), module, resolve, externals, output},
      ])
      const {Mark, Badge} = createRequire(import.meta.url)(join(path, 'all.cjs'))
      // The rule of the class has become a `fill` on both paths, and the stroke is still written
      // as "#000".
      const shapes = '<path d="M1 1h7" fill="#00f"/><path stroke="#000" d="M0 4h9" fill="#00f"/>'
      expect(Mark({width: 20}).props).toEqual({xml: `<svg>${shapes}</svg>`, override: {width: 20}})
      expect(Badge()).toMatchObject({type: 'Text', props: {children: '新'}})
    } finally {
      await rm(path, {recursive: true})
    }
  },
  60_000,
)
