import {colors} from '@tamo/theme/constants'

const themes = {
  'dark-content': {background: colors.primary as string, content: '#fff'},
  'light-content': {background: '#fff', content: '#000'},
}

export type HeaderTheme = keyof typeof themes

/** Remote applications pass names that no header knows; those get the default look. */
export const themeName = (name?: string): HeaderTheme => (name === 'light-content' ? name : 'dark-content')

export const themeColors = (name?: string) => themes[themeName(name)]
