/** The bundlers' rule for style sheets in applications: a browser alone would show what they say. */
export const noStyleSheets = {test: /\.(css|less|s[ac]ss)$/, type: 'javascript/auto', loader: import.meta.filename}

export default function refuseStyleSheet() {
  throw new Error("Phones have no style sheets. Write its styles in the screen, with StyleSheet of 'react-native'.")
}
