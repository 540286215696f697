/*
 * Checks that an animation outlives a change of the view that shows its value, and is cut short
 * once no view is left.
 */
import {render, screen} from '@testing-library/react'
import {Animated} from 'react-native'
import Running from 'react-native-web/dist/vendor/react-native/Animated/AnimatedImplementation.js'
import {expect, test, vi} from 'vitest'

test('what moves goes on when it is drawn elsewhere, and stops when it has gone', async () => {
  const value = new Animated.Value(0)
  const ended = vi.fn()
  // Uses the running implementation directly, as `Animated.timing` ends at once under test.
  const moveTo = (toValue: number) =>
    Running.timing(value as never, {toValue, duration: 50, useNativeDriver: false}).start(ended)
  // Another key makes React drop the old view and mount a new one.
  const page = (place: string) => <Animated.View key={place} testID="moving" style={{opacity: value}} />

  const {rerender, unmount} = render(page('window'))
  moveTo(1)
  rerender(page('screen'))
  await vi.waitFor(() => expect(screen.getByTestId('moving').style.opacity).toBe('1'))

  moveTo(0)
  unmount()
  await vi.waitFor(() => expect(ended).toHaveBeenLastCalledWith({finished: false}))
})
