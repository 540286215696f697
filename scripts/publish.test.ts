import {spawnSync} from 'node:child_process'
import {expect, test} from 'vitest'

test('a release refuses an option that npm kept to itself, unless it arrived as well', () => {
  // No application has such a name, so nothing is ever published here.
  const script = ['--import', 'tsx', 'scripts/publish.ts', '1.0.0', 'force', '--gray']
  const env = {...process.env, npm_config_gray: 'true', npm_config_restart: 'true'}
  const {stderr, status} = spawnSync(process.execPath, script, {env, encoding: 'utf8'})
  expect(stderr).toContain('npm kept --restart to itself')
  expect(status).toBe(1)
})
