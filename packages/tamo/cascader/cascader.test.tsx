/*
 * Exercises the cascader through roles and visible names, the way a user meets it, and then the
 * data hook by itself. `show` renders a cascader with a host for floating content and returns
 * `confirmed`, which presses the button and yields what was reported, and `update`, which passes
 * new props. `loading` runs `useCascaderData` with promises that each test settles by hand, so
 * replies can arrive in a chosen order.
 */
import {FloatingHost} from '@tamo/theme/floating'
import {act, fireEvent, render, renderHook, screen, within} from '@testing-library/react'
import {memo, useState} from 'react'
import {Keyboard} from 'react-native'
import {expect, test, vi} from 'vitest'
import {TamoCascader, type TamoCascaderProps, useCascaderData} from '.'

vi.spyOn(console, 'debug').mockImplementation(() => {})

const node = (value: string, ...children: object[]) => ({label: value, value, children})
/**
 * Has no `children` key, unlike `node`, whose leaves carry an empty array; `isLeaf: false` marks
 * it as a group still to be loaded.
 */
const lazy = (value: string) => ({label: value, value, isLeaf: false})
const options = [node('A', node('a1'), node('a2'), node('a3')), {...node('b'), disabled: true}, node('c')]

/**
 * The first match is taken because a node can show both among the hits and in the list.
 */
const box = (name: string) => screen.getAllByRole('checkbox', {name})[0]
const press = (name: string | RegExp) => fireEvent.click(screen.getAllByRole('button', {name})[0])
const type = (value: string) => fireEvent.change(screen.getByRole('textbox'), {target: {value}})

/**
 * `more` is laid over the first props and isn't remembered: a second `update` starts from those
 * first props again, so options given in the one before are gone unless repeated.
 */
function show(props: TamoCascaderProps) {
  const onChange = vi.fn()
  const page = (more?: TamoCascaderProps) => (
    <>
      <TamoCascader visible options={options} onChange={onChange} {...props} {...more} />
      <FloatingHost />
    </>
  )
  const {rerender} = render(page())
  // Checks first that nothing was reported before the press. `pop` then takes the call off the
  // record, so the same check holds when this is used again in one test. The result is undefined
  // if the press reported nothing.
  function confirmed() {
    expect(onChange).not.toHaveBeenCalled()
    press('确定')
    return onChange.mock.calls.pop()?.[0]
  }
  return {confirmed, update: (more: TamoCascaderProps) => rerender(page(more))}
}

// A step is a box to tick, or with ">" a group to open.
test.each<[TamoCascaderProps, string, unknown]>([
  [{}, '全选', ['a1', 'a2', 'a3', 'b', 'c']],
  [{checkStrictly: true}, '全选', ['A', 'b', 'c']],
  [{checkStrictly: true, allowParentSelection: false}, 'A c', ['c']],
  [{value: ['c'], maxCount: 2}, '全选', ['c', 'a1']],
  [{maxCount: 2}, 'A c', ['a1', 'a2']],
  [{maxCount: 2}, 'A A c', ['c']],
  [{value: ['A'], maxCount: 2}, '', ['a1', 'a2']],
  [{value: ['A', 'unloaded']}, '>A a2', ['a1', 'a3', 'unloaded']],
  [{value: ['A', 'c']}, '>A 全不选', ['c']],
  [{value: ['c', 'a1'], returnParentWhenAllChildrenSelected: true}, 'A', ['c', 'A']],
  [
    {value: [{label: 'X', value: 9}], labelInValue: true},
    'c',
    [
      {label: 'X', value: 9},
      {label: 'c', value: 'c'},
    ],
  ],
])('several with %j: %s', (props, steps, reported) => {
  const {confirmed} = show({multiple: true, ...props})
  // Splitting an empty string gives one empty step, which the filter drops, so that case confirms
  // at once. In '>A a2' the arrow of A is pressed and then the box of a2: starting from A, a1 and
  // a3 remain, and a value missing from the tree is kept.
  for (const step of steps.split(' ').filter(Boolean)) {
    if (step.startsWith('>')) press(`展开${step.slice(1)}`)
    else fireEvent.click(box(step))
  }
  expect(confirmed()).toEqual(reported)
})

test('a pick that new options lack keeps its label, or gets a newer one from its owner', () => {
  const {confirmed, update} = show({multiple: true, labelInValue: true})
  fireEvent.click(box('c'))
  // Each round replaces the options with a single node, so c is no longer among them when d is
  // ticked, nor d when e is.
  for (const found of ['d', 'e']) {
    update({options: [node(found)]})
    fireEvent.click(box(found))
  }
  const [c, d, e] = ['c', 'd', 'e'].map(value => ({label: value, value}))
  expect(confirmed()).toEqual([c, d, e])
  // With no options at all, the label of c comes from the owner's new value, while the bare 'd'
  // must get its label from the earlier pick.
  update({options: [], value: [{label: 'new', value: 'c'}, 'd']})
  expect(confirmed()).toEqual([{label: 'new', value: 'c'}, d])
})

test('what is unticked among the selected items counts only with their own "确定"', () => {
  const {confirmed, update} = show({multiple: true, value: ['a1', 'c']})
  const panel = () => within(screen.getByRole('dialog', {name: '已选中项'}))
  // Waits for a count of 2, so its second use also proves that the first untick changed nothing
  // outside the panel.
  const untick = () => {
    press(/已选.*2项/)
    fireEvent.click(panel().getByText('A/a1'))
  }
  untick()
  press('收起已选中项')
  // a1 is still selected and a2 and a3 are not, hence mixed: closing by the mask dropped the
  // untick.
  expect(box('A').getAttribute('aria-checked')).toBe('mixed')
  untick()
  fireEvent.click(panel().getByText('确定'))
  // A new array with the same content as the owner's earlier value must not undo the pick; the
  // empty one below differs and does replace it.
  update({value: ['a1', 'c']})
  expect(confirmed()).toEqual(['c'])
  update({value: []})
  expect(confirmed()).toEqual([])
})

// The last number is how often `onSelect` is called. A hit on a parent that may not be selected
// reports nothing, and with `maxCount` 1 already used up by c, the hit on a2 is refused: c stays
// and `onSelect` is silent.
test.each<[TamoCascaderProps, string, unknown, number]>([
  [{}, 'A > a2', 'a2', 1],
  [{allowParentSelection: false}, 'A', undefined, 0],
  [{multiple: true, maxCount: 1, value: ['c']}, 'A > a2', ['c'], 0],
])('a search hit with %j', (props, hit, reported, selects) => {
  const onSelect = vi.fn()
  const {confirmed} = show({...props, onSelect})
  type('A')
  const hits = within(screen.getByRole('group', {name: '搜索结果'}))
  // A and its three children make the four.
  hits.getByText('4项')
  fireEvent.click(hits.getAllByText(hit)[0])
  expect(confirmed()).toEqual(reported)
  expect(onSelect).toHaveBeenCalledTimes(selects)
})

test('a pick among the hits puts the keyboard away, which covers "确定"', () => {
  show({multiple: true})
  act(() => screen.getByPlaceholderText('搜索内容').focus())
  type('a2')
  expect(Keyboard.isVisible()).toBe(true)
  fireEvent.click(screen.getByRole('checkbox', {name: 'a2'}))
  expect(Keyboard.isVisible()).toBe(false)
})

test('opens on the level of its value, also when the options come late', () => {
  const {update} = show({value: 'a2', options: undefined})
  // Until now the value had no options to be found in; their arrival must lead to the level of a2.
  update({options})
  expect(screen.getByRole('radio', {checked: true}).getAttribute('aria-label')).toBe('a2')
  // Going up must hold although a2 is still picked, so c from the top level has to be there.
  fireEvent.click(screen.getByRole('link', {name: '省份'}))
  screen.getByRole('radio', {name: 'c'})
})

test('a node opens when loaded, though new options came meanwhile and another is picked', async () => {
  // Builds new objects at each call, so the loaded node can't be recognised by identity after the
  // update.
  const fresh = () => [node('c'), lazy('L')]
  const {update} = show({value: 'c', options: fresh(), loadData: async () => [node('loaded')]})
  press('展开L')
  update({options: fresh()})
  await screen.findByRole('radio', {name: 'loaded'})
})

test('an inline `onSearch` may set the options', () => {
  // The ninth call stops setting state, so an endless loop would show up as a wrong count and not
  // as a hang.
  let calls = 0
  function Owner() {
    const [found, setFound] = useState(options)
    return <TamoCascader options={found} onSearch={() => ++calls < 9 && setFound([...options])} />
  }
  render(<Owner />)
  expect(calls).toBe(1)
})

test('`onOpenChange` is told once of each change, at its latest, though it sets state at every call', () => {
  const told: string[] = []
  // React keeps the first effect events of what an application wraps so.
  const Cascader = memo(TamoCascader)
  function Owner({visible}: {visible: boolean}) {
    const [calls, setCalls] = useState(0)
    // Each entry holds the `calls` of the render whose callback ran: '1 true' shows that the
    // newest one was used after the state change. `push` returns the new length, which caps the
    // state changes.
    const onOpenChange = async (open: boolean) => {
      if (told.push(`${calls} ${open}`) < 9) setCalls(calls + 1)
    }
    return <Cascader visible={visible} onOpenChange={onOpenChange} />
  }
  const {rerender, unmount} = render(<Owner visible={false} />)
  for (const visible of [true, false]) rerender(<Owner visible={visible} />)
  unmount()
  expect(told).toEqual(['0 false', '1 true', '2 false'])
})

function loading(first: object[]) {
  // Holds the resolvers in the order of the requests, so `arrive(1)` can answer the second before
  // the first.
  const replies: ((children: object[]) => void)[] = []
  const loadData = () => new Promise<object[]>(resolve => replies.push(resolve))
  const {result, rerender} = renderHook(options => useCascaderData({options, loadData}), {initialProps: first})
  return {
    replies,
    rerender,
    // `void` discards the handler's result, so `act` gets no promise and stays synchronous;
    // `arrive` is async to let the reply's follow-up work finish.
    open: (place: number) => act(() => void result.current.handleArrowPress(result.current.currentOptions[place])),
    back: () => act(() => result.current.handleBreadcrumbPress(-1)),
    arrive: (request: number, ...children: object[]) => act(async () => replies[request](children)),
    shown: () => result.current.currentOptions.map(({value}) => value).join(),
  }
}

test('of two loads the one pressed last opens, and both are kept', async () => {
  const {replies, open, back, arrive, shown} = loading([lazy('A'), lazy('B')])
  // Presses A, B and B again; the repeated press joins the request under way, leaving two. The
  // reply for A then opens nothing, since B was pressed last.
  for (const place of [0, 1, 1]) open(place)
  expect(replies).toHaveLength(2)
  await arrive(0, node('a'))
  expect(shown()).toBe('A,B')
  await arrive(1, lazy('B'))
  // A child with its parent's value is a node of its own.
  open(0)
  await arrive(2, node('b'))
  expect(shown()).toBe('b')
  // Back on the top level, A opens straight to the child that arrived earlier, without another
  // reply.
  back()
  open(0)
  expect(shown()).toBe('a')
})

test('new options show their own children, and keep loaded ones only where they give none', async () => {
  const {rerender, open, arrive, shown} = loading([node('A', lazy('a'))])
  const down = (...options: object[]) => {
    rerender(options)
    open(0)
    open(0)
    return shown()
  }
  open(0)
  open(0)
  await arrive(0, node('loaded'))
  // The lazy a brings no children, so the loaded ones carry over. In the next case its own
  // children win, and in the last its empty array counts as given, so there is nothing to open and
  // the level stays at a and new.
  expect(down(node('A', lazy('a')))).toBe('loaded')
  expect(down(node('A', {...lazy('a'), children: [node('given')]}))).toBe('given')
  expect(down(node('A', node('a'), node('new')))).toBe('a,new')
})
