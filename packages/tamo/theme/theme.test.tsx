/*
 * Checks the colour tables in `themeObject`, the merge that builds them and the hook that reads
 * them. The first two tests compare plain objects; the third draws a member with and without a
 * provider around it, since the hook takes its theme from context.
 */
import {render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {expect, test} from 'vitest'
import {type ComponentColours, commonTheme, TamoAppProvider, themeMarge, themeObject, useLocale} from '.'

test('every theme holds the palette, its own colours and those of the components', () => {
  const onlyInDefault = ['primary8', 'primary9', 'primary10']
  // The keys of all themes together are asked of each one, so a colour added to a single theme
  // fails here unless it stands in `onlyInDefault`.
  const named = Object.values(themeObject).flatMap(theme => Object.keys(theme))
  const colours = [...Object.keys(commonTheme), ...named].filter(colour => !onlyInDefault.includes(colour))
  for (const theme of Object.values(themeObject)) {
    expect(Object.keys(theme)).toEqual(expect.arrayContaining(colours))
  }
  expect(themeObject.default).toMatchObject({navbar_title_color: '#000', search_background_color: '#fff'})
  expect(themeObject.green).toMatchObject({
    primary6: '#34A853',
    navbar_title_color: '#fff',
    search_background_color: 'rgba(255, 255, 255, 0.25)',
    tamoListProThemePrimary: '#f00',
  })
})

test('the later of two components wins, and without components the palette stays out', () => {
  const themes = {a: {x: 'theme', y: 'theme'}, b: {x: 'theme', y: 'theme'}}
  // For b the first component's own entry is taken in place of its default, so y becomes 'first'.
  // The second has no entry for a or b, so its default sets x to 'second' in both.
  const components: ComponentColours[] = [{default: {x: 'first'}, b: {y: 'first'}}, {default: {x: 'second'}}]
  expect(themeMarge(themes, components, {x: 'base', z: 'base'})).toEqual({
    a: {x: 'second', y: 'theme', z: 'base'},
    b: {x: 'second', y: 'first', z: 'base'},
  })
  expect(themeMarge(themes, [])).toEqual(themes)
})

test('a member follows the theme above it, and draws the default one without', () => {
  const Member = () => {
    const {STYLES, ThemeName} = useLocale({styleCreator: ({primary6}) => primary6})
    return <Text>{`${ThemeName} ${STYLES}`}</Text>
  }
  const {rerender} = render(<Member />)
  expect(screen.getByText('undefined #1A6AFF')).toBeTruthy()
  rerender(
    <TamoAppProvider value={{theme: themeObject.orange, themeName: 'orange'}}>
      <Member />
    </TamoAppProvider>,
  )
  expect(screen.getByText('orange #F87428')).toBeTruthy()
})
