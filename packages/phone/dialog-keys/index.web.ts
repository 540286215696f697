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
  const isWithin = dialog.contains(focused)
  if (isWithin && stops.some(stop => focused.compareDocumentPosition(stop) & ahead)) return
  event.preventDefault()
  stops.at(event.shiftKey ? -1 : 0)?.focus()
  // What `closeToKeys` has closed by now gets the focus back from there.
  if (!isWithin && !cameFrom.has(dialog) && !focused.closest('[inert]')) cameFrom.set(dialog, focused)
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

/** What is written in. A switch is an `input`, too. */
const fields = 'input:not([type="checkbox"]), textarea'

/**
 * For what a popup covers: keys and screen readers pass it over. Who writes there goes on, until the field is left. The
 * returned operation opens it again and gives a button the focus back, unless something else has it by then. A field goes
 * without: it may open the popup anew.
 */
export function closeToKeys(layer: Element) {
  const {activeElement, body} = document
  const focused = layer.contains(activeElement) ? (activeElement as HTMLElement) : undefined
  const field = focused?.matches(fields) ? focused : undefined
  const close = () => layer.setAttribute('inert', '')
  if (field) field.addEventListener('blur', close, {once: true})
  else {
    focused?.blur()
    close()
  }
  return () => {
    field?.removeEventListener('blur', close)
    layer.removeAttribute('inert')
    const now = document.activeElement
    if (!field && (now === body || now?.closest('[data-keeps-keys]'))) focused?.focus({preventScroll: true})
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
