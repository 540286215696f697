/** The bundlers' rule for `import text from 'file?raw'`. */
export const rawText = {resourceQuery: /raw/, type: 'asset/source', loader: import.meta.filename}

/** Re.Pack would take the name of a source map in the text for the bundle's own, and cut the rest of that line off. */
export default text => text.replace(/^\/\/# sourceMappingURL=.*/m, '')
