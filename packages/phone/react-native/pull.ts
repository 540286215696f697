import {marksText, pan, swallowClick} from './mouse'

type Pull = {onPull(distance: number): void; onRelease(distance: number): void}

/** Follows a finger, or the mouse, that pulls a list down while it stands at its top. */
export function followPull(list: HTMLElement, {onPull, onRelease}: Pull) {
  let start: {x: number; y: number} | undefined
  let distance = 0

  const begin = (x: number, y: number) => {
    start = list.scrollTop <= 0 ? {x, y} : undefined
    distance = 0
  }
  const move = (x: number, y: number) => {
    if (start && pan.holds) {
      start = undefined
      onRelease(0)
    }
    if (!start) return false
    const down = y - start.y
    // Upwards or sideways at first: this is a scroll or a swipe.
    if (!distance && (down < 6 || Math.abs(x - start.x) > down)) {
      if (down < -6 || Math.abs(x - start.x) > 6) start = undefined
      return false
    }
    distance = Math.max(down, 1)
    onPull(distance)
    return true
  }
  const end = () => {
    if (start && distance) onRelease(distance)
    const pulled = Boolean(start && distance)
    start = undefined
    return pulled
  }

  const touchStart = ({touches: [finger], target}: TouchEvent) => {
    begin(finger.clientX, finger.clientY)
    // Heard at the row itself: once new rows have taken its place, its touch no longer reaches the list.
    for (const name of ['touchend', 'touchcancel']) target?.addEventListener(name, end, {once: true, passive: true})
  }
  const touchMove = (event: TouchEvent) => {
    const [finger] = event.touches
    if (move(finger.clientX, finger.clientY) && event.cancelable) event.preventDefault()
  }
  const mouseMove = ({clientX, clientY}: MouseEvent) => void move(clientX, clientY)
  const mouseUp = () => {
    window.removeEventListener('mousemove', mouseMove)
    window.removeEventListener('mouseup', mouseUp)
    if (end()) swallowClick()
  }
  const mouseDown = ({button, clientX, clientY, target}: MouseEvent) => {
    if (button !== 0 || marksText(target)) return
    begin(clientX, clientY)
    window.addEventListener('mousemove', mouseMove)
    window.addEventListener('mouseup', mouseUp)
  }

  list.addEventListener('touchstart', touchStart, {passive: true})
  list.addEventListener('touchmove', touchMove, {passive: false})
  list.addEventListener('mousedown', mouseDown)
  return () => {
    start = undefined
    list.removeEventListener('touchstart', touchStart)
    list.removeEventListener('touchmove', touchMove)
    list.removeEventListener('mousedown', mouseDown)
    window.removeEventListener('mousemove', mouseMove)
    window.removeEventListener('mouseup', mouseUp)
  }
}
