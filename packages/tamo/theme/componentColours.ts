/**
 * Colour tables for three components, looked up by theme name and then by colour name.
 */
export type Colours = Record<string, string>

/** By theme name; the entry "default" serves every theme that has none of its own. */
export type ComponentColours = Record<string, Colours>

export const tamoListProTheme: ComponentColours = {
  default: {tamoListProThemePrimary: '#f00'},
  red: {tamoListProThemePrimary: '#3051f4'},
}

/**
 * Black on the default theme, white on the coloured ones listed.
 */
export const TamoNavBarTheme: ComponentColours = {
  default: {navbar_title_color: '#000'},
  blue: {navbar_title_color: '#fff'},
  orange: {navbar_title_color: '#fff'},
  green: {navbar_title_color: '#fff'},
}

/**
 * One object shared by the three coloured themes below: a change here reaches all of them.
 */
const searchOnColour = {
  search_placeholder_text_color: 'rgba(255, 255, 255, 0.65)',
  search_background_color: 'rgba(255, 255, 255, 0.25)',
}

export const TamoSearchTheme: ComponentColours = {
  default: {search_placeholder_text_color: 'rgba(30, 33, 38, 0.45)', search_background_color: '#fff'},
  blue: searchOnColour,
  green: searchOnColour,
  orange: searchOnColour,
}
