import {basename} from 'node:path'

// react-native-web 0.22 has these in other places than Reanimated looks, and its "preprocess" makes the values of transforms
// and shadows as well.
const webUtils = `
import createStyle from 'react-native-web/dist/exports/StyleSheet/compiler/createReactDOMStyle.js'
import preprocess from 'react-native-web/dist/exports/StyleSheet/preprocess.js'
export const createReactDOMStyle = style => createStyle(preprocess(style))
export const createTransformValue = undefined
export const createTextShadowValue = undefined
`

const place = "typeof component.setNativeProps === 'function'"

/** Has Reanimated move things in browsers. */
export function mendReanimated(code, file) {
  if (basename(file) === 'webUtils.js') return webUtils
  if (!code.includes(place)) throw new Error('Reanimated moves views otherwise now: scripts/build/reanimated.mjs')
  // On elements of the page, react-native-web 0.22 has a "setNativeProps" that does nothing.
  return code.replace(place, `${place} && component.style === undefined`)
}

export default function reanimatedLoader(code) {
  return mendReanimated(code, this.resourcePath)
}

/** The bundler's rule for browsers. */
export const reanimated = {
  test: /[\\/]react-native-reanimated[\\/].*[\\/]js-reanimated[\\/](index|webUtils)\.js$/,
  enforce: 'pre',
  loader: import.meta.filename,
}
