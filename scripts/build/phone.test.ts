// @vitest-environment node
import {spawnSync} from 'node:child_process'
import {expect, test} from 'vitest'
import {root} from './browser.mjs'

test('the command that Xcode and Gradle call ends badly when there is an error', () => {
  const command = 'bundle --config rspack.phone.mjs --platform ios --dev false --entry-file src/missing.ts'
  const options = ['node_modules/react-native/cli.js', ...command.split(' ')]
  const {status, stderr, stdout} = spawnSync(process.execPath, options, {cwd: root})
  // Shows that the missing entry caused the failure, and not something else on the way, such as
  // the configuration.
  expect(`${stdout}${stderr}`).toContain("Can't resolve './src/missing.ts'")
  // Callers go by the exit code, whatever was printed.
  expect(status).toBe(1)
}, 120_000)
