/*
 * Runs the picker filters against a faked navigation: a test presses a chip, puts a pick into the
 * page parameters as a selection screen would, renders again and checks what was reported or
 * shown. The mutable page object plays the current route. Object identity and the route key matter
 * here, because usePicks remembers returned records by both.
 */
import {jsonStorage, USER_INFO_KEY} from '@tamo/core/storage'
import {fireEvent, render, screen} from '@testing-library/react'
import {beforeEach, expect, test, vi} from 'vitest'
import {XFFilterBuyer, XFFilterCommodity, XFFilterStore} from '.'

const {page} = vi.hoisted(() => ({page: {key: '', name: 'Orders', params: {} as object}}))
const navigate = vi.fn()
vi.mock('@react-navigation/native', async original => ({
  ...(await original<object>()),
  useNavigation: () => ({navigate}),
  useRoute: () => ({...page}),
}))

let pages = 0
beforeEach(() => {
  // The notes on senders, taken records and emptied pages live at module level and use the route
  // key, so a new key keeps one test from affecting the next.
  page.key = `Orders-${++pages}`
  page.params = {}
})

const onChange = vi.fn()
const press = (name: string, place = 0) => fireEvent.click(screen.getAllByText(name)[place])
/**
 * Each call makes a new record object, which counts as a new return even with the same id.
 */
const picks = (name: string, id: number) => ({[`${name}Id`]: id, [name]: {id, name: `${name}${id}`}})

test('the same record is taken again after clearing, but not by a block that is mounted again', () => {
  const filter = () => <XFFilterBuyer navigation={{navigate}} route={{...page}} onChange={onChange} />
  const {rerender, unmount} = render(filter())
  for (const _ of 'ab') {
    press('选择')
    page.params = picks('buyer', 1)
    rerender(filter())
    press('buyer1')
  }
  const record = {id: 1, name: 'buyer1'}
  expect(onChange.mock.calls).toEqual([
    [1, record],
    [null, {}],
    [1, record],
    [null, {}],
  ])
  // The block mounted next is no sender, and the record is already noted as taken on this page, so
  // it is left alone.
  unmount()
  render(filter())
  expect(screen.queryByText('buyer1')).toBeNull()
})

test('two blocks of a kind take their own record each, once', () => {
  const own = [1, 2].map(id => ({...page, params: picks('buyer', id)}))
  const filters = () => own.map((route, at) => <XFFilterBuyer key={at} route={route} onChange={onChange} />)
  onChange.mockClear()
  const {rerender} = render(filters())
  rerender(filters())
  expect(onChange.mock.calls.map(([id]) => id)).toEqual([1, 2])
})

test('a record that a selection screen keeps is taken again after another', () => {
  const filter = () => <XFFilterBuyer route={{...page}} onChange={onChange} />
  const {rerender} = render(filter())
  // Without a navigation the press opens nothing, but it still registers this block as the sender,
  // which lets it take the first record a second time.
  press('选择')
  onChange.mockClear()
  const [one, other] = [picks('buyer', 1), picks('buyer', 2)]
  for (const params of [one, other, one]) {
    page.params = params
    rerender(filter())
  }
  expect(onChange.mock.calls.map(([id]) => id)).toEqual([1, 2, 1])
})

test('what came while no block was there is taken by the first that is mounted, on each page', () => {
  page.params = picks('buyer', 1)
  const filter = () => <XFFilterBuyer route={{...page}} />
  render(filter()).unmount()
  // A record is noted as taken per page, so under another key the same object counts as untaken.
  page.key += '-next'
  render(filter())
  screen.getByText('buyer1')
})

test('of two blocks for people, the one that asked gets the pick', () => {
  const filters = () => (
    <>
      <XFFilterBuyer navigation={{navigate}} route={{...page}} />
      <XFFilterBuyer title="督导" navigation={{navigate}} route={{...page}} />
    </>
  )
  const {rerender} = render(filters())
  // Without this press the first block would take the pick, since its effect runs first.
  press('选择', 1)
  page.params = picks('buyer', 1)
  rerender(filters())
  expect(screen.getByRole('group', {name: '采购员'}).textContent).toBe('采购员全部选择')
  expect(screen.getByRole('group', {name: '督导'}).textContent).toBe('督导buyer1选择')
})

test('a screen that picks one adds to several, each once', () => {
  const filter = () => <XFFilterCommodity isMultiple route={{...page}} onChange={onChange} />
  const {rerender} = render(filter())
  onChange.mockClear()
  for (const id of [1, 2, 1]) {
    page.params = picks('commodity', id)
    rerender(filter())
  }
  // The second 1 is a new record, but its id is already held, so nothing is reported for it.
  expect(onChange.mock.calls.map(([ids]) => ids)).toEqual([[1], [1, 2]])
  press('commodity1')
  expect(onChange).toHaveBeenLastCalledWith([2], [{id: 2, name: 'commodity2'}])
})

test('each store block takes the picks with its own field, also when earlier parameters are still there', () => {
  const filters = () => (
    <>
      <XFFilterStore title="调出" onChange={onChange} />
      <XFFilterStore title="调入" field="into" onChange={onChange} />
    </>
  )
  const {rerender} = render(filters())
  onChange.mockClear()
  for (const field of ['into', undefined]) {
    // The explicit undefined overwrites the 'into' left from the first round, which makes the pick
    // belong to the block without a field.
    page.params = {...page.params, ...picks('store', 1), field}
    rerender(filters())
  }
  expect(onChange.mock.calls.map(([id, , field]) => [id, field])).toEqual([
    [1, 'into'],
    [1, undefined],
  ])
})

test.each([
  {name: 'begins with the own store', value: null, stored: {id: 5, name: '自己的店'}, text: '自己的店'},
  {name: 'stays empty without one', value: [], stored: undefined, text: ''},
  {name: 'stays empty without a value', value: undefined, stored: {id: 5, name: '自己的店'}, text: ''},
])('a block for several stores $name', async ({value, stored, text}) => {
  await jsonStorage.setItem(USER_INFO_KEY, {store_info: stored})
  const onInit = vi.fn()
  const filter = <XFFilterStore isMultiple value={value} onInit={onInit} />
  const {unmount} = render(filter)
  await vi.waitFor(() => expect(screen.getByRole('group').textContent).toBe(`门店${text}选择`))
  expect(onInit.mock.calls).toEqual(text ? [[[stored]]] : [])
  if (!text) return

  // Taking out the last store marks this page as emptied, and the mark outlives the block.
  press(text)
  unmount()
  render(filter)
  // The stored store is read asynchronously, so one that came back would show only after this
  // wait.
  await new Promise(resolve => setTimeout(resolve))
  expect(screen.queryByText(text)).toBeNull()
})
