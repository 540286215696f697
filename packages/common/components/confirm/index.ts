import {answerOfAlert} from '@tamo/theme/floating'
import type {ReactNode} from 'react'
import {$modalAlert} from '../ModalAlert'

type Question = {title?: string; text: ReactNode; confirmText?: string; cancelText?: string}

/** Asks the person. False when they cancel, when another alert is open, and when the sign-in ends before they answer. */
export const confirm = ({title, text, confirmText, cancelText}: Question) =>
  answerOfAlert((yes, no) => $modalAlert(title, text, yes, no, cancelText, confirmText))
