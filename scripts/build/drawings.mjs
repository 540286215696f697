import {createHash} from 'node:crypto'
import {optimize} from 'svgo'

// Phones read no style sheets in drawings. Colours stay as they are written, "#000" included: `fill` and `color` of the
// component reach only what has none.
const overrides = {inlineStyles: {onlyMatchedOnce: false}, convertColors: false, removeUnknownsAndDefaults: false}

/** Makes a component of a drawing, as react-native-svg-transformer does. */
export default function drawingComponent(drawing) {
  // A browser looks for a gradient by its name, in all drawings of the page.
  const prefix = createHash('sha256').update(drawing).digest('hex').slice(0, 8)
  const plugins = [
    {name: 'preset-default', params: {overrides}},
    'convertStyleToAttrs',
    {name: 'prefixIds', params: {prefix}},
  ]
  return `import {createElement} from 'react'
import {SvgXml} from 'react-native-svg'
const xml = ${JSON.stringify(optimize(drawing, {plugins}).data)}
export default props => createElement(SvgXml, {xml, override: props})`
}

/** The bundlers' rule for `import Logo from './logo.svg'`. */
export const drawings = {test: /\.svg$/, type: 'javascript/auto', loader: import.meta.filename}
