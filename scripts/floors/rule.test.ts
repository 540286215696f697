// @vitest-environment node
import {expect, test} from 'vitest'
import {importsIn} from './imports'
import {faultOf} from './rule'

// Relative paths are resolved first: `../../widgets` from `packages/common/components/Item` leads
// to `packages/common/widgets`, on the same floor. A file outside all floors, as in `backend`, is
// held to no rule.
test.each([
  ['packages/theme/dragging/order.ts', '../foundation/tokens'],
  ['packages/theme/dragging/order.ts', '@tamo/phone/device'],
  ['packages/tamo/card/index.tsx', '../../theme/foundation'],
  ['packages/common/components/Item/index.tsx', '../../widgets'],
  ['packages/common/components/Item/sign.ts', '../../../../node_modules/signature_pad/index.js?raw'],
  ['src/App.tsx', '@tamo/business-base/screens/home'],
  ['remotes/RemoteAppErp/Order/index.tsx', '../../types'],
  ['remotes/RemoteAppErp/Order/index.tsx', '@tamo/common'],
  ['backend/fileService.ts', '../packages/core/dates'],
])('%s may import %s', (file, imported) => {
  expect(faultOf(file, imported)).toBeUndefined()
})

test.each([
  ['packages/theme/grid.ts', '../../src', /packages\/theme stands below/],
  ['packages/theme/grid.ts', '../common', /packages\/theme stands below/],
  ['packages/theme/dragging/order.ts', '../../common/components/Item', /packages\/theme stands below/],
  ['packages/theme/dragging/order.ts', '@tamo/core/dates', /packages\/theme stands below/],
  ['packages/theme/dragging/order.ts', '@tamo/theme/../common/assets', /packages\/theme stands below/],
  ['src/App.tsx', '../remotes/types', /src stands below/],
  ['packages/business-base/screens/board/index.tsx', '@tamo/tamo', /from its folder/],
  ['packages/common/components/Item/index.tsx', '../..', /from its folder/],
  ['remotes/App.tsx', '@tamo/business-base/screens/home', /only what the app offers/],
  ['remotes/App.tsx', '../packages/core/dates', /only what the app offers/],
  ['remotes/App.tsx', '../src/Root', /only what the app offers/],
  ['remotes/App.tsx', '@tamo/common/blocks/PickerRow', /only what the app offers/],
])('%s may not import %s', (file, imported, fault) => {
  expect(faultOf(file, imported)).toMatch(fault)
})

// With `typesOnly`, a path beneath an offered name is enough; without it, the path has to be
// offered itself.
test('an application may import the types of a room from any of its files', () => {
  const from = '@tamo/common/components/SmartTable/types'
  expect([faultOf('remotes/App.tsx', from, true), faultOf('remotes/App.tsx', from)]).toEqual([
    undefined,
    expect.any(String),
  ])
})

test('imports are found however they are written', () => {
  // The Chinese characters matter: the name in `import()` is cut out by position, and positions
  // counted in UTF-8 bytes would be four too far. `{a, type B}` still loads a value, and
  // `'effects'` has no entries, so neither is for types only.
  const code = `// 中文 import {no} from 'comment'
  import {a, type B} from 'values'
  import type {C} from 'types'
  import 'effects'
  export * from "passed-on"
  export type {D} from 'types-passed-on'
  const later = () => import(/* webpackChunkName: "later" */ 'later')
  const text = "import {no} from 'text'"`
  const found = importsIn('Page.tsx', code)
  // The order is that of the kinds, not of the code: static imports, then exports, then dynamic
  // imports.
  expect(found.filter(({typesOnly}) => !typesOnly).map(({from}) => from)).toEqual([
    'values',
    'effects',
    'passed-on',
    'later',
  ])
  expect(found.filter(({typesOnly}) => typesOnly).map(({from}) => from)).toEqual(['types', 'types-passed-on'])
})
