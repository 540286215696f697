/*
 * Tells the app of a simulated keyboard that follows the focus. `shown` holds the event while it
 * is open: focus in a writable field sets it and announces "Show", focus that goes elsewhere
 * clears it and announces "Hide". A mouse press puts the hiding off until it has ended.
 */
import {Keyboard as WebKeyboard} from 'react-native-web'
import {whichPhone} from '../device/index.web'
import {offerKnob, phoneRecord} from '../simulator/index.web'

type KeyboardEvent = {
  duration: number
  easing: 'keyboard'
  endCoordinates: {screenX: number; screenY: number; width: number; height: number}
}
type Listener = (event: KeyboardEvent) => void

/** None by default: the computer's own keyboard covers nothing of the app. */
const simulatedHeight = phoneRecord('keyboardHeight', 0)
offerKnob('setKeyboardHeight', simulatedHeight.set)

const listeners = new Map<string, Set<Listener>>()
let shown: KeyboardEvent | undefined

function describe(height: number): KeyboardEvent {
  // The keyboard stands at the bottom: in a window 800 high, a height of 300 gives `screenY` 500,
  // and 0 gives 800.
  const place = {screenX: 0, screenY: window.innerHeight - height, width: window.innerWidth, height}
  return {duration: 250, easing: 'keyboard', endCoordinates: place}
}

function tell(change: 'Show' | 'Hide', event: KeyboardEvent) {
  // Android announces nothing beforehand.
  const names = whichPhone() === 'ios' ? [`keyboardWill${change}`, `keyboardDid${change}`] : [`keyboardDid${change}`]
  // Goes through a copy, so listeners may add or remove others while they are called.
  for (const name of names) for (const listener of [...(listeners.get(name) ?? [])]) listener(event)
}

const writable = (target: EventTarget | null) =>
  target instanceof HTMLTextAreaElement || target instanceof HTMLInputElement
    ? !target.readOnly && !['checkbox', 'radio', 'range', 'file', 'button'].includes(target.type)
    : false

document.addEventListener('focusin', ({target}) => {
  // From one field to the next the keyboard stays open, and nothing is announced.
  if (shown || !writable(target)) return
  shown = describe(simulatedHeight.get())
  tell('Show', shown)
})

function hideUnlessIn(target: EventTarget | null) {
  if (!shown || writable(target)) return
  shown = undefined
  tell('Hide', describe(0))
}

// A press takes the focus as it begins. If the keyboard went then, the button would move away before the press ends.
let pressing = false
const beginPress = () => {
  // At height 0 nothing would move, so the focus may hide the keyboard at once.
  pressing = Boolean(shown?.endCoordinates.height)
}
const endPress = () => {
  // Waits a turn, so that the click comes first, then looks at where the focus has ended up.
  if (pressing) setTimeout(() => hideUnlessIn(document.activeElement))
  pressing = false
}
// Caught on the way down, so a handler that stops the event further in doesn't keep it from here.
document.addEventListener('mousedown', beginPress, true)
document.addEventListener('mouseup', endPress, true)

document.addEventListener('focusout', ({relatedTarget}) => {
  if (!pressing) hideUnlessIn(relatedTarget)
})

export const Keyboard = {
  ...WebKeyboard,
  // True for a keyboard of height 0 as well.
  isVisible: () => Boolean(shown),
  metrics: () => shown?.endCoordinates,
  addListener(name: string, listener: Listener) {
    const group = listeners.get(name) ?? new Set()
    listeners.set(name, group.add(listener))
    return {remove: () => void group.delete(listener)}
  },
  removeAllListeners: (name: string) => void listeners.delete(name),
}
