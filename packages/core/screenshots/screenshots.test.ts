/*
 * Checks both answers against lists that are damaged or name somebody else.
 */
import {authModel} from '@tamo/core/session'
import {jsonStorage} from '@tamo/core/storage'
import {expect, test} from 'vitest'
import {ScreenShotCtr} from '.'

// Both keys get the same list, so the answers are opposite. In the last row the values match, but
// a lone object is no list and names nobody.
test.each([
  [[null, 'x', {id: '105', path: '/salary'}], true],
  [[{}, {id: 7, path: '/other'}], false],
  [{id: 105, path: '/salary'}, false],
])('with the lists %j, person and page are named: %s', async (list, named) => {
  authModel.setUserInfos({id: 105})
  await jsonStorage.setItem('ScreenShotEnableUserWhiteKey', list)
  await jsonStorage.setItem('ScreenShotDisablePageKey', list)
  expect(await ScreenShotCtr.checkUseScreenShotEnable()).toBe(named)
  expect(await ScreenShotCtr.checkPageScreenShotEnable('/salary')).toBe(!named)
})
