/*
 * Hands the two alert functions to the sign-in code through the shared signInDialogs object.
 */
import {$alert} from '@tamo/common/components/Alert'
import {$modalAlert} from '@tamo/common/components/ModalAlertWide'
import {signInDialogs} from '@tamo/core/sign-in'

Object.assign(signInDialogs, {$alert, $modalAlert})
