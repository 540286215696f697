/*
 * Builds a dialog from plain elements, outside of React. `alert` makes the buttons and the texts,
 * lays the box over the app, and then takes the back button and the keys. Both ways out, a chosen
 * button and a dismissal, go through `close`, which removes the dialog and gives both back.
 */
import type {AlertButton, AlertOptions} from 'react-native'
import {keepKeysIn} from '../dialog-keys/index.web'
import {takeBackButton} from './BackHandler.web'
import {element, overApp} from './systemLayer'

const line = '0.5px solid #E5E6EA'
const textColors = {default: '#1A6AFF', cancel: '#4E5969', destructive: '#F53F3F'}

/** The system's own dialog. It belongs to the phone, so it lies over the whole app and knows none of its styles. */
export const Alert = {
  alert(title: string, message?: string, buttons?: AlertButton[], {cancelable, onDismiss}: AlertOptions = {}) {
    // Uses constants that are declared further down; that works because it runs only on a later
    // press, when `alert` has set them all.
    const close = () => {
      backdrop.remove()
      releaseBackButton()
      releaseKeys()
    }
    // Serves the backdrop and the back button. Without `cancelable` both do nothing, and
    // `onDismiss` isn't called for a chosen button.
    const dismiss = () => {
      if (!cancelable) return
      close()
      onDismiss?.()
    }

    const choices = buttons?.length ? buttons : [{text: '确定'}]
    // Two buttons stand side by side, three or more below each other. In a row, each but the first
    // (place 0) has a line to its left.
    const inRow = choices.length < 3
    const row = element('div', {display: 'flex', flexDirection: inRow ? 'row' : 'column', marginTop: '20px'})
    for (const [place, {text = '确定', style = 'default', onPress}] of choices.entries()) {
      const button = element('button', {
        flex: inRow ? '1' : 'none',
        height: '48px',
        border: 'none',
        borderTop: line,
        borderLeft: inRow && place ? line : 'none',
        background: 'none',
        font: 'inherit',
        fontSize: '16px',
        fontWeight: style === 'cancel' ? '400' : '500',
        color: textColors[style],
        cursor: 'pointer',
      })
      button.textContent = text
      // Closes first, so that an `onPress` that opens another dialog finds this one gone.
      button.onclick = () => {
        close()
        onPress?.()
      }
      row.append(button)
    }

    const heading = element('div', {padding: '0 20px', fontSize: '17px', fontWeight: '600'})
    heading.textContent = title
    const body = element('div', {padding: '8px 20px 0', fontSize: '14px', lineHeight: '21px', color: '#4E5969'})
    body.style.whiteSpace = 'pre-wrap'
    body.textContent = message ?? ''
    const box = element('div', {
      width: '280px',
      paddingTop: '20px',
      borderRadius: '14px',
      overflow: 'hidden',
      background: '#fff',
      color: '#1D2129',
      textAlign: 'center',
    })
    box.setAttribute('role', 'alertdialog')
    box.setAttribute('aria-label', title)
    box.append(...(title ? [heading] : []), ...(message ? [body] : []), row)

    const backdrop = overApp(box, {background: 'rgba(0, 0, 0, 0.4)', alignItems: 'center'})
    // Clicks within the box bubble up to here too; only one on the backdrop itself dismisses.
    backdrop.onclick = ({target}) => {
      if (target === backdrop) dismiss()
    }
    const releaseBackButton = takeBackButton(dismiss)
    const releaseKeys = keepKeysIn(backdrop)
  },
}
