import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {fireEvent, render, screen, waitFor} from '@testing-library/react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {expect, test, vi} from 'vitest'
import {servicesSignedInAs} from '../../../backend/signedInForTests'
import type {RemoteScreenProps} from '../../types'
import PurchaseOrder from '.'
import {useOrder} from './useOrder'

const services = await servicesSignedInAs('lina')

test('the last digit of a quantity goes along, though a busy phone hands it over together with the press', async () => {
  const order = useOrder.getState()
  order.setStore({id: 1})
  order.setSupplier({id: 2})
  order.setGoods([{id: 3, item_id: 3, name: '乌龙茶', price: 60, deleted: 0, isNew: true}])
  order.setLine(3, {quantity: 1})
  const navigate = vi.fn()
  const props = {navigation: {navigate}, route: {name: 'PurchaseOrder'}} as unknown as RemoteScreenProps
  render(
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <PurchaseOrder {...props} />
    </SafeAreaInsetsContext>,
  )
  allAtOnce(() => {
    order.setLine(3, {quantity: 12})
    fireEvent.click(screen.getByRole('button', {name: '修改 乌龙茶'}))
    fireEvent.click(screen.getByText('提交'))
  })
  expect(navigate.mock.lastCall).toMatchObject(['RemoteAppErp.OrderLine', {line: {quantity: 12}}])
  await waitFor(() => expect(services.callsTo('/erp/qel.erp.storeorder.save')).toHaveLength(1))
  expect(services.callsTo('/erp/qel.erp.storeorder.save')[0].body).toMatchObject({lines: [{quantity: 12}]})
})
