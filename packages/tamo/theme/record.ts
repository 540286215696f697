import {type Colours, TamoNavBarTheme, TamoSearchTheme, tamoListProTheme} from './componentColours'
import {commonTheme} from './palette'
import {ownColours} from './themes'

export type ThemeName = keyof typeof ownColours

/** Every theme has the named colours; what else it may hold reads as undefined when it doesn't. */
export type ThemeRecord = typeof commonTheme &
  (typeof ownColours)['green'] & {
    navbar_title_color: string
    search_placeholder_text_color: string
    search_background_color: string
    [colour: string]: string | undefined
  }

/** The base gives way to the theme, the theme to the components, an earlier component to a later one. */
export function themeMarge(
  themes: Record<string, Colours>,
  components = [tamoListProTheme, TamoNavBarTheme, TamoSearchTheme],
  base: Colours = commonTheme,
): Record<string, Colours> {
  const merged = Object.entries(themes).map(([name, own]) => [
    name,
    // Without components the themes stay as they are, the base left out.
    Object.assign({}, components.length && base, own, ...components.map(colours => colours[name] ?? colours.default)),
  ])
  return Object.fromEntries(merged)
}

export const themeObject = themeMarge(ownColours) as Record<ThemeName, ThemeRecord>
