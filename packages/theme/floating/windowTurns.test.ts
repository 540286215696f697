/*
 * Runs the turns of windows on a fake clock, with the tests in the part of the phone:
 * `windowEnded` tells that a window has come in or gone, and leaving it out shows what the time
 * limits do. Each test starts with an open sheet. The store belongs to the module and outlives a
 * test, so it is emptied after each.
 */
import {systemWindows} from '@tamo/phone/system-windows'
import {beforeEach, expect, test, vi} from 'vitest'
import {floating} from './store'
import {askForWindow, windowEnded, windowStore} from './windowTurns'

const stageOf = (id: string) => windowStore.getState().windows.find(window => window.id === id)?.stage
const wait = (ms: number) => vi.advanceTimersByTimeAsync(ms)

beforeEach(async () => {
  vi.useFakeTimers()
  askForWindow('sheet', true)
  // `askForWindow` only notes the window as waiting, and it opens in a microtask. Told before
  // that, its end would change nothing.
  await wait(0)
  windowEnded('sheet', 'opening')
  return () => {
    windowStore.setState({windows: []})
    vi.useRealTimers()
  }
})

test('a window that never tells its end holds up the next for a second', async () => {
  askForWindow('sheet', false)
  askForWindow('next', true)
  // The sheet's limit of 1000 ms started when it began to leave. At 900 ms it still holds its
  // place, at 1000 ms it counts as gone and `next` opens.
  await wait(900)
  expect([stageOf('sheet'), stageOf('next')]).toEqual(['leaving', 'waiting'])
  await wait(100)
  expect([stageOf('sheet'), stageOf('next')]).toEqual([undefined, 'opening'])
})

test('a window that never comes in asks again, with more patience each time', async () => {
  askForWindow('alert', true, 'sheet')
  const seen: string[] = []
  // The first try ends at about 1.5 s and the second runs from 2.5 to 5.5 s, so the looks at 2 and
  // 6 s fall into the pauses. The third, from 6.5 s, outlasts the loop.
  for (let second = 1; second <= 12; second++) {
    await wait(1000)
    seen.push(stageOf('alert') === 'opening' ? 'o' : '-')
  }
  // For 1.5, 3 and 6 seconds, with a second between them.
  expect(seen.join('')).toBe('o-ooo-oooooo')
  // Coming in clears the timer of the running try, so the window is still open long after that
  // would have ended.
  windowEnded('alert', 'opening')
  await wait(10_000)
  expect(stageOf('alert')).toBe('open')
})

test('a question has a refused sheet, in which it lies, try again at once', async () => {
  askForWindow('refused', true, 'sheet')
  // By now the first try was refused and the second is under way. Only an entry on the `dialog`
  // layer cuts it short, and the window has to leave before it can be asked for anew.
  await wait(3000)
  floating.show('提示')
  expect(stageOf('refused')).toBe('opening')
  floating.show('确定删除吗？', {layer: 'dialog'})
  expect(stageOf('refused')).toBe('leaving')
  floating.closeAll()
})

test('a picker waits for a window that leaves, and its answer and the sheet beneath wait until it has gone', async () => {
  askForWindow('menu', true, 'sheet')
  await wait(0)
  windowEnded('menu', 'opening')
  askForWindow('menu', false)
  const pick = vi.fn(async () => 'file')
  const answered = vi.fn()
  systemWindows.open(pick, 'leaving').then(answered)
  // The menu is still leaving, and `open` looks again every 100 ms until nothing moves.
  await wait(500)
  expect(pick).not.toHaveBeenCalled()
  windowEnded('menu', 'leaving')
  await wait(100)
  expect(pick).toHaveBeenCalled()

  askForWindow('sheet', false)
  // `pick` has answered, but the picker takes up to 1000 ms to go. Until then the sheet keeps its
  // stage, as it can't leave from under a window of the system's.
  await wait(900)
  expect([stageOf('sheet'), answered.mock.calls]).toEqual(['open', []])
  await wait(100)
  expect([stageOf('sheet'), answered.mock.calls]).toEqual(['leaving', [['file']]])
})
