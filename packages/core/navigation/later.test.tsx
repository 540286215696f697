/*
 * Draws a lazily read part inside an error boundary, whose reads in turn miss the script, fail for
 * good and succeed.
 */
import {Boundary} from '@tamo/theme/boundary'
import {fireEvent, render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {expect, test, vi} from 'vitest'
import {later} from './later'

const Part = () => <Text>done</Text>
/**
 * The `name` decides here: `later` reads again after a `ChunkLoadError` and throws whatever else
 * fails.
 */
const missing = Object.assign(new Error('Loading chunk 7 failed'), {name: 'ChunkLoadError'})

const draw = (read: () => Promise<typeof Part>) => {
  const Later = later(read, () => <Text>waiting</Text>)
  render(
    <Boundary fallback={({message}, again) => <Text onPress={again}>{message}</Text>}>
      <Later />
    </Boundary>,
  )
}

test('a script that did not come is fetched again, one that fails is thrown', async () => {
  const log = vi.spyOn(console, 'error')
  const broken = new Error('x is not a function')
  const read = vi.fn<() => Promise<typeof Part>>().mockRejectedValueOnce(missing).mockRejectedValueOnce(broken)
  draw(read.mockResolvedValue(Part))
  await screen.findByText('waiting')
  // The second read starts 2000 ms after the first, longer than `findByText` waits by default. The
  // click on the message lets the boundary draw again, which makes the third read.
  fireEvent.click(await screen.findByText('x is not a function', undefined, {timeout: 4000}))
  await screen.findByText('done')
  expect(read).toHaveBeenCalledTimes(3)
  for (const error of [missing, broken]) expect(log).toHaveBeenCalledWith(expect.any(String), error)
})
