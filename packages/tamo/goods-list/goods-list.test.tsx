/*
 * Runs the goods browser, or its provider with single pieces, against requests that answer from
 * memory. Most checks read the screen; where the state itself matters, a small reader component
 * hands the context out to the test. The answers name the category they were asked for, so that a
 * text on the screen tells which request it came from.
 */
import {reloadLists} from '@tamo/core/requests'
import {act, fireEvent, render, screen, waitFor} from '@testing-library/react'
import {type ComponentProps, useContext} from 'react'
import {expect, test, vi} from 'vitest'
import {TamoGoodsList} from '.'
import {type GoodsCategory, GoodsListContext, type GoodsListState} from './context'
import {GoodsList} from './GoodsList'
import {SideBar} from './SideBar'
import {TamoGoodsListProvider} from './TamoGoodsListProvider'

const tea = {label: '茶', value: 11}
const drinks = {label: '饮料', value: 1, children: [tea, {label: '果汁', value: 12}]}
const fresh = {label: '生鲜', value: 2, children: null}

type Asked = {pageNum: number; sort?: object; categoryOne?: unknown; categoryTwo?: unknown}
/**
 * The totals differ, 1 for a sub-category and 7 for a whole category, so a chip shows which answer
 * its count was taken from.
 */
const answer = async ({categoryOne, categoryTwo}: Asked) => ({
  content: [`goods of ${categoryTwo ?? categoryOne}`],
  total_elements: categoryTwo ? 1 : 7,
})

/** Without `onEndReached`, as a list in a test is always at its end. */
const browser = (props: ComponentProps<typeof TamoGoodsList<string>>) => (
  <TamoGoodsList
    categoryRequest={async () => [drinks, fresh]}
    productRequest={answer}
    renderProductItem={({item}) => item}
    flatListProps={{onEndReached: null}}
    {...props}
  />
)
const press = (text: string) => fireEvent.click(screen.getByText(text))
const chips = () => screen.getAllByRole('radio').map(chip => chip.textContent)

test('the goods belong to the latest choice, also while its answer is late', async () => {
  // Collects the functions that release the held answers, so the test decides when each arrives.
  const late: (() => void)[] = []
  const productRequest = async (asked: Asked) => {
    if (asked.categoryTwo) await new Promise<void>(resolve => late.push(resolve))
    return answer(asked)
  }
  render(browser({productRequest}))
  await screen.findByText('goods of 1')
  press('茶')
  // The old goods go at once, and the list must not call itself empty while the answer is pending.
  expect(screen.queryByText(/goods of|暂无数据/)).toBeNull()
  await waitFor(() => expect(late).toHaveLength(1))
  press('生鲜')
  await screen.findByText('goods of 2')
  // The answer for 11 arrives only now, after that for 2, and must not take its place.
  await act(async () => late[0]())
  expect(screen.getByText(/goods of/).textContent).toBe('goods of 2')
  // This category has null for children, so only the chip for all remains.
  expect(chips()).toEqual(['全部(7)'])
})

test('"全部" counts the whole category, and nothing once that is unknown', async () => {
  const {rerender} = render(browser({}))
  await screen.findByText('goods of 1')
  press('茶')
  await screen.findByText('goods of 11')
  expect(chips()[0]).toBe('全部(7)')
  // New parameters make the count of 7 outdated, and with a sub-category still chosen no answer
  // tells the new one.
  rerender(browser({productParams: {keyword: '绿'}}))
  await screen.findByText('goods of 11')
  expect(chips()[0]).toBe('全部')
})

// In the first case null and the entry without a value are passed over, and 11 is found among the
// children of 3. In the second the first usable category is 3, which has no children; that 11
// still exists under another category doesn't count.
test.each<[string, unknown[], string]>([
  ['stays among them', [{label: '热饮', value: 3, children: [null, {}, tea]}, null], 'goods of 11'],
  ['goes otherwise', [null, {value: 3}, drinks], 'goods of 3'],
])('with new categories the second level %s', async (_, next, shown) => {
  const {rerender} = render(browser({}))
  await screen.findByText('goods of 1')
  press('茶')
  // A fresh mock, so that its last call can only stem from the new properties.
  const productRequest = vi.fn(answer)
  rerender(browser({productRequest, categoryParams: {store: 2}, categoryRequest: async () => next as GoodsCategory[]}))
  await waitFor(() => expect(productRequest.mock.lastCall?.[0].categoryOne).toBe(3))
  await screen.findByText(shown)
})

test('the side bar begins at its top with newly fetched categories, not with what an application writes into them', async () => {
  // The number serves both as parameter, which triggers the new fetch, and as value of the
  // category.
  const page = (store: number) => (
    <TamoGoodsListProvider categoryParams={store} categoryRequest={async () => [{...drinks, value: store}]}>
      <Reader />
      <SideBar />
    </TamoGoodsListProvider>
  )
  const {rerender} = render(page(1))
  await screen.findByText('饮料')
  const bar = screen.getByRole('tablist')
  bar.scrollTop = 90
  // Changes the label without a fetch, so the options of the request stay the same and the
  // position must hold.
  act(() => state.setCategoryList(categories => categories.map(each => ({...each, label: '饮料 3'}))))
  screen.getByText('饮料 3')
  expect(bar.scrollTop).toBe(90)
  rerender(page(2))
  await screen.findByText('饮料')
  expect(bar.scrollTop).toBe(0)
})

test('a sort option goes up, down and off; equal parameters ask for nothing, and win over the own', async () => {
  const productRequest = vi.fn(answer)
  // Builds a new but equal `productParams` at each call. If that counted as a change, the redraw
  // after each press would add a request to the list checked below.
  const sorted = () => browser({productRequest, categoryRequest: undefined, productParams: {pageSize: 3}})
  const {rerender} = render(sorted())
  for (const label of ['金额', '金额', '金额', '金额', '单价']) {
    await screen.findByText(/goods of/)
    press(label)
    rerender(sorted())
  }
  await screen.findByText(/goods of/)
  // `toEqual` takes an undefined field for an absent one, so the categories that are missing here
  // needn't be listed.
  const sorts = [undefined, ...['ASC', 'DESC', undefined, 'ASC'].map(direction => ({property: 'money', direction}))]
  expect(productRequest.mock.calls.flat()).toEqual(
    [...sorts, {property: 'price', direction: 'ASC'}].map(sort => ({pageNum: 0, pageSize: 3, sort})),
  )
})

test('failed categories are told and offered again', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  // Only the first call fails; the retry gets the categories.
  const categoryRequest = vi.fn(async () => [drinks]).mockRejectedValueOnce(new Error())
  render(browser({categoryRequest}))
  fireEvent.click(await screen.findByText('重试'))
  await screen.findByText('goods of 1')
  expect(screen.queryByRole('alert')).toBeNull()
})

let state: GoodsListState
function Reader() {
  state = useContext(GoodsListContext)
  return null
}

// Two rows come with each of the pages 0 and 1, and none after. A total of 4 is reached with page
// 1; one of 99 never is, so the empty page 2 ends the list.
test.each([
  ['at the total', 4, [0, 1]],
  ['at an empty page', 99, [0, 1, 2]],
  ['at once without a total', undefined, [0]],
])('the pages end %s, and a failed refresh leaves them', async (_, total_elements, numbers) => {
  const productRequest = vi.fn(async ({pageNum}: Asked) => ({content: pageNum < 2 ? [1, 2] : [], total_elements}))
  render(
    <TamoGoodsListProvider productRequest={productRequest}>
      <Reader />
    </TamoGoodsListProvider>,
  )
  // Four turns are more than any case has pages, so the last calls of `loadMore` show that nothing
  // is asked for past the end.
  for (let turn = 0; turn < 4; turn++) {
    await act(() => new Promise(resolve => setTimeout(resolve)))
    await waitFor(() => expect(state.loading).toBe(false))
    act(state.loadMore)
  }
  expect(productRequest.mock.calls.map(([{pageNum}]) => pageNum)).toEqual(numbers)
  const {goodsList} = state
  productRequest.mockRejectedValue(new Error())
  act(state.onRefresh)
  await waitFor(() => expect(state.pages.failed).toBeDefined())
  // The rows loaded before stay although the refresh has failed.
  expect(state.goodsList).toEqual(goodsList)
})

test('quantities that an application writes into the goods outlast a save elsewhere and further pages, up to a pull', async () => {
  // The total of 3 exceeds the two rows that exist, so that page 2 is asked for and comes back
  // empty.
  const productRequest = vi.fn(async ({pageNum}: Asked) => ({
    content: pageNum < 2 ? [{page: pageNum}] : [],
    total_elements: 3,
  }))
  render(
    <TamoGoodsListProvider productRequest={productRequest}>
      <Reader />
      <GoodsList flatListProps={{onEndReached: null}} />
    </TamoGoodsListProvider>,
  )
  await waitFor(() => expect(state.goodsList).toEqual([{page: 0}]))
  act(() => state.setGoodsList(goods => goods.map(each => ({...(each as object), quantity: 3}))))
  act(reloadLists)
  // Leaves time for a reload that would wrongly replace the written quantities.
  await act(() => new Promise(resolve => setTimeout(resolve, 20)))
  expect(state.goodsList).toEqual([{page: 0, quantity: 3}])
  for (const page of [1, 2]) {
    act(state.loadMore)
    await waitFor(() => expect(productRequest.mock.lastCall?.[0].pageNum).toBe(page))
    await waitFor(() => expect(state.loading).toBe(false))
    // Page 1 joins behind the written row, and the empty page 2 changes nothing.
    expect(state.goodsList).toEqual([{page: 0, quantity: 3}, {page: 1}])
  }
  // An application may write null against the types; the list then counts as empty, and a refresh
  // brings the goods back.
  act(() => state.setGoodsList(null as never))
  screen.getByText('暂无数据')
  act(state.onRefresh)
  await waitFor(() => expect(state.goodsList).toEqual([{page: 0}]))
})
