/*
 * Draws the widgets against services that run for the test, and reads the text that a person would
 * see. The services start once for all tests, and each test begins with a fresh sign-in. A test
 * draws a widget by name, waits until nothing is loading and then compares; some first set the
 * answer that the next request gets.
 */
import {existsSync} from 'node:fs'
import {remoteWidgets} from '@tamo/business-base/screens/home/host/remoteWidgets'
import {HomeModuleData} from '@tamo/business-base/screens/home/layout/catalogue'
import {reloadLists} from '@tamo/core/requests'
import {authModel} from '@tamo/core/sign-in'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {afterAll, beforeAll, beforeEach, expect, test} from 'vitest'
import {servicesForTest} from '../../backend/forTests'
import {stores} from '../../backend/seed/people'
import type {RemoteScreenProps} from '../types'
import Widget from '.'

let services: Awaited<ReturnType<typeof servicesForTest>>

beforeAll(async () => {
  services = await servicesForTest()
})
afterAll(() => services.close())
// Returns the promise, so that no test draws before the sign-in is done.
beforeEach(() =>
  authModel.onePassIdaasLogin({loginType: 'idaas_password', username: 'lina', password: 'tamo1234', company_id: 1001}),
)

/**
 * The cast is needed because only two of the screen's props are given.
 */
const draw = (componentName: string) =>
  render(<Widget {...({authModel, componentName} as unknown as RemoteScreenProps)} />)
/**
 * Without this wait a test could read a card that is still loading.
 */
const filled = () => waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull())

test('every widget of the host draws figures under the name that the catalogue has for it', async () => {
  for (const [key, [, name]] of Object.entries(remoteWidgets)) {
    const {container, unmount} = draw(name)
    await filled()
    // The key goes along as the message, so a failure in the loop tells which widget it was.
    expect(container.textContent, key).toContain(HomeModuleData().find(entry => entry.key === key)?.label ?? '')
    // Looks for failed sums, the dashes of a missing figure, the retry button and the texts for an
    // empty answer. The services must therefore have full data for every live card.
    expect(container.textContent, key).not.toMatch(/NaN|undefined|--|重试|暂[无未]/)
    // `screen` searches the whole document, so a widget left there would be seen by the next wait.
    unmount()
  }
})

test('every module of the catalogue has its preview', () => {
  // Turns the web address of an image into its place in the repository. The path is relative, so
  // the tests have to run from the root.
  const fileOf = (image: unknown) =>
    (image as {uri: string}).uri.replace(/.*prod\/assets/, 'packages/common/assets/remote')
  expect(HomeModuleData().filter(({image}) => !existsSync(fileOf(image)))).toEqual([])
})

test.each(['MyBalance', 'SameDayDeliveryCard'])('%s follows a store switch', async name => {
  const {container} = draw(name)
  await filled()
  const before = container.textContent
  await act(async () => authModel.setUserInfos({...authModel.state.userInfos, store: stores.futian}))
  await filled()
  expect(container.textContent).not.toBe(before)
})

test('a share is that of the counts beside it, in every store', async () => {
  await authModel.setUserInfos({...authModel.state.userInfos, store: stores.futian})
  // This card asks no service, so its text can be read right after drawing.
  expect(draw('SdsDevelopTarget').container.textContent).toMatch(/752家.*603家.*签约完成率80.2%/)
})

test.each([
  ['SmsStoreTask', [], '今日任务已全部完成'],
  ['MyBalance', null, '暂未开通账户'],
  ['MyBalance', {frozen: 1}, '可用余额(元)--'],
  ['LoadingProgress', {total: 8, loaded: 2}, '装车进度25%送达进度--'],
])('%s draws the answer %j', async (name, data, text) => {
  // Code 0 makes this a successful answer, so the card has to deal with the data itself. ".home."
  // is a part of every live card's path.
  services.fail({path: '.home.', text: JSON.stringify({code: 0, data})})
  const {container} = draw(name)
  await filled()
  expect(container.textContent).toContain(text)
})

test('a card follows what was saved', async () => {
  // The test counts on this answer serving one request only: the reload must find the real tasks.
  services.fail({path: '.home.', text: JSON.stringify({code: 0, data: []})})
  draw('SmsStoreTask')
  await screen.findByText('今日任务已全部完成')
  act(reloadLists)
  await screen.findByText('临期商品排查')
})

test('a refusal does not pass for finished work, and can be tried again', async () => {
  // With another code than 0 the message has to appear, not the text for a finished list.
  services.fail({path: '.home.', code: 9, msg: '门店已停业'})
  draw('SmsStoreTask')
  await screen.findByText('门店已停业')
  fireEvent.click(screen.getByText('重试'))
  await screen.findByText('临期商品排查')
})
