export {type ComponentColours, TamoNavBarTheme, TamoSearchTheme, tamoListProTheme} from './componentColours'
export {commonTheme} from './palette'
export {type ThemeName, type ThemeRecord, themeMarge, themeObject} from './record'
export {TamoAppProvider, type ThemeValue, useLocale} from './useLocale'
