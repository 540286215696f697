import type {GestureResponderEvent, PanResponderCallbacks} from 'react-native'
import {PanResponder as WebPanResponder} from 'react-native-web'
import {pan, swallowClick} from './mouse'

const kindOf = ({nativeEvent}: GestureResponderEvent) => (nativeEvent as {type?: string}).type

function holdStill(event: TouchEvent) {
  if (pan.holds && event.cancelable) event.preventDefault()
}

function endFinger(event: TouchEvent) {
  window.removeEventListener('touchmove', holdStill)
  // What was touched has left the page, so nobody else hears of this end.
  if (!(event.target as Node).isConnected) document.body.dispatchEvent(new TouchEvent('touchcancel', event as never))
}

/** The browser waits only for listeners that are there before the finger moves; a lasting one would slow every scroll. */
function watchFinger(touched: HTMLElement) {
  window.addEventListener('touchmove', holdStill, {passive: false})
  touched.addEventListener('touchend', endFinger, {once: true})
}

/** As on phones, nothing scrolls under a finger that a responder has taken, and its release presses nothing. */
export const PanResponder = {
  create(config: PanResponderCallbacks) {
    // The browser's pager asks in both phases. As on phones, what can be dragged within its pages comes first.
    const asksTwice = config.onMoveShouldSetPanResponderCapture === config.onMoveShouldSetPanResponder
    const responder = WebPanResponder.create(
      asksTwice ? {...config, onMoveShouldSetPanResponderCapture: undefined} : config,
    )
    const own = responder.panHandlers
    const panHandlers = {
      ...own,
      onStartShouldSetResponderCapture(event: GestureResponderEvent) {
        if (kindOf(event) === 'touchstart') watchFinger(event.target as unknown as HTMLElement)
        return own.onStartShouldSetResponderCapture(event)
      },
      onResponderGrant(event: GestureResponderEvent) {
        pan.holds = own.onResponderGrant(event)
      },
      onResponderRelease(event: GestureResponderEvent) {
        pan.holds = false
        if (kindOf(event) === 'mouseup') swallowClick()
        own.onResponderRelease(event)
      },
      onResponderTerminate(event: GestureResponderEvent) {
        pan.holds = false
        own.onResponderTerminate(event)
      },
    }
    return {...responder, panHandlers}
  },
}
