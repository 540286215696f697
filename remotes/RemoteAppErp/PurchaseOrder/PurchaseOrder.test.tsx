/*
 * Draws the purchase order screen against test services and checks what reaches the save path. The
 * order lives in the `useOrder` store, which the tests fill directly and which outlasts a single
 * test. The recorded calls outlast it too, so the second test resets the store and looks only at
 * the calls made since.
 */
import {sleep} from '@tamo/core/session'
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {FloatingHost} from '@tamo/theme/floating'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {expect, test, vi} from 'vitest'
import {servicesSignedInAs} from '../../../backend/signedInForTests'
import type {RemoteScreenProps} from '../../types'
import PurchaseOrder from '.'
import {useOrder} from './useOrder'

const services = await servicesSignedInAs('lina')
const saved = () => services.callsTo('/erp/qel.erp.storeorder.save').map(({body}) => body)

/**
 * Just `navigate` and the route's name are given, hence the cast. The returned mock tells where
 * the screen wanted to go.
 */
function open() {
  const navigate = vi.fn()
  const props = {navigation: {navigate}, route: {name: 'PurchaseOrder'}} as unknown as RemoteScreenProps
  render(
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <PurchaseOrder {...props} />
      <FloatingHost />
    </SafeAreaInsetsContext>,
  )
  return navigate
}

test('the last digit of a quantity goes along, though a busy phone hands it over together with the press', async () => {
  const order = useOrder.getState()
  order.setStore({id: 1})
  order.setSupplier({id: 2})
  order.setGoods([{id: 3, item_id: 3, name: '乌龙茶', price: 60, deleted: 0, isNew: true}])
  order.setLine(3, {quantity: 1})
  const navigate = open()
  // The pressed handlers were drawn while the quantity was 1, so 12 arrives only if they read the
  // store at the moment of the press.
  allAtOnce(() => {
    order.setLine(3, {quantity: 12})
    fireEvent.click(screen.getByRole('button', {name: '修改 乌龙茶'}))
    fireEvent.click(screen.getByText('提交'))
  })
  expect(navigate.mock.lastCall).toMatchObject(['RemoteAppErp.OrderLine', {line: {quantity: 12}}])
  await waitFor(() => expect(saved()).toMatchObject([{lines: [{quantity: 12}]}]))
})

/**
 * Testing Library gives up after one second by default.
 */
const patiently = {timeout: 5000}

async function press(name: string) {
  const button = await screen.findByRole('button', {name}, patiently)
  // It hears of being free a moment after it is drawn so.
  await act(() => sleep())
  fireEvent.click(button)
}

test('an order without an answer is sent again as the same one, until the service takes it or another is written', async () => {
  // `true` replaces the whole state where a merge would keep fields of the first test's order.
  useOrder.setState(useOrder.getInitialState(), true)
  const order = useOrder.getState()
  function write() {
    order.setStore({id: 2001})
    order.setSupplier({id: 20_001})
    order.setGoods([{id: 100_001, item_id: 100_001, price: 60, deleted: 0, isNew: true}])
  }
  write()
  open()
  const before = saved().length
  const answers = [{code: 9}, {status: 400}, {status: 503}, {code: 9}, {status: 0}]
  for (const [place, answer] of answers.entries()) {
    services.fail({path: 'storeorder.save', ...answer})
    // After the first code 9 and the status 400 the button still says 提交. From the 503 on it says
    // 再次提交, and the later code 9 doesn't take that back.
    await press(place > 2 ? '再次提交' : '提交')
    // The order is out at this point, so the change to 99 has to be ignored and the quantity stays
    // 1.
    order.setLine(100_001, {quantity: 99})
    expect(useOrder.getState().lines[0].quantity).toBe(1)
    await waitFor(() => expect(useOrder.getState().isOut).toBe(false), patiently)
  }
  await press('另写一单')
  fireEvent.click(await screen.findByText('确认'))
  await waitFor(() => expect(useOrder.getState().lines).toEqual([]))
  // The same content as before, so a new request id can't come from a difference in what was
  // written.
  act(write)
  await press('提交')
  // Emptied lines are the sign that the service took the order.
  await waitFor(() => expect(useOrder.getState().lines).toEqual([]), patiently)
  const sent = saved()
    .slice(before)
    .map(({request_id}) => request_id)
  expect(sent).toHaveLength(6)
  // `indexOf` finds the first sending with the same id: five zeros mean the five failed ones
  // shared one request, and the 5 that the new order got its own.
  expect(sent.map(request => sent.indexOf(request))).toEqual([0, 0, 0, 0, 0, 5])
})
