/*
 * Checks that fields inside a popup, a modal or a portal sheet still read and write the forms
 * around the place where they are declared. One page nests a form of each kit and hands a field of
 * each to the overlay under test. It is opened twice: the first round finds the initial values and
 * changes them, the second must find the changes.
 */
import {TamoForm} from '@tamo/tamo/form'
import {TamoInput} from '@tamo/tamo/input'
import {TamoModal} from '@tamo/tamo/modal'
import {TamoPopup} from '@tamo/tamo/popup'
import {FloatingHost} from '@tamo/theme/floating'
import {fireEvent, render, screen, waitFor} from '@testing-library/react'
import {type ReactNode, useState} from 'react'
import {FormProvider, useForm} from 'react-hook-form'
import {Text} from 'react-native'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {expect, test} from 'vitest'
import {TextField} from '../TextField'
import {BottomUp} from '.'

const metrics = {frame: {x: 0, y: 0, width: 390, height: 844}, insets: {top: 0, right: 0, bottom: 0, left: 0}}

test.each([
  ['popup', (open: boolean, fields: ReactNode) => <TamoPopup visible={open}>{fields}</TamoPopup>],
  ['modal', (open: boolean, fields: ReactNode) => <TamoModal isVisible={open}>{fields}</TamoModal>],
  [
    'sheet above all screens',
    (open: boolean, fields: ReactNode) => (
      <BottomUp type="portal" isVisible={open}>
        {fields}
      </BottomUp>
    ),
  ],
])("both kits' fields in a %s belong to the forms around it, at every opening", async (_, draw) => {
  function Page() {
    const [open, setOpen] = useState(false)
    return (
      <FormProvider {...useForm({defaultValues: {name: '甲'}})}>
        <TamoForm initialValues={{code: '1'}}>
          <Text onPress={() => setOpen(!open)}>更多</Text>
          {draw(
            open,
            <>
              <TextField name="name" />
              <TamoForm.Item name="code">
                <TamoInput />
              </TamoForm.Item>
            </>,
          )}
        </TamoForm>
      </FormProvider>
    )
  }
  // `FloatingHost` stands beside the page, outside both forms, so what is drawn there gets them
  // only if they are carried over.
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Page />
      <FloatingHost />
    </SafeAreaProvider>,
  )
  // The second pair is what the first round typed: it survives only in the forms, as the fields
  // are gone in between.
  for (const held of [
    ['甲', '1'],
    ['乙', '2'],
  ]) {
    fireEvent.click(screen.getByText('更多'))
    const fields = await screen.findAllByRole<HTMLInputElement>('textbox')
    expect(fields.map(({value}) => value)).toEqual(held)
    for (const [place, value] of ['乙', '2'].entries()) fireEvent.change(fields[place], {target: {value}})
    fireEvent.click(screen.getByText('更多'))
    // Without this wait the next round could find the fields of the closing overlay.
    await waitFor(() => expect(screen.queryByRole('textbox')).toBeNull())
  }
})
