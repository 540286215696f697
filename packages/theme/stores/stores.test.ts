/*
 * Checks the stores through their public face: hooks that read them, starts that stay as they
 * were, and listeners that fail. Variables outside the stores, such as `unit` and `days`, change
 * between steps to show what is read afresh and what is remembered.
 */
import {act, renderHook} from '@testing-library/react'
import {createContext, createElement, useEffect} from 'react'
import {expect, onTestFinished, test, vi} from 'vitest'
import {type StateCreator, useStore} from 'zustand'
import {subscribeWithSelector} from 'zustand/middleware'
import {create} from '.'

test('a selector may give a new record at each look, and read more than the store', () => {
  const useGoods = create<{count: number}>()(() => ({count: 1}))
  let unit = '箱'
  let asked = 0
  const pick = ({count}: {count: number}) => {
    asked++
    return {text: `${count}${unit}`}
  }
  const {result, rerender} = renderHook(() => useGoods(pick))
  expect([result.current.text, asked]).toEqual(['1箱', 1])
  // No state changes here, so only a new drawing can bring the new unit. That asks the selector a
  // second time.
  unit = '瓶'
  rerender()
  expect([result.current.text, asked]).toEqual(['1瓶', 2])
  act(() => useGoods.setState({count: 2}))
  expect(result.current.text).toBe('2瓶')
})

test('what is written into a store reaches neither its next start nor a store that begins alike', () => {
  let days = 1
  const look = createContext('')
  const icon = createElement(look, {value: ''})
  const kept = {made: new Map(), day: new Date(0), count: () => 1, look, icon}
  const start = {
    ...kept,
    rows: [{tags: ['new']}],
    get days() {
      return days
    },
  }
  // Both stores are handed the very same record, so a write into one would show in the other if it
  // weren't copied.
  const [store, sister] = [create(() => start), create(() => start)]
  // The loop sets the outer `days`, which the getter reads: it must still be a getter after
  // copying, or it would stay at 1.
  for (days of [2, 3]) {
    store.getState().rows[0].tags.push('written')
    store.getState().rows.push({tags: []})
    store.setState(store.getInitialState(), true)
    for (const {getState} of [store, sister]) expect(getState()).toEqual({...kept, rows: [{tags: ['new']}], days})
  }
  // Maps, dates, functions, contexts and elements must be passed on as they are, not copied.
  expect(Object.entries(kept).filter(([name, value]) => store.getState()[name as 'made'] !== value)).toEqual([])
  const {rows} = store.getState()
  // Nobody has written since the last reset, so the start is still the same list.
  expect(store.getInitialState().rows).toBe(rows)
})

test('React still ends a page that sets a store at each drawing, however that reads it', () => {
  const useCount = create(() => ({count: 0}))
  const endless = () => {
    const [{count}] = [useStore(useCount), useStore(useCount)]
    useEffect(() => {
      // Enough to tell, and no test that never ends.
      if (count < 1000) useCount.setState({count: count + 1})
    })
  }
  expect(() => renderHook(endless)).toThrow('Maximum update depth')
})

test('with `subscribeWithSelector`, a listener hears of what it picks, and one that throws keeps nothing from it', () => {
  // Must come before the changes below: the listener's error is put off to a timer, and is let out
  // only at the end.
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  const useGoods = create(subscribeWithSelector(() => ({count: 0, unit: '箱'})) as StateCreator<object>)
  const subscribe = useGoods.subscribe as (pick: (goods: {unit: string}) => unknown, listener: () => void) => unknown
  const heard = vi.fn()
  // Fails once `unit` is null. It subscribes first, so its error comes before `heard` has its
  // turn.
  subscribe(({unit}) => unit.length, vi.fn())
  subscribe(({unit}) => unit, heard)
  useGoods.setState({count: 1})
  expect(heard).not.toHaveBeenCalled()
  useGoods.setState({unit: '瓶'})
  useGoods.setState({unit: null})
  expect(heard.mock.calls).toEqual([
    ['瓶', '箱'],
    [null, '瓶'],
  ])
  expect(vi.runAllTimers).toThrow(TypeError)
})
