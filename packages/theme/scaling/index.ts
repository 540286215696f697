import {Dimensions} from 'react-native'

/** Width of the phone that the designs are drawn for. */
const designWidth = 375
const wideWindow = 550

/** Grows a size with the window, by a share of the full growth. Applications also give it as a text. */
export function moderateScale(given: number, factor = 0.25) {
  const size = Number(given)
  const {width, height} = Dimensions.get('window')
  return size + ((Math.min(width, height) / designWidth) * size - size) * factor
}

/** Leaves sizes as designed on tablets and wide browser windows. */
export const guardedScale = (size: number, factor = 0.25) =>
  Dimensions.get('window').width > wideWindow ? size : moderateScale(size, factor)

const fontSizes = [10, 11, 12, 13, 14, 15, 16, 17, 18, 20, 22, 45] as const

type FontSizes = Record<`size${(typeof fontSizes)[number]}`, number>

export const scaledFonts = (normalize: (size: number) => number) =>
  Object.fromEntries(fontSizes.map(size => [`size${size}`, normalize(size)])) as FontSizes
