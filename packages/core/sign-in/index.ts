import {completeModel} from '@tamo/core/session'
import {operations} from './operations'

completeModel(operations)

export {authModel} from '@tamo/core/session'
export {devicesNumCheck} from './checks'
export {signInDialogs} from './dialogs'
export {sleep} from './sleep'
export {useLogOut} from './useLogOut'
