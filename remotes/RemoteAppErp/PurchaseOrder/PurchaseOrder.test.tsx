import {sleep} from '@tamo/core/session'
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {expect, test, vi} from 'vitest'
import {servicesSignedInAs} from '../../../backend/signedInForTests'
import type {RemoteScreenProps} from '../../types'
import PurchaseOrder from '.'
import {useOrder} from './useOrder'

const services = await servicesSignedInAs('lina')
const saved = () => services.callsTo('/erp/qel.erp.storeorder.save').map(({body}) => body)

function open() {
  const navigate = vi.fn()
  const props = {navigation: {navigate}, route: {name: 'PurchaseOrder'}} as unknown as RemoteScreenProps
  render(
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <PurchaseOrder {...props} />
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
  allAtOnce(() => {
    order.setLine(3, {quantity: 12})
    fireEvent.click(screen.getByRole('button', {name: '修改 乌龙茶'}))
    fireEvent.click(screen.getByText('提交'))
  })
  expect(navigate.mock.lastCall).toMatchObject(['RemoteAppErp.OrderLine', {line: {quantity: 12}}])
  await waitFor(() => expect(saved()).toMatchObject([{lines: [{quantity: 12}]}]))
})

const [tea, crisps] = [100_001, 100_003]
const patiently = {timeout: 5000}
const answers = {lost: {status: 0}, refused: {code: 9}, late: {delay: 100}, taken: {delay: 1}}

type Sent = [store: number, goods: number[], answer: keyof typeof answers]

function write([store, goods]: Sent) {
  const order = useOrder.getState()
  order.setStore({id: store})
  order.setSupplier({id: 20_001})
  order.setGoods([tea, crisps].map(id => ({id, item_id: id, price: 60, deleted: 0, isNew: true})))
  for (const id of [tea, crisps]) order.setLine(id, {deleted: goods.includes(id) ? 0 : 1})
}

// biome-ignore format: a table
test.each<[string, string, Sent[]]>([
  ['the same order, also corrected, is one', 'aaa', [[2001, [tea], 'lost'], [2001, [tea, crisps], 'lost'], [2001, [crisps], 'lost']]],
  ['one for another store is another, and the first stays one', 'aba', [[2001, [tea], 'lost'], [2003, [tea], 'lost'], [2001, [tea], 'lost']]],
  ['one with other goods is another', 'ab', [[2001, [tea], 'lost'], [2001, [crisps], 'lost']]],
  ['goods that were refused have not gone out', 'aab', [[2001, [tea], 'lost'], [2001, [tea, crisps], 'refused'], [2001, [crisps], 'lost']]],
  ['a lost one is still the same after another was taken', 'aba', [[2001, [tea], 'lost'], [2003, [tea], 'taken'], [2001, [tea], 'lost']]],
  ['what was corrected before a late answer takes the place of the first', 'aa', [[2001, [tea], 'late'], [2001, [tea, crisps], 'lost']]],
  ['other goods do not, even then', 'ab', [[2001, [tea], 'late'], [2001, [crisps], 'lost']]],
])('sent again, %s', async (_, requests, orders) => {
  useOrder.setState(useOrder.getInitialState(), true)
  open()
  for (const [place, content] of orders.entries()) {
    const [, , answer] = content
    if (orders[place - 1]?.[2] !== 'late') act(() => write(content))
    const button = screen.getByRole('button', {name: '提交'})
    await waitFor(() => expect(button.getAttribute('aria-disabled')).toBeNull(), patiently)
    // A button hears of being free a moment after it is drawn so.
    await act(() => sleep())
    services.fail({path: 'storeorder.save', ...answers[answer]})
    fireEvent.click(button)
    if (answer === 'late') act(() => write(orders[place + 1]))
    await waitFor(() => expect(saved()).toHaveLength(place + 1), patiently)
  }
  const sent = saved().map(({request_id}) => request_id)
  expect(sent.map(request => 'abc'[[...new Set(sent)].indexOf(request)]).join('')).toBe(requests)
})
