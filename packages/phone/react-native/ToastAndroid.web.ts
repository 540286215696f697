/*
 * Shows a short message over the app when the phone is an Android one, and takes it away by a
 * timer. A module-wide reference to the latest layer lets a new message replace the one before.
 */
import {whichPhone} from '../device/index.web'
import {element, overApp} from './systemLayer'

const SHORT = 0
const LONG = 1
const TOP = 48
const CENTER = 17
const BOTTOM = 80

let last: HTMLElement | undefined

function showWithGravity(message: string, duration: number, gravity: number) {
  if (whichPhone() !== 'android') return
  last?.remove()
  const toast = element('div', {
    maxWidth: '260px',
    margin: '96px 0',
    padding: '10px 18px',
    borderRadius: '22px',
    background: 'rgba(50, 50, 50, 0.92)',
    color: '#fff',
    fontSize: '14px',
    lineHeight: '20px',
  })
  toast.setAttribute('role', 'status')
  toast.textContent = message
  // A gravity other than these two, such as 80, falls through to the lower edge.
  const alignItems = {[TOP]: 'flex-start', [CENTER]: 'center'}[gravity] ?? 'flex-end'
  const layer = overApp(toast, {alignItems, pointerEvents: 'none'})
  last = layer
  // The timer holds its own layer, not `last`, so that of a replaced message can't take away a
  // newer one.
  setTimeout(() => layer.remove(), duration === LONG ? 3500 : 2000)
}

/** The system's own short message; an iPhone has none. */
export const ToastAndroid = {
  SHORT,
  LONG,
  TOP,
  CENTER,
  BOTTOM,
  show: (message: string, duration: number) => showWithGravity(message, duration, BOTTOM),
  showWithGravity,
  showWithGravityAndOffset: showWithGravity,
}
