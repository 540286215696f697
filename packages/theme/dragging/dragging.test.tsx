/*
 * Checks how `useDragging` shares a finger with what lies under it: whether a movement ends as a
 * press or a drop, and how a drag without an end is cleared away.
 */
import {fireEvent, render, renderHook, screen} from '@testing-library/react'
import {Pressable, View} from 'react-native'
import {expect, test, vi} from 'vitest'
import {isDrag, useDragging} from '.'

test.each([
  [4, 1, []],
  [40, 0, [[{dx: 40, dy: 0}, false]]],
])('a mouse that moves by %i presses %i times', (way, presses, drops) => {
  const [onPress, onDrop] = [vi.fn(), vi.fn()]
  const Thing = () => (
    <View {...useDragging({startsAt: isDrag, onMove() {}, onDrop}).handlers}>
      <Pressable testID="thing" onPress={onPress} />
    </View>
  )
  render(<Thing />)
  const thing = screen.getByTestId('thing')
  // At 4 `isDrag` is false and the press goes through. At 40 the responder takes over and counts
  // from 0 again, so the drop's 40 is the lead of 40 plus 0.
  fireEvent.mouseDown(thing, {clientX: 0})
  fireEvent.mouseMove(thing, {clientX: way, buttons: 1})
  fireEvent.mouseUp(thing, {clientX: way})
  fireEvent.click(thing)
  expect(onPress).toHaveBeenCalledTimes(presses)
  expect(onDrop.mock.calls).toEqual(drops)
})

test('a drag whose end was never told is cancelled by the next finger, which can drag again', () => {
  const onDrop = vi.fn()
  const {handlers, lift} = renderHook(() => useDragging({onMove() {}, onDrop})).result.current
  const touch = {nativeEvent: {touches: [{}]}, touchHistory: {numberActiveTouches: 1}}
  const pickUp = () => {
    handlers.onStartShouldSetResponderCapture?.(touch as never)
    return lift()
  }
  // The second touch finds the first still lifting, drops it unmoved as cancelled, then counts as
  // down, so `lift` succeeds again.
  expect([pickUp(), pickUp()]).toEqual([true, true])
  expect(onDrop.mock.calls).toEqual([[{dx: 0, dy: 0}, true]])
})
