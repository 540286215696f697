import type {KeepKeysIn} from './types'

const dialogs = '[aria-modal="true"], [data-keeps-keys]'

/** Where the focus stood before Tab took it into a dialog. */
const cameFrom = new WeakMap<Element, HTMLElement>()

/** The keys go where a finger would: a dialog that is leaving, or lies under another, takes neither. */
function dialogAt(x = innerWidth / 2, y = innerHeight / 2) {
  for (const element of document.elementsFromPoint?.(x, y) ?? []) {
    const dialog = element.closest(dialogs)
    if (dialog) return dialog
  }
}

const stopsIn = (dialog: Element) =>
  [...dialog.querySelectorAll<HTMLElement>('*')].filter(
    element => element.tabIndex >= 0 && element.offsetWidth > 0 && !element.matches(':disabled'),
  )

/** Between the first and the last stop the browser moves the focus itself. */
function tab(event: KeyboardEvent, dialog: Element, focused: HTMLElement) {
  const stops = stopsIn(dialog)
  const ahead = event.shiftKey ? Node.DOCUMENT_POSITION_PRECEDING : Node.DOCUMENT_POSITION_FOLLOWING
  if (!dialog.contains(focused)) {
    if (!cameFrom.has(dialog)) cameFrom.set(dialog, focused)
  } else if (stops.some(stop => focused.compareDocumentPosition(stop) & ahead)) return
  event.preventDefault()
  stops.at(event.shiftKey ? -1 : 0)?.focus()
}

function isCovered(focused: HTMLElement) {
  const {x, y, width, height} = focused.getBoundingClientRect()
  return dialogAt(x + width / 2, y + height / 2)?.contains(focused) === false
}

function takeKey(event: KeyboardEvent) {
  const focused = document.activeElement as HTMLElement
  // Space presses a button, too; in a field it only writes.
  const taken = event.key === ' ' ? !focused.matches('input, textarea') : ['Tab', 'Enter'].includes(event.key)
  const dialog = taken && dialogAt()
  if (!dialog) return
  if (event.key === 'Tab') tab(event, dialog, focused)
  else if (isCovered(focused)) {
    // It would send the form again whose refusal the dialog tells.
    event.preventDefault()
    event.stopPropagation()
  }
}

/** An open `Modal` pulls back every focus that it hears of, also out of a dialog that lies above it. */
function hideFromWindowsBelow(event: FocusEvent) {
  if (document.querySelectorAll(dialogs).length < 2) return
  if (event.target instanceof Node && dialogAt()?.contains(event.target)) event.stopPropagation()
}

addEventListener('keydown', takeKey, true)
addEventListener('focus', hideFromWindowsBelow, true)

let byKeys = false
for (const name of ['keydown', 'pointerdown']) {
  addEventListener(
    name,
    () => {
      byKeys = name === 'keydown'
    },
    true,
  )
}

/**
 * For what a popup covers. The returned operation gives the focus back, unless something else has it by then. After a touch, a
 * field goes without: it would open the keyboard.
 */
export function lendFocus(layer: Element | null) {
  const focused = document.activeElement as HTMLElement | null
  if (!layer?.contains(focused)) return
  focused?.blur()
  return () => {
    const {activeElement, body} = document
    const isFree = activeElement === body || activeElement?.closest('[data-keeps-keys]')
    if (isFree && (byKeys || !focused?.matches('input, textarea'))) focused?.focus({preventScroll: true})
  }
}

export const keepKeysIn: KeepKeysIn = view => {
  const dialog = view as HTMLElement
  dialog.dataset.keepsKeys = ''
  return () => {
    const {activeElement, body} = document
    if (activeElement === body || dialog.contains(activeElement)) cameFrom.get(dialog)?.focus()
  }
}
