/*
 * Opens the receipt in a real navigator above another screen and uses it as a person would, by its
 * fields and its button. The services behind it record each call, so a case can compare the bodies
 * that were sent. That the button is gone shows that the screen has closed.
 */
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {Text} from 'react-native'
import {expect, test} from 'vitest'
import {servicesSignedInAs} from '../../backend/signedInForTests'
import PurchaseReceiveDetail from './PurchaseReceiveDetail'

const services = await servicesSignedInAs('lina')
const Stack = createNativeStackNavigator()

/** The screen as the app opens it, over another one. */
const open = (params: object) =>
  render(
    <NavigationContainer initialState={{routes: [{name: 'Behind'}, {name: 'Screen', params}]}}>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        <Stack.Screen name="Behind">{() => <Text>前一页</Text>}</Stack.Screen>
        <Stack.Screen name="Screen" component={PurchaseReceiveDetail as never} />
      </Stack.Navigator>
    </NavigationContainer>,
  )

test('what was typed is saved once, however often the button is pressed, and the screen closes', async () => {
  open({fid: 'SH2612065'})
  const [quantity] = await screen.findAllByRole('textbox', {name: /实收数量/})
  // Gives the field the focus, so that its loss after saving means something.
  act(() => quantity.focus())
  const save = screen.getByRole('button', {name: '保存'})
  // As a busy phone hands them over.
  allAtOnce(() => {
    // The press is handled before the typed value is drawn, so saving must not rely on the lines
    // of the last drawing.
    fireEvent.change(quantity, {target: {value: '2'}})
    fireEvent.click(save)
  })
  // On a phone, an open keyboard would go on typing into what is being saved.
  expect(document.activeElement).not.toBe(quantity)
  // A second press while the first is on its way. The list of bodies below has to match in length
  // too, so another save would fail the case.
  fireEvent.click(save)
  await waitFor(() => expect(screen.queryByText('保存')).toBeNull())

  const sent = services.callsTo('/erp/qel.erp.purchasereceive.save').map(({body}) => body)
  expect(sent).toMatchObject([{fid: 'SH2612065', lines: [{received: 2}]}])
})

test('a line that nobody has counted keeps the receipt open until its 0 is written', async () => {
  open({fid: 'SH2612062'})
  const quantities = await screen.findAllByRole('textbox', {name: /实收数量/})
  // Fills the fields from the top, as many as there are counts, and leaves the others as they are.
  const saveWith = (...counts: string[]) => {
    for (const [place, value] of counts.entries()) fireEvent.change(quantities[place], {target: {value}})
    fireEvent.click(screen.getByRole('button', {name: '保存'}))
  }
  // Three lines are still without a count, so this press sends nothing; the single body at the end
  // proves it.
  saveWith('4')
  saveWith('3', '0', '0', '0')
  await waitFor(() => expect(screen.queryByText('保存')).toBeNull())
  const sent = services.callsTo('/erp/qel.erp.purchasereceive.save').map(({body}) => body)
  expect(sent).toMatchObject([{lines: [3, 0, 0, 0].map(received => ({received}))}])
})
