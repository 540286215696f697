/**
 * The bundlers' rule for `import text from 'script.js?raw'`. Web pages inside the app run these texts, on phones whose web
 * views are as old as Chrome 51. Without their comments: Re.Pack would take the name of a source map in the text for the
 * bundle's own, and cut the rest of that line off.
 */
export const rawText = {
  resourceQuery: /raw/,
  type: 'asset/source',
  loader: 'builtin:swc-loader',
  options: {minify: true, jsc: {target: 'es2015'}},
}
