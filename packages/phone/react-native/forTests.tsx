import {fireEvent, render} from '@testing-library/react'

/** Hands events over as a phone does, where React draws after the last of them. In a browser it draws after each. */
export function allAtOnce(events: () => void) {
  const {container, unmount} = render(<button type="button" onClick={events} />)
  fireEvent.click(container.children[0])
  unmount()
}
