import {later} from '@tamo/core/navigation'

// One script for all that the first frame doesn't draw: other faces, and what fades in or waits for a reply.
const read = () => import('./afterFirstFrame')

export const AgreementModel = later(async () => (await read()).AgreementModel)
export const AuthCodeLoginForm = later(async () => (await read()).AuthCodeLoginForm)
export const IndicatorColours = later(async () => (await read()).IndicatorColours)
export const LoginAccountChooser = later(async () => (await read()).LoginAccountChooser)
export const LoginFooter = later(async () => (await read()).LoginFooter)
export const PasswordLoginForm = later(async () => (await read()).PasswordLoginForm)
/** Apart, since what floats brings the form library along, for which no face is to wait. */
export const DialogComponent = later(async () => (await import('./DialogComponent')).DialogComponent)
/** All that it draws is a letter of the icon fonts. */
export const TitleHeader = later(async () => (await read()).TitleHeader)

export const sendCode = async (phone: string, by: 'message' | 'voice') => (await read()).sendCode(phone, by)

/** So that no face is empty for a frame. What fails here is fetched again when it is drawn. */
export const readyFaces = () =>
  void Promise.allSettled([PasswordLoginForm, LoginAccountChooser, DialogComponent].map(part => part.ready()))
