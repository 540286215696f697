/** A click ends a drag made with the mouse; what lies beneath must not take it for a press. */
export function swallowClick() {
  const swallow = (event: Event) => event.stopPropagation()
  window.addEventListener('click', swallow, {capture: true, once: true})
  setTimeout(() => window.removeEventListener('click', swallow, {capture: true}))
}

/** Whether a pan responder has taken the finger or the mouse for itself. */
export const pan = {holds: false}

type Drag = {horizontal: () => boolean; enabled: () => boolean; onStart(): void; onEnd(): void}

/** Whether a drag from here marks text instead. */
export const marksText = (target: EventTarget | null) =>
  target instanceof HTMLElement && (target.matches('input, textarea') || getComputedStyle(target).userSelect === 'text')

/** Of scroll views in one another only the innermost that can move is dragged. */
let dragged: HTMLElement | undefined

/** Lets the mouse move a list as a finger does, throw included. */
export function followMouseDrag(list: HTMLElement, {horizontal, enabled, onStart, onEnd}: Drag) {
  let start = {x: 0, y: 0, offset: 0}
  let last = {place: 0, time: 0, speed: 0}

  const offset = () => (horizontal() ? list.scrollLeft : list.scrollTop)
  const scroll = (to: number, behavior: ScrollBehavior) => list.scroll({[horizontal() ? 'left' : 'top']: to, behavior})

  const move = ({clientX, clientY, timeStamp}: MouseEvent) => {
    const x = clientX - start.x
    const y = clientY - start.y
    const [along, across] = horizontal() ? [x, y] : [y, x]
    if (!dragged) {
      if (Math.abs(along) < 8 || Math.abs(across) > Math.abs(along) || !enabled() || pan.holds) return
      dragged = list
      onStart()
    }
    if (dragged !== list) return
    const time = timeStamp - last.time
    last = {place: along, time: timeStamp, speed: time > 0 ? (along - last.place) / time : last.speed}
    scroll(start.offset - along, 'instant')
  }
  const end = ({timeStamp}: MouseEvent) => {
    window.removeEventListener('mousemove', move)
    window.removeEventListener('mouseup', end)
    if (dragged !== list) return
    dragged = undefined
    swallowClick()
    const thrown = timeStamp - last.time < 50 ? last.speed * 200 : 0
    if (Math.abs(thrown) > 10) scroll(offset() - thrown, 'smooth')
    onEnd()
  }
  const begin = ({button, clientX, clientY, timeStamp, target}: MouseEvent) => {
    const room = horizontal() ? list.scrollWidth - list.clientWidth : list.scrollHeight - list.clientHeight
    if (button !== 0 || room <= 0 || marksText(target)) return
    start = {x: clientX, y: clientY, offset: offset()}
    last = {place: 0, time: timeStamp, speed: 0}
    window.addEventListener('mousemove', move)
    window.addEventListener('mouseup', end)
  }

  list.addEventListener('mousedown', begin)
  return () => {
    list.removeEventListener('mousedown', begin)
    window.removeEventListener('mousemove', move)
    window.removeEventListener('mouseup', end)
    if (dragged === list) dragged = undefined
  }
}
