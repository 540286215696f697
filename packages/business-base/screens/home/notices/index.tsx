/*
 * Draws no notices: the components render nothing and the hook offers no button.
 */
import type {ReactNode} from 'react'

export const ApkReadyBar = () => null
export const AuthenticationDialog = () => null
export const SmsTaskNotify = (_: {loading: boolean}) => null
export const useCustomerService = (): {floatNode?: ReactNode; onClick?: () => void} => ({})
