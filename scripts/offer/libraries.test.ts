// @vitest-environment node
import {mkdirSync, mkdtempSync, rmSync, writeFileSync} from 'node:fs'
import {tmpdir} from 'node:os'
import {dirname, join} from 'node:path'
import {afterAll, expect, test} from 'vitest'
import {lackingLibraries, linkedLibraries} from './libraries'

const root = mkdtempSync(join(tmpdir(), 'libraries-'))
afterAll(() => rmSync(root, {recursive: true}))

const files = {
  'package.json': '{"dependencies": {"camera": "1", "cards": "1", "dates": "1"}}',
  'node_modules/camera/package.json': '{}',
  'node_modules/camera/android/build.gradle': '',
  'node_modules/cards/package.json': '{"dependencies": {"@motion/core": "1"}, "peerDependencies": {"gestures": "*"}}',
  'node_modules/@motion/core/package.json': '{"peerDependencies": {"cards": "*"}}',
  'node_modules/@motion/core/Motion.podspec': '',
  'node_modules/@motion/core/ios/Motion.mm': '',
  'node_modules/dates/package.json': '{"peerDependencies": {"react": "*"}}',
  'node_modules/dates/dates.podspec': '',
  'remotes/Page.tsx': `import {format} from 'dates'
    const {Camera} = require('camera')
    import type {Motion} from '@motion/core'
    const cards = import('cards/small')`,
}
for (const [file, content] of Object.entries(files)) {
  mkdirSync(join(root, dirname(file)), {recursive: true})
  writeFileSync(join(root, file), content)
}

test('a native part that an app lacks is told by who imports it, also when only another library does', () => {
  expect(linkedLibraries(root)).toEqual(['camera'])
  // Takes the libraries that the app has; any other counts as lacking.
  const lackingIn = (...libraries: string[]) =>
    lackingLibraries(root, ['remotes/Page.tsx'], ['gestures', 'react'], name => !libraries.includes(name))
  expect(lackingIn('camera', 'react')).toEqual([
    'remotes/Page.tsx:4 uses cards, which needs @motion/core',
    'remotes/Page.tsx:4 uses cards, which needs gestures',
  ])
  expect(lackingIn('@motion/core', 'gestures', 'react')).toEqual(['remotes/Page.tsx:2 uses camera'])
})
