/*
 * Builds plain DOM elements outside React and lays them over the whole page. The caller gets the
 * layer back and has to remove it.
 */
import {systemFonts} from './fonts'

type Style = Partial<CSSStyleDeclaration>

export function element<K extends keyof HTMLElementTagNameMap>(tag: K, style: Style) {
  const made = document.createElement(tag)
  Object.assign(made.style, style)
  return made
}

/** What the system draws over the app, its windows included. */
export function overApp(content: HTMLElement, style: Style) {
  // The given style comes last, so it can override these values, as a toast does with
  // `pointerEvents`.
  const layer = element('div', {
    position: 'fixed',
    inset: '0',
    zIndex: '10000',
    display: 'flex',
    justifyContent: 'center',
    fontFamily: systemFonts,
    ...style,
  })
  layer.append(content)
  document.body.append(layer)
  return layer
}
