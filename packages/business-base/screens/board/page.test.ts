/*
 * Checks which host the board's address gets, and which messages are answered with rights. The
 * tested functions read shared settings and a global, so the hosts are set once here, and
 * environment and release are put back after each test.
 */
import {BuildConfig, settings} from '@tamo/core/settings'
import {afterEach, expect, test} from 'vitest'
import {boardAddress, rightsAskedFor} from './page'

const environment = BuildConfig.ENV
const hosts = {
  test: 'https://bi-test.example.com',
  prod: 'https://bi.example.com',
  'prod-gray': 'https://gray.example.com',
}
Object.assign(settings, {boardHosts: hosts})

afterEach(() => {
  Object.assign(BuildConfig, {ENV: environment})
  globalThis.remoteAppVersion = undefined
})

// The first row has a gray release in `TEST` and still gets the test host, because the release
// counts only in `prod`.
test.each([
  ['TEST', '3.1-prod-gray', undefined, `${hosts.test}/tamo_center/centerSalesAnalysis?isNavBar=false`],
  ['PROD', '3.1-prod', 1, `${hosts.prod}/tamo_center/centerSalesAnalysis?isNavBar=true`],
  ['PROD', '3.1-prod-gray', true, `${hosts['prod-gray']}/tamo_center/centerSalesAnalysis?isNavBar=true`],
])('in %s the release %s shows its own board', (ENV, version, isNavBar, address) => {
  Object.assign(BuildConfig, {ENV})
  globalThis.remoteAppVersion = {'host-app-tamo': version}
  expect(boardAddress(isNavBar)).toBe(address)
})

const held = {id: '100205', path: '集团看板', action: '查询', app_type: 'ERP'}
const question = JSON.stringify({method: 'getAuthList'})

// Id 7 is no board right and drops out. An empty list is still an answer, while undefined means
// that none is sent. `bi.example.com.evil.example` fails because a host must match whole or be
// followed by a slash.
test.each([
  [question, `${hosts.prod}/a?b`, [held, {...held, id: 7}], [held]],
  [question, hosts['prod-gray'], [], []],
  [question, `${hosts.prod}.evil.example`, [held], undefined],
  [question, `https://evil.example/${hosts.prod}/`, [held], undefined],
  ['{"method": "share"}', hosts.prod, [held], undefined],
  ['no JSON', hosts.prod, [held], undefined],
])('%s from %s', (message, address, rights, answer) => {
  expect(rightsAskedFor(message, address, rights)).toEqual(answer)
})
