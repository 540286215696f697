/*
 * Builds the camera's full-screen dialog from DOM elements and lays it over the app. The caller
 * makes the buttons with textButton and shutter and passes them to show, which swaps text, picture
 * and controls at each step. Escape calls onBack, and the back button is given the same callback.
 * onBack doesn't take the screen down by itself: the caller has to call close, which removes the
 * layer and gives back the key listener, the back button and the hold on the keys.
 */
import {keepKeysIn} from '../dialog-keys/index.web'
import {takeBackButton} from '../react-native/BackHandler.web'
import {element, overApp} from '../react-native/systemLayer'

const plain = {border: 'none', background: 'none', color: '#fff', font: 'inherit', cursor: 'pointer'}

/** The second half of a double tap would hit the control that has taken this one's place. */
const firstTap = (act: () => void) => (event: MouseEvent) => {
  // The browser counts clicks in a row: 1 for a first tap, 2 for the second of a double tap, which
  // is dropped. A press by keyboard counts 0 and still acts.
  if (event.detail < 2) act()
}

export function textButton(text: string, act: () => void) {
  const button = element('button', {...plain, minWidth: '72px', height: '48px', fontSize: '17px'})
  return Object.assign(button, {textContent: text, onclick: firstTap(act)})
}

/**
 * The margin sets the size of the mark: the 72px button has 64px inside its 4px border, so a
 * margin of 4px leaves a 56px disc and one of 18px a 28px square.
 */
const shutterLooks = {
  拍照: {background: '#fff', borderRadius: '50%', margin: '4px'},
  开始录像: {background: '#F53F3F', borderRadius: '50%', margin: '4px'},
  停止录像: {background: '#F53F3F', borderRadius: '6px', margin: '18px'},
}

export function shutter(name: keyof typeof shutterLooks, act: () => void) {
  const ring = {width: '72px', height: '72px', padding: '0', border: '4px solid #fff', borderRadius: '50%'}
  const button = element('button', {...plain, ...ring, display: 'grid', alignItems: 'stretch'})
  button.append(element('span', shutterLooks[name]))
  button.setAttribute('aria-label', name)
  return Object.assign(button, {onclick: firstTap(act)})
}

/** The frame of the system's camera: a line of text, the picture, and up to three controls. */
export function openCameraScreen(onBack: () => void) {
  const heading = element('div', {padding: '48px 0 16px', textAlign: 'center', fontVariantNumeric: 'tabular-nums'})
  const stage = element('div', {position: 'relative', flex: '1'})
  const controls = element('div', {
    display: 'grid',
    gridTemplateColumns: '1fr 1fr 1fr',
    placeItems: 'center',
    height: 'min(150px, 25vh)',
  })
  const screen = element('div', {flex: '1', display: 'flex', flexDirection: 'column', color: '#fff', fontSize: '16px'})
  screen.setAttribute('role', 'dialog')
  screen.setAttribute('aria-label', '相机')
  screen.append(heading, stage, controls)
  const layer = overApp(screen, {background: '#000', userSelect: 'none'})

  // A window of the app that lies below would close on it.
  function takeEscape(event: KeyboardEvent) {
    if (event.key !== 'Escape') return
    event.stopPropagation()
    onBack()
  }
  // Listening in the capture phase puts this ahead of listeners further down the page. close has
  // to pass the same `true`, or the listener would stay.
  addEventListener('keydown', takeEscape, true)
  const releaseBackButton = takeBackButton(onBack)
  const releaseKeys = keepKeysIn(layer)

  return {
    heading,
    // An undefined button becomes an empty span that holds its column, so `show(text, picture,
    // undefined, button)` puts the button in the middle.
    show(text: string, picture: HTMLElement, ...buttons: Array<HTMLElement | undefined>) {
      heading.textContent = text
      Object.assign(picture.style, {position: 'absolute', width: '100%', height: '100%', objectFit: 'contain'})
      // A video that is taken out and put back stops playing, so a picture that is already on the
      // stage stays there.
      if (stage.firstChild !== picture) stage.replaceChildren(picture)
      controls.replaceChildren(...buttons.map(button => button ?? element('span', {})))
    },
    close() {
      layer.remove()
      removeEventListener('keydown', takeEscape, true)
      releaseBackButton()
      releaseKeys()
    },
  }
}
