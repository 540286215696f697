/*
 * Checks which applications get a new version when a file changes. The files are read from a
 * temporary folder instead of the repository: the mock hands its path to the code under test, and
 * each case writes one file there and compares the versions before and after.
 */
import {mkdirSync, rmSync, writeFileSync} from 'node:fs'
import {dirname, join} from 'node:path'
import {afterAll, beforeAll, expect, test, vi} from 'vitest'
import {sourceVersions} from './sources'

/**
 * `vi.mock` is moved above the imports, so its factory needs this value before they have run;
 * hence the dynamic imports here.
 */
const root = await vi.hoisted(async () => {
  const {mkdtempSync} = await import('node:fs')
  const {tmpdir} = await import('node:os')
  return mkdtempSync(`${tmpdir()}/sources-`)
})
vi.mock('./browser.mjs', () => ({root}))
afterAll(() => rmSync(root, {recursive: true}))

function write(path: string, content: string) {
  mkdirSync(dirname(join(root, path)), {recursive: true})
  writeFileSync(join(root, path), content)
}

/**
 * Only the `+++` line counts: a name ending in `.js` makes the patch part of each version, one in
 * `.java` doesn't.
 */
const patch = (file: string) => `--- a/node_modules/some/${file}\n+++ b/node_modules/some/${file}\n`

// `sourceVersions` rejects when one of these files or folders is missing.
beforeAll(() => {
  const files = ['babel.config.cjs', 'package-lock.json', 'rspack.phone.mjs', 'tsconfig.json', 'scripts/build/phone.ts']
  for (const file of [...files, 'remotes/App.tsx', 'patches/first.patch']) write(file, '')
})

const versions = async () => (await sourceVersions(['RemoteAppErp', 'RemoteAppSms'])).map(({version}) => version)

// Expected are the changes for Erp, then Sms. The lock file exists already, so only other content
// changes its hash.
test.each([
  ['remotes/RemoteAppErp/Page.tsx', '', [true, false]],
  ['remotes/RemoteAppErp/library/logo.webp', '', [true, false]],
  ['remotes/shared.js', '', [true, true]],
  ['package-lock.json', '{}', [true, true]],
  ['scripts/build/shared.mjs', '', [true, true]],
  ['patches/script.patch', patch('index.js'), [true, true]],
  ['patches/native.patch', patch('Some.java'), [false, false]],
  ['remotes/RemoteAppErp/Page.test.tsx', '', [false, false]],
  ['packages/core/dates/index.ts', '', [false, false]],
  ['scripts/build/settings.mjs', '', [false, false]],
])(
  'an application has a new version when its scripts may be new, and only then: %s',
  async (file, content, expected) => {
    // Files stay from one case to the next, so each measures its own start.
    const before = await versions()
    write(file, content)
    const after = await versions()
    expect(after.map((version, place) => version !== before[place])).toEqual(expected)
  },
)
