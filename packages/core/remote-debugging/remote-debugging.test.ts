import {authModel} from '@tamo/core/session'
import {remoteDebugger} from '@tamo/phone/remote-debugger'
import {openSessions} from '@tamo/phone/remote-debugger/sessions.web'
import {afterEach, expect, test, vi} from 'vitest'
import {getTamoPageSpy} from '.'

const spy = getTamoPageSpy()
const titles = () => openSessions.get().map(({title}) => title)

afterEach(() => spy.destroy())

test('one session once prepared; it goes from the login page into a sign-in, but not into the next', async () => {
  await spy.show()
  expect(titles()).toEqual([])
  spy.init()
  await Promise.all([spy.show(), spy.show()])
  expect(titles()).toEqual(['HONOR PGT-AN10'])
  authModel.setUserInfos({id: 7, tel: '139', account: 'lina'})
  await expect.poll(titles).toEqual(['139-lina-HONOR PGT-AN10'])
  authModel.setUserInfos({id: '7', tel: '138', account: 'lina'})
  await expect.poll(titles).toEqual(['138-lina-HONOR PGT-AN10'])
  authModel.setUserInfos({})
  await expect.poll(titles).toEqual([])
})

test('a failed session can be asked for again, and one hidden while it opens is closed', async () => {
  spy.init()
  const connect = vi.spyOn(remoteDebugger, 'connect').mockRejectedValueOnce(new Error('out of reach'))
  await spy.show()
  const opening = spy.show()
  spy.hide()
  await opening
  expect(connect).toHaveBeenCalledTimes(2)
  await expect.poll(titles).toEqual([])
})
