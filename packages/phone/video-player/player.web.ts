/*
 * Shows a video in a dialog over the app, which holds the back button and the keys until it
 * closes. `closeLast` keeps the open player's closing function, so a further call removes the
 * earlier screen first.
 */
import {keepKeysIn} from '../dialog-keys/index.web'
import {network} from '../network'
import {takeBackButton} from '../react-native/BackHandler.web'
import {element, overApp} from '../react-native/systemLayer'

let closeLast: (() => void) | undefined

/** The phones' own players: a screen over the whole app, with one video at a time. */
export function playVideo(url: string) {
  closeLast?.()
  const video = element('video', {width: '100%', height: '100%'})
  // The text takes the video's place in the screen, whose white colour and centring apply to it.
  const fail = () => video.replaceWith('视频无法播放')
  Object.assign(video, {controls: true, autoplay: true, playsInline: true, onerror: fail})

  const screen = overApp(video, {alignItems: 'center', background: '#000', color: '#fff'})
  screen.setAttribute('role', 'dialog')
  screen.setAttribute('aria-label', '播放视频')
  const button = element('button', {
    position: 'absolute',
    top: '48px',
    left: '12px',
    padding: '8px 16px',
    border: 'none',
    borderRadius: '18px',
    background: '#ffffff33',
    color: 'inherit',
    font: 'inherit',
    cursor: 'pointer',
  })
  screen.append(button)

  // The button, the back button and the next `playVideo` all end here. Both release functions are
  // assigned further down; a call before that would throw.
  const close = () => {
    closeLast = undefined
    screen.remove()
    releaseBackButton()
    releaseKeys()
  }
  Object.assign(button, {textContent: '关闭', onclick: close})
  const releaseBackButton = takeBackButton(close)
  const releaseKeys = keepKeysIn(screen)
  closeLast = close

  // The element knows nothing of the phone's network.
  network.isConnected().then(connected => {
    // The answer can come after the screen was closed; then no source is set and nothing loads.
    if (!connected) fail()
    else if (screen.isConnected) video.src = url
  })
}
