const names = ['mousedown', 'mousemove', 'mouseup']

/**
 * A frame keeps the mouse to itself; with this in its page, the list around it is dragged as by a finger, and so is
 * what is too wide for the page, without a scroll bar.
 */
export const mouseRelay = `<style>* {scrollbar-width: none}</style><script>
addEventListener('selectstart', event => event.preventDefault())
addEventListener('dragstart', event => event.preventDefault())
for (const name of ${JSON.stringify(names)})
  addEventListener(name, ({button, screenX, screenY}) => parent.postMessage({mouse: name, button, screenX, screenY}, '*'))
addEventListener('mousemove', ({buttons, movementX, target}) => {
  for (let box = target; buttons && box; box = box.parentElement) box.scrollLeft -= movementX
})
</script>`

/** Plays the mouse event in a message on the frame, and tells whether it held one. */
export function relayMouse(frame: HTMLElement, message: Record<string, unknown> | null) {
  const name = names.find(name => name === message?.mouse)
  if (!name) return false
  // Places on the screen, because the frame moves under the mouse.
  const [button, clientX, clientY] = [message?.button, message?.screenX, message?.screenY].map(value =>
    Number.isFinite(value) ? Number(value) : 0,
  )
  frame.dispatchEvent(new MouseEvent(name, {bubbles: true, button, clientX, clientY}))
  return true
}
