/*
 * Checks which presses on the back icon count, by mixing key events with two kinds of press. One
 * mock serves throughout, so the expected calls add up from step to step.
 */
import {emit} from '@tamo/phone/events'
import {renderHook} from '@testing-library/react'
import type {GestureResponderEvent} from 'react-native'
import {expect, onTestFinished, test, vi} from 'vitest'
import {useBackPress} from './useBackPress'

const press = (nativeEvent: object) => ({nativeEvent}) as GestureResponderEvent
/**
 * Differs from the finger's press in having no coordinates.
 */
const fromKey = press({target: 8, timeStamp: 120})
const fromFinger = press({target: 8, timeStamp: 120, pageX: 20, pageY: 30})

test('a press that comes from the Enter key of a scanner does not leave the page', () => {
  const onBack = vi.fn()
  const {result, unmount} = renderHook(() => useBackPress(onBack))
  emit('keyboardEvent', {keyCode: 66})
  result.current(fromKey)
  expect(onBack).not.toHaveBeenCalled()

  // The Enter key before held back one press; the same event now goes through.
  result.current(fromFinger)
  result.current(fromKey)
  expect(onBack).toHaveBeenCalledTimes(2)

  // Another key after Enter lifts the block.
  emit('keyboardEvent', {keyCode: 66})
  emit('keyboardEvent', {keyCode: 67})
  result.current(fromKey)
  expect(onBack).toHaveBeenCalledTimes(3)

  // Just the clock is faked, to make the Enter key five seconds old; a press without coordinates
  // then counts.
  vi.useFakeTimers({toFake: ['Date']})
  onTestFinished(() => void vi.useRealTimers())
  emit('keyboardEvent', {keyCode: 66})
  vi.setSystemTime(Date.now() + 5000)
  const fromScreenReader = fromKey
  result.current(fromScreenReader)
  expect(onBack).toHaveBeenCalledTimes(4)

  // An Enter key heard by a page that is gone doesn't block the next one.
  emit('keyboardEvent', {keyCode: 66})
  unmount()
  renderHook(() => useBackPress(onBack)).result.current(fromKey)
  expect(onBack).toHaveBeenCalledTimes(5)
})
