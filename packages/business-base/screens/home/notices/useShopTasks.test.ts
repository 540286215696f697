/*
 * Takes the hook through a pause, a failed request, a clock set back and an emptied list, on fake
 * timers. The steps build on each other's state and request counts, so their order matters.
 */
import {KmsHttp} from '@tamo/core/requests'
import {act, renderHook} from '@testing-library/react'
import {expect, onTestFinished, test, vi} from 'vitest'
import {useShopTasks} from './useShopTasks'

test('closed tasks come back after five minutes if some remain; a failed request hides none', async () => {
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const post = vi.spyOn(KmsHttp, 'post').mockResolvedValue({code: 0, data: {task_list: [{fid: 1}]}})
  const {result, rerender} = renderHook(useShopTasks, {initialProps: false})
  async function shownAfter(seconds: number) {
    await act(() => vi.advanceTimersByTimeAsync(seconds * 1000))
    return result.current.tasks.length
  }
  function reload() {
    rerender(true)
    rerender(false)
  }

  expect(await shownAfter(1)).toBe(1)
  act(result.current.snooze)
  reload()
  // At 299 seconds the task is hidden. The tick at 300 doesn't exceed the limit yet; the one at
  // 302 does.
  expect([await shownAfter(299), await shownAfter(4)]).toEqual([0, 1])
  // One request on mounting and one after the pause: the reload in between asked for nothing.
  expect(post).toHaveBeenCalledTimes(2)

  post.mockRejectedValueOnce(new Error('cut off'))
  reload()
  expect(await shownAfter(1)).toBe(1)
  expect(post).toHaveBeenCalledTimes(3)

  act(result.current.snooze)
  // An hour back is also further than five minutes from the closing time, so the next tick ends
  // the pause.
  vi.setSystemTime(Date.now() - 3_600_000)
  expect(await shownAfter(3)).toBe(1)

  post.mockResolvedValue({code: 0, data: {task_list: []}})
  act(result.current.snooze)
  expect(await shownAfter(303)).toBe(0)
})
