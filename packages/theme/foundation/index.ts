/*
 * Brings the theme's colors, tokens and named styles together under one import, and adds font
 * sizes and button styles whose sizes go through `guardedScale` once, as the module loads.
 */
import {StyleSheet} from 'react-native'
import {colors} from '../colors'
import {guardedScale, scaledFonts} from '../scaling'

export {colors} from '../colors'
export {foundationStyles, foundationStyles as default} from './styles'
export {TOKEN} from './tokens'

export const normalize = guardedScale

export const fonts = scaledFonts(normalize)

/**
 * `button` gives the size, and the others are laid over it. The radius of `button_round` is far
 * more than half the height, which makes both ends half circles.
 */
export const STYLES = StyleSheet.create({
  button: {
    color: colors.black,
    fontSize: normalize(15),
    height: normalize(32),
    paddingHorizontal: normalize(16),
    alignItems: 'center',
    justifyContent: 'center',
  } as object,
  button_square: {borderRadius: normalize(4)},
  button_round: {borderRadius: normalize(999)},
  button_disabled: {opacity: 0.3},
})
