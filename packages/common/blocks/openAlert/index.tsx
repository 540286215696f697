import {alertId, floating} from '@tamo/theme/floating'
import type {ReactNode} from 'react'

export type Handler = () => void

/**
 * Shows a dialog until it is answered; does nothing while another one waits. `answer` makes the press handler that
 * closes the dialog first, so that the caller's handler can open the next one.
 */
export function openAlert(draw: (answer: (handler?: Handler) => Handler) => ReactNode) {
  if (floating.isActive(alertId)) return
  let isOpen = true
  const onClose = () => {
    isOpen = false
  }
  const answer = (handler?: Handler) => () => {
    // A busy phone hands over several presses before it draws, and by the second the next dialog may be open.
    if (!isOpen) return
    floating.close(alertId)
    handler?.()
  }
  floating.show(draw(answer), {id: alertId, layer: 'dialog', onClose})
}

/** A text is the dialog's message, anything else its body. */
export const asContent = (content: ReactNode) => (typeof content === 'string' ? {content} : {children: content})
