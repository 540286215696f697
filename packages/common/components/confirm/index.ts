import {answerOfAlert} from '@tamo/theme/floating'
import type {ReactNode} from 'react'
import {$alert} from '../Alert'
import {$modalAlert} from '../ModalAlert'
import {TamoAlert} from '../TamoAlert'

type Question = {
  title?: string
  text?: ReactNode
  confirmText?: string
  cancelText?: string
  /** For a message that leaves no choice. */
  hideCancel?: boolean
  /** Whose dialog it looks like. */
  look?: 'host' | 'business' | 'signIn'
}

/**
 * Asks the person: true when they confirm, false when they cancel. Undefined without an answer: another alert is open,
 * or the sign-in ends first.
 */
export const confirm = ({title, text, confirmText, cancelText, hideCancel, look = 'host'}: Question) =>
  answerOfAlert((yes, no) => {
    const question = [title, text, yes, no, cancelText, confirmText] as const
    if (look === 'signIn') $alert(...question, false, !hideCancel)
    else if (look === 'business') TamoAlert(...question, hideCancel)
    else $modalAlert(...question, hideCancel)
  })
