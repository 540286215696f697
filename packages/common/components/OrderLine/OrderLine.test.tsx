/*
 * These tests render the fields of an order line in a real form, type or choose as a user would,
 * and compare what the form then holds. Most of the arithmetic is checked through the fields'
 * validation rules, which recalculate the line on blur, at each key or when the form is triggered.
 * Further tests cover entries that are still pending when a field disappears, rows that move, and
 * the conversion between units. The helpers open, enter, type and choose carry nearly all of them:
 * enter leaves the cursor in the field, type also ends the entry.
 */
import * as device from '@tamo/phone/device'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {memo, type ReactNode, useReducer} from 'react'
import {
  FormProvider,
  type Mode,
  type UseFieldArrayReturn,
  type UseFormReturn,
  useFieldArray,
  useForm,
  useFormState,
} from 'react-hook-form'
import {expect, onTestFinished, test, vi} from 'vitest'
import {ApproveQuantity, useBatchChange as applyBatch, type OrderLineForm, Price, Quantity, Ratio, Unit} from '.'

/**
 * The figures agree with each other: 60 over a ratio of 12 is 5, and 3 times 60 is 180. So a money
 * of 180 after an entry that would change it shows that the line was left alone.
 */
const box = {unit: '箱', ratio: 12, price: 60, basic_price: 5, quantity: 3, money: 180, tax_rate: 13}

/**
 * Rendering runs Line at once, which sets form before it is returned. The fields given in "line"
 * replace those of the box, also where they are undefined or null.
 */
function open(fields: ReactNode, line: OrderLineForm = {}, mode: Mode = 'onBlur') {
  let form!: UseFormReturn<OrderLineForm>
  function Line() {
    form = useForm<OrderLineForm>({defaultValues: {...box, ...line}, mode})
    return <FormProvider {...form}>{fields}</FormProvider>
  }
  render(<Line />)
  return form
}

/**
 * Changes the text without leaving the field, so in the mode "onBlur" no rule has run yet. The
 * asynchronous act lets the form's validation settle, and "place" counts the text boxes in the
 * order of the page.
 */
async function enter(value: string, place = 0) {
  const input = screen.getAllByRole<HTMLInputElement>('textbox')[place]
  await act(async () => fireEvent.change(input, {target: {value}}))
  return input
}

/**
 * The blur ends the entry, and in the mode "onBlur" it is what makes the rule recalculate the
 * line.
 */
async function type(value: string, place = 0) {
  const input = await enter(value, place)
  await act(async () => fireEvent.blur(input))
}

/**
 * The label goes on with the chosen unit, as in "单位 箱", so only its beginning is matched. The
 * choice counts once it is confirmed.
 */
function choose(unit: string) {
  fireEvent.click(screen.getByLabelText(/^单位/))
  fireEvent.click(screen.getByRole('radio', {name: unit}))
  fireEvent.click(screen.getByText('确定'))
}

const zeroed = {quantity: '0.000', money: '0.00', basic_quantity: 0}
/**
 * The approved ratio of 4 differs from the line's 12, so a mix-up shows: 0.7 over 4 is 0.175, and
 * an approved quantity of 3 gives 12 in the basic unit.
 */
const approved = {approve_price: 10, approve_quantity: 2, approve_ratio: 4}

// biome-ignore format: a table
test.each<[string, ReactNode, OrderLineForm, string, OrderLineForm]>([
  ['a price', <Price />, {ratio: 2}, ' 11.3 ', {money: 33.9, basic_price: 5.65, no_tax_price: 10, no_tax_money: 30, no_tax_basic_price: 5}],
  ['a negative price', <Price />, {}, '-1', {price: '0.0000', money: 0, basic_price: 0}],
  ['a price of another name', <Price name="ship_price" />, {}, '2', {ship_price: '2', price: 60, money: 6}],
  ['a price without ratio and tax', <Price />, {ratio: null, tax_rate: null}, '7', {basic_price: 7, no_tax_price: 7}],
  ['an approved price', <Price name="approve_price" />, approved, '0.7', {approve_money: 1.4, basic_approve_price: 0.175, money: 180}],
  ['a wrong approved price', <Price name="approve_price" />, approved, '', {approve_price: '0.0000', approve_money: 0, price: 60}],
  ['a quantity', <Quantity />, {no_tax_money: 1}, '-1.1', {money: -66, basic_quantity: -13.2, no_tax_money: 1}],
  ['a word', <Quantity />, {}, '3斤', zeroed],
  ['another sign than the present', <Quantity />, {present_quantity: 2}, '-1', zeroed],
  ['a sign where none may be', <Quantity isNonnegative={false} />, {}, '-1', zeroed],
  ['what the caller refuses', <Quantity ruleFunc={entry => entry !== '4'} />, {}, '4', zeroed],
  ['"0." on its way', <Quantity isFix />, {}, '0.', {quantity: '0.', money: 0}],
  ['an emptied quantity', <Quantity isFix />, {}, '', {quantity: '', money: 0}],
  ['a quantity that is only tested', <Quantity hasLinked={false} />, {}, 'x', {quantity: 'x', money: 180}],
  ['another name and price', <Quantity name="ship_quantity" multiplyKey="ship_price" />, {ship_price: 2, basic_quantity: 36}, '9', {money: 6, basic_quantity: 36}],
  ['a word under another name', <Quantity name="present_quantity" />, {}, 'x', {present_quantity: '0.000', quantity: 3, money: 180}],
  ['an approved quantity', <ApproveQuantity />, approved, '3', {basic_approve_quantity: 12, approve_money: 30}],
  ['too great an approved quantity', <ApproveQuantity />, approved, '1000000000', {approve_quantity: '0.000', approve_money: '0.00', quantity: 3}],
  ['a ratio', <Ratio />, {tax_rate: 25}, '6', {price: 30, money: 90, tax_money: 18, basic_quantity: 18, no_tax_basic_price: 4}],
  ['a ratio without basic price', <Ratio />, {basic_price: undefined}, '6', {price: 30, basic_price: 5}],
  ['a ratio with a second point', <Ratio />, {}, '1.5.', {price: 60, basic_price: 5, money: 180}],
  ['a ratio of 0', <Ratio />, {}, '0.0', {price: 60, basic_price: 5, money: 180}],
])('%s', async (_, field, line, entry, written) => {
  // In the first case 11.3 times 3 is 33.9, and over the ratio of 2 it is 5.65; without 13% tax
  // the price is 10, the amount 30 and the basic price 5. In the case "a ratio", 5 times 6 gives a
  // price of 30 and an amount of 90, of which 18 is the tax at 25%.
  const form = open(field, line)
  await type(entry)
  // Only the named fields are compared, so a case also lists a figure that must stay where that
  // matters.
  expect(form.getValues()).toMatchObject(written)
})

test.each<[device.PhoneKind, OrderLineForm, string | null]>([
  ['ios', {quantity: -3}, null],
  ['ios', {quantity: 3}, 'numeric'],
  ['android', {quantity: -3}, 'numeric'],
])('on %s, %j can be typed anew after a wrong entry', async (kind, line, inputMode) => {
  const phone = vi.spyOn(device, 'whichPhone').mockReturnValue(kind)
  // Restores the phone also when an expectation fails, so that the next case doesn't run on the
  // wrong one.
  onTestFinished(() => phone.mockRestore())
  open([<Quantity key="quantity" />, <ApproveQuantity key="approved" />], line)
  // The wrong entry turns the negative quantity into 0, yet the keyboard must not change back.
  // Both fields watch "quantity", so both keep the keyboard that has a minus.
  await type('x')
  expect(screen.getAllByRole('textbox').map(field => field.getAttribute('inputmode'))).toEqual([inputMode, inputMode])
})

test('a typing error in a price of another name leaves the line alone, also when the form is sent', async () => {
  const form = open(<Price name="ship_price" />, {ship_price: 2})
  await type('2元')
  // The check on sending meets the "0.0000" that the typing error left behind. That is a valid
  // price, but it must not be multiplied into the line's amount.
  await act(() => form.trigger())
  expect(form.getValues()).toEqual({...box, ship_price: '0.0000'})
})

test.each<Mode>(['onBlur', 'onChange'])(
  '%s: under a wrong ratio the last valid one of this line counts',
  async mode => {
    const form = open([<Price key="price" />, <Ratio key="ratio" />], {}, mode)
    async function priceAfterRefusal(ratio: string) {
      // Place 1 is the ratio, as the price is drawn first. The 0 is refused, and the ratio typed
      // after it has to be reckoned from the last valid one, not from 0.
      await type('0', 1)
      expect(await act(() => form.trigger())).toBe(false)
      await type(ratio, 1)
      return form.getValues('price')
    }
    expect(await priceAfterRefusal('12')).toBe(60)
    // From here the last valid ratio is 6, with a price of 30. Typing 12 after another refusal
    // must double it to 60.
    await type('6.0', 1)
    expect(form.getValues('ratio')).toBe('6.0')
    expect(await priceAfterRefusal('12')).toBe(60)
    // The new line has no ratio, and the one remembered from the line before must not be used for
    // it: under a ratio of 1 its price stays 8.
    act(() => form.reset({price: 8, quantity: 1}))
    expect(await priceAfterRefusal('1')).toBe(8)
  },
)

test.each<[string, ReactNode, string, OrderLineForm, OrderLineForm]>([
  ['price', <Price />, '11.3', {price: '11.', money: 33}, {price: '11.3', money: 33.9}],
  ['quantity', <Quantity />, '2.25', {quantity: '2.', money: 120}, {quantity: '2.25', money: 135}],
])('a %s can be typed where the form checks each key', async (_, field, entry, atPoint, written) => {
  const form = open(field, {}, 'onChange')
  let text = ''
  for (const key of entry) {
    // The next key is added to what the field shows, not to what was typed. A rule that rewrote
    // "11." to "11" would thus turn 11.3 into 113.
    text = (await enter(text + key)).value
    if (key === '.') expect(form.getValues()).toMatchObject(atPoint)
  }
  expect(form.getValues()).toMatchObject(written)
})

test('a price that was just typed counts when the form is sent, also after the ratio', async () => {
  // The ratio is drawn first, so its rule also runs first when the whole form is checked. It would
  // work out 5 times 12 and put 60 over a price that was typed but not yet left.
  const form = open([<Ratio key="ratio" />, <Price key="price" />], {tax_rate: 25})
  async function send(value: string) {
    await act(async () => fireEvent.change(screen.getAllByRole('textbox')[1], {target: {value}}))
    return act(() => form.trigger())
  }
  expect(await send('7.5')).toBe(true)
  // The typed 7.5 gives 22.5 for 3 and 0.625 over 12. At 25% tax the price without tax is 6, which
  // leaves 4.5 of the amount as tax.
  expect(form.getValues()).toMatchObject({price: 7.5, money: 22.5, basic_price: 0.625, no_tax_price: 6, tax_money: 4.5})
  for (const wrong of ['7元', '']) {
    expect(await send(wrong)).toBe(false)
    expect(form.getValues()).toMatchObject({price: '0.0000', money: 0})
  }
  expect(await send('8')).toBe(true)
  // The ratio falls from 12 to 6, and the price of 8 with it to 4.
  await type('6')
  expect(form.getValues('price')).toBe(4)

  // What the page writes into the line counts, as ever.
  form.setValue('basic_price', 3)
  await act(() => form.trigger())
  expect(form.getValues('price')).toBe(18)
  // 3 times 3.3333 is only 9.9999. A check of an untouched line must not replace its price of 10
  // by that.
  act(() => form.reset({...box, ratio: 3, price: 10, basic_price: 3.3333}))
  await act(() => form.trigger())
  expect(form.getValues('price')).toBe(10)
})

/**
 * Any press of the button closes it for good and unmounts the fields. fireEvent.click moves no
 * focus, so the field goes without a blur and its rule hasn't seen the last entry.
 */
function Sheet({children}: {children: ReactNode}) {
  const [isOpen, close] = useReducer(() => false, true)
  return (
    isOpen && (
      <>
        {children}
        <button type="button" onClick={close} />
      </>
    )
  )
}

/**
 * Needs the sheet's button to be the only one on the screen, as getByRole throws when it finds
 * several.
 */
const closeSheet = () => fireEvent.click(screen.getByRole('button'))

// With the approved figures in the line, 5 at a price of 10 makes 50. The last case has rules of
// its own, which do away with the recalculation, so the amount stays 180.
test.each<[string, ReactNode, string, OrderLineForm]>([
  ['a quantity', <Quantity />, '5', {money: 300, basic_quantity: 60}],
  ['a price', <Price />, '7', {money: 21}],
  ['a ratio', <Ratio />, '6', {price: 30, money: 90}],
  ['an approved quantity', <ApproveQuantity />, '5', {approve_money: 50}],
  ['nothing, where the caller has other rules,', <Quantity rules={{}} />, '5', {money: 180}],
])('%s is worked out when its sheet closes over the cursor', async (_, field, entry, written) => {
  const form = open(<Sheet>{field}</Sheet>, approved)
  await enter(entry)
  closeSheet()
  expect(form.getValues()).toMatchObject(written)
})

/**
 * The amount is deliberately not 5 times 60: a recalculation on closing would show as 300.
 */
const settled = {quantity: '5', money: 250}

test.each<[string, boolean, (form: UseFormReturn<OrderLineForm>) => unknown]>([
  ['puts back', false, form => form.reset({...box, ...settled})],
  ['sets after a check', false, form => form.trigger().then(() => form.setValue('money', 250))],
  ['sets where each keystroke is checked', true, form => form.setValue('money', 250)],
])('an amount that the page %s stays when the sheet closes', async (_, isSubmitted, decide) => {
  const form = open(
    <Sheet>
      <Quantity />
    </Sheet>,
  )
  // Once a form was submitted, React Hook Form validates again at each change by default. The
  // entry is then already worked out before the page sets its amount.
  if (isSubmitted) await act(() => form.handleSubmit(() => {})())
  await enter('5')
  await act(async () => decide(form))
  closeSheet()
  expect(form.getValues()).toMatchObject(settled)
})

type Rows = UseFieldArrayReturn

// The columns are the entry typed into the first row, the price of the second, the change to the
// rows and the prices that must be left. A pending entry must not be written to whichever row has
// since taken its place.
test.each<[string, string, string, (rows: Rows, form: UseFormReturn) => void, string[]]>([
  ['a row is removed', '7', '', rows => rows.remove(0), ['']],
  ['a row is removed that holds the same', '7', '7', rows => rows.remove(0), ['7']],
  ['an emptied row is removed', '', '', rows => rows.remove(0), ['']],
  ['the page sets the other rows', '', '', (_, form) => form.setValue('lines', [{price: ''}]), ['']],
  ['all rows are removed', '7', '', rows => rows.remove(), []],
  ['rows are swapped', '7', '', rows => rows.swap(0, 1), ['', '7']],
  ['a row is put before', '7', '', rows => rows.prepend({price: ''}, {shouldFocus: false}), ['', '7', '']],
])('a price that nobody has typed stays as it is when %s', async (_, entry, other, change, left) => {
  let rows!: Rows
  function Rows() {
    rows = useFieldArray({name: 'lines'})
    // Keyed by the row's id, a field moves along with its row and is given a new name, instead of
    // staying in its place with another row's value.
    return rows.fields.map(({id}, place) => <Price key={id} name={`lines.${place}.price`} />)
  }
  const form = open(<Rows />, {lines: [{price: '3'}, {price: other}]} as OrderLineForm)
  await enter(entry)
  act(() => change(rows, form as unknown as UseFormReturn))
  expect(form.getValues()).toEqual({...box, lines: left.map(price => ({price}))})
})

test('an emptied quantity is worked out, too, when the press that closes its sheet adds a row elsewhere', async () => {
  let notes!: Rows
  function Notes() {
    notes = useFieldArray({name: 'notes'})
    return null
  }
  const form = open(
    <>
      <Notes />
      <Sheet>
        <Quantity />
      </Sheet>
    </>,
  )
  await enter('')
  // Both happen in one act, so React handles the new note and the vanishing field together. Only a
  // change to the field's own rows may hold back its recalculation, not one to another list.
  act(() => {
    notes.append({text: '少一箱'})
    closeSheet()
  })
  expect(form.getValues()).toMatchObject(zeroed)
})

test('a page that hands on its own "getValues" has the rules wait for the end of an entry, too', async () => {
  let form!: UseFormReturn<OrderLineForm>
  function Page() {
    form = useForm<OrderLineForm>({defaultValues: box, mode: 'onBlur'})
    // Watching the whole form renders the page again at each change, and each time the fields are
    // given a new getValues function.
    form.watch()
    const getValues = ((...given: []) => form.getValues(...given)) as typeof form.getValues
    return (
      <FormProvider {...form} getValues={getValues}>
        <Price />
        <Ratio />
      </FormProvider>
    )
  }
  render(<Page />)
  await enter('7.')
  // Before the blur the entry has to stand just as it was typed.
  expect(form.getValues('price')).toBe('7.')
  await type('48')
  // 48 over 12 makes 4 in the basic unit, which the new ratio of 6 turns into 24, and 3 of them
  // into 72.
  await type('6', 1)
  expect(form.getValues()).toMatchObject({price: 24, money: 72})
})

test('a ratio counts from the one before, also once another ratio field has gone', async () => {
  const fields = [
    <Sheet key="sheet">
      <Ratio />
    </Sheet>,
    <Ratio key="ratio" />,
  ]
  const form = open(fields, {basic_price: undefined})
  // The first ratio field goes, while the second still needs the 12 that both counted from: 60
  // over 12, times 6, is 30. Without a basic price, there is no other way to that figure.
  closeSheet()
  await type('6')
  expect(form.getValues('price')).toBe(30)
})

test('a ratio counts from that of its own form, also where the page exchanges the form of a field that it keeps', async () => {
  // Without changed props, memo keeps the field from rendering along with the page. Only the
  // exchanged form in the context reaches it, and the field itself isn't mounted anew.
  const Kept = memo(Ratio)
  let forms!: UseFormReturn<OrderLineForm>[]
  function Page() {
    // Both forms are created in each render, as hooks must be. The first has no ratio, so a field
    // that went on counting from it would miss the 12 of the second.
    forms = [
      useForm<OrderLineForm>({defaultValues: {}}),
      useForm<OrderLineForm>({defaultValues: {...box, basic_price: undefined}, mode: 'onBlur'}),
    ]
    const [place, next] = useReducer(() => 1, 0)
    return (
      <FormProvider {...forms[place]}>
        <Kept />
        <button type="button" onClick={next} />
      </FormProvider>
    )
  }
  render(<Page />)
  fireEvent.click(screen.getByRole('button'))
  await type('6')
  expect(forms[1].getValues('price')).toBe(30)
})

/**
 * "箱" occurs twice, with the ratios 3 and 9. It is offered once, and the line's own 3 counts, not
 * that of the delivery.
 */
const item = {
  unit: '箱',
  ratio: 3,
  basic_unit: '瓶',
  delivery_unit: '箱',
  delivery_ratio: 9,
  stock_unit: '提',
  stock_ratio: 2,
}

test('each unit is offered once, and a price comes back whole from another', () => {
  const told: string[] = []
  const bought = {purchase_quantity: 2, basic_purchase_price: 0.2, ship_quantity: 4, basic_ship_price: 0.1}
  const form = open(<Unit item={item} setUnit={unit => told.push(unit)} />, {
    ratio: 3,
    price: 1,
    basic_price: '',
    ...bought,
  })
  choose('瓶')
  // One "箱" holds 3 "瓶", so the price is divided by 3 and the purchase quantity of 2 becomes 6.
  // The line's own quantity stays as it was.
  expect(form.getValues()).toMatchObject({unit: '瓶', price: 1 / 3, quantity: 3, purchase_quantity: 6})
  choose('箱')
  expect(form.getValues()).toMatchObject({
    price: 1,
    money: 3,
    purchase_quantity: 2,
    purchase_price: 0.6,
    ship_money: 1.2,
  })
  expect(told).toEqual(['瓶', '箱'])
  fireEvent.click(screen.getByLabelText('单位 箱'))
  // Four units are given, but "箱" is one choice, which leaves three.
  expect(screen.getAllByRole('radio')).toHaveLength(3)
})

const Unsaved = () => useFormState().isDirty && '未保存'

test.each([
  ['unit', '箱'],
  ['present', '提'],
])('another unit ("%s") is unsaved work; a field that was left, or the same unit, is not', async (unitType, same) => {
  const unit = <Unit key="unit" item={item} unitType={unitType} />
  open([<Price key="price" />, unit, <Unsaved key="unsaved" />], {present_unit: '提'})
  // The blur runs the rule, which writes worked-out figures into the line. These must not count as
  // a change made by the user.
  await act(async () => fireEvent.blur(screen.getByRole('textbox')))
  choose(same)
  expect(screen.queryByText('未保存')).toBeNull()
  choose('瓶')
  // getByText throws when nothing is found, so this is the expectation.
  screen.getByText('未保存')
})

const bottle = {unit: '瓶', ratio: 1}
const prices = {price: 71.42, ship_price: 71.42, purchase_price: 71.42}
/**
 * 71.42 over 12 is 5.95166 and so on. Times 12, the 5.9517 gives 71.4204 and the 5.9516 gives
 * 71.4192, so neither leads back to 71.42.
 */
const rounded = {basic_price: 5.9517, basic_ship_price: 5.9517, basic_purchase_price: 5.9516}

test.each<[string, OrderLineForm, string[], OrderLineForm]>([
  ['4 bottles are 4 again', {...bottle, purchase_quantity: 4}, ['箱', '瓶'], {purchase_quantity: 4}],
  ['a price outdoes a rounded basic one', {...prices, ...rounded}, ['瓶', '箱'], prices],
  ['but not that of a batch', {...bottle, price: '5.9517', basic_price: 71.42 / 12}, ['箱'], {price: 71.42}],
  ['nor one by weight', {...bottle, ratio: 1.125, price: '19.0012', basic_price: 16.89}, ['箱'], {price: 202.68}],
])('in another unit, %s', (_, line, units, written) => {
  // Kept at three decimals, 4 bottles would be 0.333 of a box and come back as 3.996. By weight it
  // is the basic price that is exact: 16.89 times 12 is 202.68.
  const form = open(<Unit item={{...item, ratio: 12}} />, line)
  units.forEach(choose)
  expect(form.getValues()).toMatchObject(written)
})

test('a price that was worked out is shown with four decimals, and kept with all', () => {
  const form = open([<Price key="price" />, <Unit key="unit" item={{...item, ratio: 12}} />], {
    ...prices,
    ...rounded,
    ratio: 12,
  })
  choose('瓶')
  expect(screen.getByRole<HTMLInputElement>('textbox').value).toBe('5.9517')
  // The field shows 5.9517, but leaving the rest of the decimals in the form is what brings back
  // 71.42 in the other unit.
  expect(form.getValues('price')).toBe(71.42 / 12)
})

test('goods without a ratio get their price back from another unit', () => {
  const form = open(<Unit item={{...item, ratio: null}} />, {ratio: undefined, basic_price: undefined})
  choose('提')
  // "提" has a ratio of 2 and doubles the price to 120. Were that ratio kept for "箱", which has
  // none, the price would stay there; a missing ratio counts as 1 and gives 60.
  choose('箱')
  expect(form.getValues()).toMatchObject({ratio: 1, price: 60})
})

test.each<[string, OrderLineForm]>([
  ['unit', {unit: '提', ratio: 4, price: 20}],
  ['present', {unit: '箱', present_unit: '提', present_ratio: 4, basic_present_quantity: 20}],
  ['wms', {unit: '提', ratio: 2, price: 60, stock_quantity: '0.999', actual_stock_quantity: '3.500'}],
])('the unit of the batch, chosen as "%s"', (unitType, written) => {
  // Half of 1.9999 is 0.99995 and is cut to "0.999", not rounded up to a stock that isn't there.
  const stock = {basic_stock_quantity: 1.9999, act_basic_stock_quantity: 7}
  const form = open(<Unit item={item} unitType={unitType} />, {
    batch_unit: '提',
    batch_ratio: 4,
    present_quantity: 5,
    ...stock,
  })
  // The batch gives this unit a ratio of 4, the goods one of 2. The line and its present quantity
  // take the 4, so 5 becomes 20 in both; the warehouse takes the 2.
  choose('提')
  expect(form.getValues()).toMatchObject(written)
})

test.each<[string, number | undefined, OrderLineForm]>([
  ['箱', 1.23456, {ratio: 1, price: '1.2346', money: '3.70', basic_quantity: '3.000', stock_quantity: '8.000'}],
  ['瓶', 1.23456, {ratio: 12, price: '14.8147', basic_price: '1.2346', stock_quantity: '0.667', batch_ratio: 1}],
  ['瓶', undefined, {price: '60.0000'}],
  ['箱', 0.335, {money: '1.01'}],
])('a batch in "%s" at %s is applied from a press', (unit, basicPrice, written) => {
  // No field is drawn, and the function is called outside any component, so in spite of its
  // imported name it may not call a React hook.
  const form = open(null)
  // In the line's own unit the batch's ratio of 1 replaces the 12. In another unit the 12 stays:
  // 1.23456 becomes 14.8147, and a stock of 8 becomes 0.667. Without a basic price the old 60 is
  // only formatted, and 3 times 0.335, which is 1.005, is rounded up.
  applyBatch(unit, 1, basicPrice, 8, form)
  expect(form.getValues()).toMatchObject(written)
})
