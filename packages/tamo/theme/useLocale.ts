/*
 * Hands a component the theme of the nearest provider and the styles that `styleCreator` makes
 * from it on each call. Without a theme in the context the default one steps in, while the name
 * stays undefined.
 */
import {createContext, useContext} from 'react'
import {type ThemeRecord, themeObject} from './record'

type ThemeValue = {theme?: ThemeRecord; themeName?: string}

export const TamoAppProvider = createContext<ThemeValue>({})

type Styled<S> = {Theme: ThemeRecord; ThemeName?: string; STYLES: S}

export function useLocale<S>(options: {styleCreator: (theme: ThemeRecord) => S}): Styled<S>
export function useLocale(options: {styleCreator?: undefined}): Styled<undefined>
export function useLocale({styleCreator}: {styleCreator?: (theme: ThemeRecord) => unknown}): Styled<unknown> {
  const {theme: Theme = themeObject.default, themeName: ThemeName} = useContext(TamoAppProvider)
  return {Theme, ThemeName, STYLES: styleCreator?.(Theme)}
}
