/*
 * Types into, blurs and steps a number field whose owner keeps the value in state, then checks the
 * text shown and the numbers reported. `open` builds an owner that answers within the same update;
 * `openLate` builds one that answers 200 ms later on a fake timer, so the order of `type` and
 * `pass` decides which answers are still outstanding. Both start from 5, and `onChange` records
 * each report before `held` turns it into what the owner keeps.
 */
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {useState} from 'react'
import {afterEach, beforeEach, describe, expect, test, vi} from 'vitest'
import {TamoNumberInputPro} from '.'

function open(bounds: {min?: number; max?: number}, held = (next?: number) => next) {
  const onChange = vi.fn()
  const Form = () => {
    const [value, setValue] = useState<number | undefined>(5)
    const change = (next?: number) => {
      onChange(next)
      setValue(held(next))
    }
    return <TamoNumberInputPro value={value} onChange={change} {...bounds} />
  }
  render(<Form />)
  const field = screen.getByRole('textbox') as HTMLInputElement
  const type = (value: string) => {
    fireEvent.change(field, {target: {value}})
    return field.value
  }
  return {onChange, field, type}
}

test('typing reports numbers, held to a limit at once unless they may be on their way to it', () => {
  const {onChange, field, type} = open({min: 2, max: 10})
  // With 2 to 10 allowed, '12' becomes '10' at once, since more digits only take it further away,
  // while '1' stays because it may become 10. '1.x' leaves '1.' standing and reports nothing,
  // hence four reports for five texts.
  expect(['', '1.', '1.x', '12', '1'].map(type)).toEqual(['', '1.', '1.', '10', '1'])
  expect(onChange.mock.calls).toEqual([[undefined], [1], [10], [1]])
  fireEvent.blur(field)
  expect(field.value).toBe('2')
  fireEvent.click(screen.getByLabelText('减少'))
  // The fifth report is the blur raising 1 to 2. The step down from 2 is held at 2 and adds no
  // report of its own.
  expect(onChange.mock.calls.slice(4)).toEqual([[2]])
})

test('a touched figure gives way to what is typed', () => {
  const {field} = open({})
  fireEvent.focus(field)
  expect([field.selectionStart, field.selectionEnd]).toEqual([0, 1])
})

test('a minus is left out where nothing can be below 0', () => {
  const {type} = open({min: 0})
  // A leading minus is dropped and the rest kept, but '10-20' is refused as a whole, so the '5'
  // from before it stays.
  expect(['-1298.345', '-', '-5', '10-20'].map(type)).toEqual(['1298.345', '', '5', '5'])
})

test('a field that is left before its last digit is drawn is held to the limits by the whole number', () => {
  const {onChange, field, type} = open({min: 10})
  type('1')
  // Key and blur arrive with no draw between them. A blur that went by the drawn 1 would report 10
  // here; going by 12 it has nothing to correct.
  allAtOnce(() => {
    type('12')
    fireEvent.blur(field)
  })
  allAtOnce(() => {
    type('7')
    fireEvent.blur(field)
  })
  expect(onChange.mock.calls).toEqual([[1], [12], [7], [10]])
  expect(field.value).toBe('10')
})

test('a step that a busy phone hands over at once with a key or another step goes on from it', () => {
  const {onChange, field, type} = open({max: 100})
  const press = (label: string) => fireEvent.click(screen.getByLabelText(label))
  allAtOnce(() => {
    for (const label of ['增加', '增加', '减少']) press(label)
    type('12')
    press('增加')
  })
  // Each step counts from the one before it, not from the drawn 5: 5, 6, 7, back to 6. The key
  // then sets 12, and the last step makes it 13.
  expect(onChange.mock.calls).toEqual([[6], [7], [6], [12], [13]])
  expect(field.value).toBe('13')
})

test("what is typed gives way to its owner's number", () => {
  // This owner turns an emptied field into 0 and anything above 10 into 10. Text such as '-' or
  // '7.0' has to survive that, as the owner's number does not contradict it.
  const {type} = open({}, (next = 0) => Math.min(next, 10))
  expect(['12', '-', '-0.', '7.0', '70'].map(type)).toEqual(['10', '-', '-0.', '7.0', '10'])
})

describe('an owner that is late', () => {
  beforeEach(() => void vi.useFakeTimers())
  afterEach(() => void vi.useRealTimers())
  const pass = (time: number) => act(() => vi.advanceTimersByTime(time))

  /** Tells each number back after 200 ms, as `held` has it. */
  function openLate(bounds: {min?: number; max?: number}, held = (next?: number) => next) {
    const onChange = vi.fn()
    let set: (value?: number) => void = () => {}
    const Form = () => {
      const [value, setValue] = useState<number | undefined>(5)
      // Hands the state setter out of the component, so that a test can change the number without
      // any report from the field.
      set = setValue
      const change = (next?: number) => {
        onChange(next)
        setTimeout(() => setValue(held(next)), 200)
      }
      return <TamoNumberInputPro value={value} onChange={change} {...bounds} />
    }
    render(<Form />)
    const field = screen.getByRole('textbox') as HTMLInputElement
    const type = (value: string) => fireEvent.change(field, {target: {value}})
    return {onChange, field, type, set: (value?: number) => act(() => set(value))}
  }

  // With 150 ms between keys and 200 ms to an answer, the answer to '1' arrives when '12' is
  // already shown. It must not put the older text back.
  test.each([
    [['1', '12', '125'], '125'],
    [['', '0', '0.', '0.5', '0.50'], '0.50'],
    [['56', '5', ''], ''],
  ])('%j, a key every 150 ms, stays as it is typed', (keys, last) => {
    const {field, type} = openLate({})
    for (const text of keys) {
      type(text)
      expect(field.value).toBe(text)
      pass(150)
      expect(field.value).toBe(text)
    }
    pass(2000)
    expect(field.value).toBe(last)
  })

  test('what it refuses stands for a second, what it makes of it shows at once', () => {
    const {field, type} = openLate({}, (next = 0) => Math.min(next, 10))
    type('12')
    pass(190)
    expect(field.value).toBe('12')
    // The owner's 10 was never reported by the field, so it counts as a decision of the owner and
    // replaces '12' as soon as it arrives.
    pass(10)
    expect(field.value).toBe('10')
    // The owner already holds 10 and answers 10 again, so its value does not change and nothing
    // tells the field of the refusal. Only the wait of 1000 ms brings '10' back, which is why 990
    // and 10 are passed separately.
    type('105')
    pass(990)
    expect(field.value).toBe('105')
    pass(10)
    expect(field.value).toBe('10')
  })

  test('another number shows at once, and the late ones of before it touch nothing that is typed after it', () => {
    const {field, type, set} = openLate({})
    type('12')
    type('125')
    set(0)
    expect(field.value).toBe('0')
    pass(100)
    type('7')
    // The answers to '12' and '125' fall due now, 200 ms after they were typed. They have to be
    // known as old reports even after the owner's 0, or 125 would replace the '7'.
    pass(100)
    expect(field.value).toBe('7')
    pass(2000)
    expect(field.value).toBe('7')
  })

  test('a limit holds at once, and a step goes on from what is shown', () => {
    const {onChange, field, type} = openLate({min: 2, max: 100})
    type('125')
    expect(field.value).toBe('100')
    type('1')
    fireEvent.blur(field)
    expect(field.value).toBe('2')
    // No time has passed, so the owner still holds 5. The step has to start from the shown 2 to
    // give 3.
    fireEvent.click(screen.getByLabelText('增加'))
    expect(field.value).toBe('3')
    expect(onChange.mock.calls).toEqual([[100], [1], [2], [3]])
  })

  test('a number shows at once, stepped from a key that was not drawn', () => {
    const {field, type} = openLate({})
    allAtOnce(() => {
      type('12')
      fireEvent.click(screen.getByLabelText('增加'))
    })
    expect(field.value).toBe('13')
  })

  test('a step shows when it is told back, and takes nothing from what is typed meanwhile', () => {
    const {field, type} = openLate({})
    fireEvent.click(screen.getByLabelText('增加'))
    // With nothing typed outstanding, a step waits for the owner: 5 stays until 6 is told back.
    expect(field.value).toBe('5')
    pass(100)
    type('57')
    pass(100)
    expect(field.value).toBe('57')
  })
})
