/*
 * Removes a component that throws from its effect, its layout effect and its ref, once with a
 * boundary of its own and once without.
 */
import {render, screen} from '@testing-library/react'
import {useEffect, useLayoutEffect} from 'react'
import {Text, TextInput, View} from 'react-native'
import {expect, test, vi} from 'vitest'
import {Boundary} from './Boundary'

const fail = () => {
  throw new Error('closed badly')
}
function Careless() {
  useEffect(() => fail, [])
  useLayoutEffect(() => fail, [])
  // The ref is called with null on removal, and only then throws.
  return <View ref={view => void (view ?? fail())} />
}
const around = (closing: false | React.ReactElement) => (
  <Boundary fallback={({message}) => <Text>{message}</Text>}>
    <TextInput placeholder="note" />
    {closing}
  </Boundary>
)

test('what throws as it is removed leaves the rest alone when its own boundary goes with it', () => {
  const own = (
    <Boundary>
      <Careless />
    </Boundary>
  )
  const {rerender} = render(around(own))
  const note = screen.getByPlaceholderText('note')
  vi.useFakeTimers({toFake: ['setTimeout']})
  rerender(around(false))
  expect(screen.queryByPlaceholderText('note')).toBe(note)
  // Each run throws one of the three errors, so none of them is lost.
  for (const _ of ['effect', 'layout effect', 'ref']) expect(vi.runAllTimers).toThrow('closed badly')
  vi.useRealTimers()

  rerender(around(<Careless />))
  // Now the outer boundary is the nearest, and puts its fallback in place of the note.
  rerender(around(false))
  screen.getByText('closed badly')
})
