import {systemWindows} from '@tamo/phone/system-windows'
import {beforeEach, expect, test, vi} from 'vitest'
import {askForWindow, windowEnded, windowStore} from './windowTurns'

const stageOf = (id: string) => windowStore.getState().windows.find(window => window.id === id)?.stage
const wait = (ms: number) => vi.advanceTimersByTimeAsync(ms)

beforeEach(async () => {
  vi.useFakeTimers()
  askForWindow('sheet', true)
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
  await wait(900)
  expect([stageOf('sheet'), stageOf('next')]).toEqual(['leaving', 'waiting'])
  await wait(100)
  expect([stageOf('sheet'), stageOf('next')]).toEqual([undefined, 'opening'])
})

test('a picker waits for a window that leaves, and the sheet beneath leaves a second after the choice', async () => {
  askForWindow('menu', true, 'sheet')
  await wait(0)
  windowEnded('menu', 'opening')
  askForWindow('menu', false)
  const pick = vi.fn(async () => 'file')
  systemWindows.open(pick, 'leaving')
  await wait(500)
  expect(pick).not.toHaveBeenCalled()
  windowEnded('menu', 'leaving')
  await wait(100)
  expect(pick).toHaveBeenCalled()

  askForWindow('sheet', false)
  await wait(900)
  expect(stageOf('sheet')).toBe('open')
  await wait(100)
  expect(stageOf('sheet')).toBe('leaving')
})
