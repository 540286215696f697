/*
 * Renders cells on their own and drives them through the shared stores, reading the result from
 * the text content, the mocked calls and the render counts. The add and delete functions are
 * replaced by mocks, so an edit leaves the favourites in the store as the test set them.
 */
import {addApps, deleteApps} from '@tamo/core/common-apps'
import {dayjs} from '@tamo/core/dates'
import {authModel} from '@tamo/core/session'
import {bmsModal, useWarningStore, useWorkbenchStore} from '@tamo/core/stores'
import {PushNativeMapManager} from '@tamo/phone/site-map'
import type {SiteMap} from '@tamo/phone/site-map/types'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {Profiler} from 'react'
import {beforeEach, expect, test, vi} from 'vitest'
import {ApplicationIndex} from './ApplicationIndex'

vi.mock('@tamo/core/common-apps', () => ({addApps: vi.fn(), deleteApps: vi.fn()}))

const onPress = vi.fn()
const press = (name: string) => fireEvent.click(screen.getByLabelText(name))
const daysAgo = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD')

// The stores and the mock outlive a test, so edit mode, favourites and recorded presses would leak
// into the next one without this.
beforeEach(() => {
  onPress.mockClear()
  useWorkbenchStore.setState({isEdit: false, quickAccessApps: []})
})

// Day 30 still counts as new and day 31 doesn't. The row with "soon" has a date that can't be
// parsed, and counts that belong to other names, so it stays unmarked.
test.each([
  ['补货', {createTime: daysAgo(30)}, 'NEW!'],
  ['补货', {createTime: daysAgo(31)}, ''],
  ['补货', {createTime: 'soon', bills: 3, num: 5}, ''],
  ['月度对账单', {bills: 0}, ''],
  ['月度对账单', {bills: 3}, '3'],
  ['效期检查（新）', {num: 5, prompt: true}, '新预警'],
  ['效期检查（新）', {num: 1000}, '999+'],
] as [string, {createTime?: string; bills?: number; num?: number; prompt?: boolean}, string][])(
  '%s with %j is marked "%s", but not in edit mode',
  (text, {createTime, bills = 0, num = 0, prompt = false}, mark) => {
    bmsModal.setState({monthCount: bills})
    useWarningStore.setState({warningObj: {num, prompt}})
    const {container} = render(<ApplicationIndex route="A" text={text} createTime={createTime} onPress={onPress} />)
    // Compares the whole text, so a mark too many fails as well as a missing one.
    expect(container.textContent).toBe(text + mark)
    act(() => useWorkbenchStore.setState({isEdit: true}))
    expect(container.textContent).toBe(text)
  },
)

test('in edit mode only the badges react, and a new favourite redraws no other cell', () => {
  const drawn = vi.fn()
  render(
    (['module', 'module', 'access'] as const).map((type, place) => {
      const name = 'ABC'[place]
      return (
        <Profiler key={name} id={name} onRender={id => drawn(id)}>
          <ApplicationIndex type={type} route={`App.${name}`} text={name} onPress={onPress} />
        </Profiler>
      )
    }),
  )
  press('A')
  act(() => useWorkbenchStore.setState({isEdit: true}))
  // B's own face is at rest in edit mode, so its tap must leave no trace in onPress, while the
  // corner buttons act on A and C.
  for (const name of ['B', '添加A', '移除C']) press(name)
  expect(onPress.mock.calls).toEqual([['App.A']])
  expect(addApps).toHaveBeenCalledExactlyOnceWith('App.A')
  expect(deleteApps).toHaveBeenCalledExactlyOnceWith('App.C')

  // Drops the draws so far. Then A goes from "add" to "nothing", while B stays at "add" and C, a
  // favourite cell, at "remove".
  drawn.mockClear()
  act(() => useWorkbenchStore.setState({quickAccessApps: ['App.A']}))
  expect(drawn.mock.calls).toEqual([['A']])
  expect(screen.queryByRole('button', {name: '添加A'})).toBeNull()
})

test('two taps on the site map hand over one record, with the rights of the person', () => {
  const open = vi.spyOn(PushNativeMapManager as SiteMap, 'OpenAMap').mockReturnValue()
  const authorities = [{id: 1, path: '小区户数及大门视野', action: '查询', app_type: 'KMS'}]
  authModel.setUserInfos({id: 7, authorities})
  render(<ApplicationIndex route="RemoteAppSds.FlagPlant" text="插旗系统" onPress={onPress} />)
  press('插旗系统')
  press('插旗系统')
  // Arrays must match in length here too, so a second opening would fail, not just a wrong record.
  expect(open.mock.calls).toMatchObject([[{userId: 7, queryHouseDoor: true, queryPoint: false}]])
  expect(onPress).not.toHaveBeenCalled()
})
