import {authModel} from '@tamo/core/session'
import {jsonStorage} from '@tamo/core/storage'
import {screenshotsAllowed} from '@tamo/phone/screenshot/allowed.web'
import {renderHook} from '@testing-library/react'
import {expect, test} from 'vitest'
import {ScreenShotCtr} from '.'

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

test('the home lifts what a page has left forbidden before the scripts started, not what one forbids now', async () => {
  const openHome = () => renderHook(ScreenShotCtr.useScreenShotCtrServer)
  screenshotsAllowed.set(false)
  openHome()
  expect(screenshotsAllowed.get()).toBe(true)
  await ScreenShotCtr.setScreenShotShouldEnable(false)
  openHome()
  expect(screenshotsAllowed.get()).toBe(false)
})
