/*
 * Presses the entries of several choice controls and compares what they report and what they mark
 * as checked. The first test covers the chips alone, the table after it sends seven controls
 * several presses before they can be drawn again, and the rest look at what a control remembers
 * when its parent draws it anew. Checked entries are read from `aria-checked`, so the tests depend
 * on the roles and states the controls give, not on their colours.
 */
import {allAtOnce} from '@tamo/phone/react-native/forTests'
import {fireEvent, render, screen} from '@testing-library/react'
import type {ReactNode} from 'react'
import {FormProvider, useForm} from 'react-hook-form'
import {expect, test, vi} from 'vitest'
import {XFFilterCommodity} from '../../widgets/PickerFilters'
import {CardGrid} from '../Filter/CardGrid'
import {FilterTags} from '../FilterTags'
import {TamoFilterBox} from '../TamoFilterBox'
import {TamoFilterStore} from '../TamoFilterStore'
import {XCheckList} from '../XCheckList'
import {XItemSelect} from '../XItemSelect'
import {XToggleTab} from '../XToggleTab'
import {XTagSelect} from '.'

/**
 * The values are the places 0, 1 and 2, so a mix-up of value and place would stay hidden; the
 * first test therefore puts another entry in front.
 */
const field = [...'abc'].map((name, value) => ({name, value}))
const press = (name: string) => fireEvent.click(screen.getByText(name))
/**
 * Joined in the order of the page, not of the presses: a choice of [2, 0] reads "ac".
 */
const chosen = () => Array.from(document.querySelectorAll('[aria-checked=true]'), node => node.textContent).join('')

test('chips show only what the caller gives, and report their place among all entries', () => {
  const onChange = vi.fn()
  const entries = [{value: 9}, ...field]
  // The entry with value 9 has no name, so it gets no chip, yet it still counts as place 0.
  const {rerender} = render(<XTagSelect isMultiple field={entries} value={[2, 0]} onChange={onChange} />)
  press('b')
  press('c')
  expect(chosen()).toBe('ac')
  expect(screen.getAllByRole('checkbox')).toHaveLength(3)
  // A single choice given as the digits "1" must mark the entry whose value is the number 1.
  rerender(<XTagSelect field={entries} value="1" onChange={onChange} />)
  expect(chosen()).toBe('b')
  press('b')
  // Each call holds the new choice and the place in `entries`, where b is 2 and c is 3. The second
  // starts from [2, 0] again, without the 1 of the first, because the parent never passed the new
  // choice back.
  expect(onChange.mock.calls).toEqual([
    [[2, 0, 1], 2],
    [[0], 3],
    [1, 2],
  ])
  rerender(<XTagSelect field={entries} value="" />)
  expect(chosen()).toBe('')
})

/**
 * For controls that read their field from a surrounding form.
 */
const Form = ({children}: {children: ReactNode}) => <FormProvider {...useForm()}>{children}</FormProvider>
const names = {listName: 'list', setListName: 'set'}
/**
 * Each record carries its letter under every key that one of the controls below may read.
 */
const labelled = [...'abc'].map(label => ({id: label, key: label, name: label, label, value: label}))
const [a, b, c] = labelled

// Columns: the control, the names to press, how to build it, and the first argument expected in
// its last report. In the FilterTags row "全部" takes all three and b then leaves, so a and c
// remain.
test.each<[string, string, (tell: (value: unknown, records?: unknown) => void) => ReactNode, unknown]>([
  ['XTagSelect', 'a b', tell => <XTagSelect isMultiple field={field} onChange={tell} />, [0, 1]],
  ['XCheckList', 'a b', tell => <XCheckList isMultiple field={field} colNames={['name']} onChange={tell} />, [0, 1]],
  [
    'CardGrid',
    'a b',
    tell => <CardGrid multiple formState={{} as never} options={labelled} onChange={tell} />,
    ['a', 'b'],
  ],
  [
    'FilterTags',
    '全部 b',
    tell => (
      <Form>
        <FilterTags multiple isAll name="tags" data={labelled} onChange={tell} />
      </Form>
    ),
    [a, c],
  ],
  [
    'TamoFilterBox',
    'a b',
    tell => <TamoFilterBox isMultiple model={{list: labelled, set: tell}} params={names} />,
    [
      {...a, active: true},
      {...b, active: true},
      {...c, active: false},
    ],
  ],
  // A double tap on what goes takes it out once.
  ['TamoFilterStore', 'a a b', tell => <TamoFilterStore model={{list: labelled, set: tell}} params={names} />, [c]],
  ['XFFilterCommodity', 'a a b', tell => <XFFilterCommodity isMultiple value={labelled} onChange={tell} />, ['c']],
])('%s: "%s", handed over at once by a busy phone, all count', (_, presses, control, told) => {
  const tell = vi.fn()
  render(control(tell))
  // All presses fall into one batch, so a control that worked from the choice it last drew would
  // lose the earlier ones. Checking the last report alone is enough, as it must contain them all.
  allAtOnce(() => presses.split(' ').forEach(press))
  expect(tell.mock.lastCall?.[0]).toEqual(told)
})

test('a check list keeps its presses until the parent draws it again', () => {
  const onChange = vi.fn()
  const list = (readonly = false) => (
    <XCheckList isMultiple readonly={readonly} field={field} colNames={['name']} onChange={onChange} />
  )
  const {rerender} = render(list())
  press('c')
  press('a')
  expect(chosen()).toBe('ac')
  // The new drawing passes no value, so the kept presses go; being readonly, the list also ignores
  // the press on b, and two reports remain.
  rerender(list(true))
  press('b')
  expect(chosen()).toBe('')
  expect(onChange.mock.calls).toEqual([[[2]], [[2, 0]]])
})

// `report` lists the arguments of the single expected call; `afterNewValue` is the letter checked
// once the parent passes 2 instead of 1.
test.each([
  ['XItemSelect', XItemSelect, [0, 'a', 0], 'c'],
  ['XToggleTab', XToggleTab, [0], 'a'],
] as const)('%s keeps a press; only the list follows a new value', (_, Control, report, afterNewValue) => {
  const onChange = vi.fn()
  const {rerender} = render(<Control field={field} value={1} onChange={onChange} />)
  expect(chosen()).toBe('b')
  press('a')
  rerender(<Control field={field} value={1} onChange={onChange} />)
  expect(chosen()).toBe('a')
  rerender(<Control field={field} value={2} onChange={onChange} />)
  expect(chosen()).toBe(afterNewValue)
  expect(onChange.mock.calls).toEqual([report])
})

// With only the first entry there, value 2 matches nothing and a is merely shown, not chosen. That
// is why c can still take over when it arrives.
test('a toggle whose entries come late begins with its value, and keeps a press while they load again', () => {
  const {rerender} = render(<XToggleTab value={2} />)
  rerender(<XToggleTab value={2} field={field.slice(0, 1)} />)
  expect(chosen()).toBe('a')
  rerender(<XToggleTab value={2} field={field} />)
  expect(chosen()).toBe('c')
  press('b')
  rerender(<XToggleTab value={2} field={[]} />)
  rerender(<XToggleTab value={2} field={field} />)
  expect(chosen()).toBe('b')
})
