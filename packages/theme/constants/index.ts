import {whichPhone} from '@tamo/phone/device'
import {moderateScale, scaledFonts} from '../scaling'

export {colors} from '../colors'
export {gradients, gradientsSystem} from './gradients'

/** Scales on every window; the style foundation has the one that spares wide windows. */
export const normalize = moderateScale

export const fonts = scaledFonts(normalize)

export const fontWeights = {normal: '400', medium: '500', semiBold: '600', bold: '700'} as const

/** Looks alike in the fonts of both phones. */
export const semiBoldWeight = whichPhone() === 'ios' ? '500' : '600'

/** Opacity of a touchable while pressed. */
export const touchOpacity = 0.9
