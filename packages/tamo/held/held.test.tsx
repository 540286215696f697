import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {fireEvent, render, screen} from '@testing-library/react'
import {type ReactNode, useEffect} from 'react'
import {expect, test, vi} from 'vitest'
import {TamoCheckboxGroup} from '../checkbox'
import {TamoSegmentedControl} from '../segmented-control'
import {TamoSelector, TamoSelectorNew} from '../selector'
import {useMirror} from '.'

const options = ['普通', '加急'].map(text => ({label: text, value: text}))

test.each<[string, (value: string) => ReactNode]>([
  ['TamoSelector', value => <TamoSelector option={options} value={value} />],
  ['TamoSelectorNew', value => <TamoSelectorNew options={options} value={value} allowClear={false} />],
  ['TamoSegmentedControl', value => <TamoSegmentedControl value={options} selectKey={value} />],
])('%s shows the next value after a tap on the option that is already chosen', (_, control) => {
  const {rerender} = render(control('普通'))
  fireEvent.click(screen.getByText('普通'))
  rerender(control('加急'))
  const chosen = document.querySelectorAll('[aria-checked=true], [aria-selected=true]')
  expect([...chosen].map(node => node.textContent)).toEqual(['加急'])
})

type Listening = {onChange: (value: unknown) => void}

test.each<[string, (props: Listening) => ReactNode, unknown[]]>([
  ['TamoCheckboxGroup', props => <TamoCheckboxGroup options={options} {...props} />, [['普通'], ['普通', '加急']]],
])('%s keeps both of two choices that a busy phone hands over at once', (_, control, reports) => {
  const onChange = vi.fn()
  render(control({onChange}))
  allAtOnce(() => {
    for (const {label} of options) fireEvent.click(screen.getByText(label))
  })
  expect(onChange.mock.calls.map(([value]) => value)).toEqual(reports)
})

test('an application may set the same value at every draw', () => {
  let draws = 0
  function Control() {
    const [held, setHeld] = useMirror('A')
    useEffect(() => {
      // The limit is for a test that fails, and would go on for ever.
      if (draws++ < 9) setHeld(held)
    })
    return null
  }
  render(<Control />)
  expect(draws).toBe(1)
})
