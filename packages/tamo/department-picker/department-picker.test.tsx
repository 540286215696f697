/*
 * Checks the tree and list helpers directly, and the picker through the screen, by role and name.
 * The five `records` serve every test, so the counts and names expected below hang on them. `open`
 * renders the picker over a stubbed request and returns the `onOk` spy, while `press` waits until
 * its control appears, which lets each step follow the load or redraw before it.
 */
import {FloatingHost} from '@tamo/theme/floating'
import {fireEvent, render, screen} from '@testing-library/react'
import type {ComponentProps} from 'react'
import {expect, test, vi} from 'vitest'
import {buildDepartmentTree, type DepartmentRecord, getDepartmentListAllChildren, TamoDepartmentPicker} from '.'

/**
 * Children stand before their parents, 4 has neither name nor parent, and the parent of 5 is not
 * in the list, so four of the five can be reached.
 */
const records = [
  {id: 3, parent_id: 2, name: '丙组', level: 3},
  {id: 1, parent_id: 0, name: '甲', level: 1},
  {id: 4, level: 1},
  {id: 2, parent_id: 1, name: '乙', level: 2},
  {id: 5, parent_id: 9, name: '孤组', level: 2},
]

test('the tree and the flat list hold what can be reached from the top, in any order of the records', () => {
  expect(buildDepartmentTree(records)).toMatchObject([{id: 1, children: [{id: 2, children: [{id: 3}]}]}, {id: 4}])
  // The text '1' is not the map key 1, so 6 finds no parent. The second 1, lying under 3, would
  // close the ring 1, 2, 3, 1, and is skipped because its id was seen.
  const odd = [
    {id: 6, parent_id: '1'},
    {id: 1, parent_id: 3},
  ] as DepartmentRecord[]
  const paths = getDepartmentListAllChildren([...records, ...odd]).map(({path}) => path?.join('/'))
  expect(paths).toEqual(['甲', '甲/乙', '甲/乙/丙组', '未命名部门'])
})

function open(props: Partial<ComponentProps<typeof TamoDepartmentPicker>>) {
  const onOk = vi.fn()
  // The null and the entry without an id have to drop out in loading, or "全选" below would count
  // more than four.
  const request = async () => ({code: 0, data: [...records, null, {}] as DepartmentRecord[]})
  render(
    <>
      <TamoDepartmentPicker modalVisible request={request} onOk={onOk} {...props} />
      <FloatingHost />
    </>,
  )
  return onOk
}
const press = async (role: string, name: string) => fireEvent.click(await screen.findByRole(role, {name}))
const search = (value: string) => fireEvent.change(screen.getByPlaceholderText('搜索内容'), {target: {value}})

test('a barred level takes no tick, but "全选" takes all, whatever is searched', async () => {
  const onOk = open({disabledLevel: '1', value: [3]})
  await press('checkbox', '甲')
  await press('button', '甲的下级')
  await press('checkbox', '乙')
  await press('button', '确定（2）')
  // The ids keep the order of choosing, 3 before 2, while the records follow the flat list.
  expect(onOk).toHaveBeenLastCalledWith([3, 2], [expect.objectContaining({id: 2}), expect.objectContaining({id: 3})])
  search('丙')
  await press('checkbox', '全选')
  await press('button', '确定（4）')
  expect(onOk.mock.lastCall?.[0]).toEqual([1, 2, 3, 4])
})

test('a hit is chosen with its path, and the level from before comes back after the search', async () => {
  const onOk = open({multiple: false})
  await press('button', '甲的下级')
  search('组')
  await press('radio', '甲/乙/丙组')
  expect(onOk).toHaveBeenCalledWith([3], [{...records[0], path: ['甲', '乙', '丙组']}])
  expect(screen.queryByRole('link')).toBeNull()
  search('')
  await screen.findByRole('radio', {name: '乙'})
})

test('at the next opening, a late reply leaves the person on their level', async () => {
  const answers: ((list: DepartmentRecord[]) => void)[] = []
  const request = () =>
    new Promise<{code: number; data: DepartmentRecord[]}>(resolve => answers.push(data => resolve({code: 0, data})))
  // The explicit undefined overrides the `modalVisible` set in `open`, so the picker's own button
  // has to open it.
  open({request, modalVisible: undefined})
  await press('button', '点击选择')
  answers[0](records)
  await press('button', '甲的下级')
  await press('button', '确定（0）')
  // This opening sends a second request, answered further down. Until then the list from the first
  // one stays in use.
  await press('button', '点击选择')
  await press('button', '甲的下级')
  answers[1]([...records, {id: 6, parent_id: 1, name: '丁', level: 2}])
  // 丁 lies under 甲, so it shows here only if the reply did not lead back to the top level.
  await screen.findByRole('checkbox', {name: '丁'})
})

test('a load that fails, is refused or has no list is told and repeated, and its token stays out of the log', async () => {
  const log = vi.spyOn(console, 'warn').mockImplementation(() => {})
  const request = vi
    .fn()
    .mockRejectedValueOnce(Object.assign(new Error('lost'), {config: {token: 'secret'}}))
    .mockResolvedValueOnce({code: 9, msg: '正在维护'})
    .mockResolvedValueOnce({code: 0})
    .mockResolvedValue({code: 0, data: records})
  open({request})
  for (const told of [/操作失败/, /正在维护/, /没有收到/]) {
    await screen.findByText(told)
    await press('button', '重试')
  }
  await screen.findByRole('checkbox', {name: '甲'})
  // The rejection alone is logged, by its message. The two bad replies are resolved promises, and
  // are turned down only after the logging step.
  expect(log.mock.calls.filter(([text]) => text === 'Request failed:')).toEqual([['Request failed:', 'lost']])
})
