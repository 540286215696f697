/*
 * Renders the header and reads computed styles, icon paths and text, so it checks what a user
 * would see and not which props were passed on.
 */
import {normalize} from '@tamo/theme/constants'
import {render} from '@testing-library/react'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {expect, test} from 'vitest'
import {Header, type HeaderTheme} from './index'

// The last case casts an unknown name past the types: it must get a fallback and not crash.
test.each([
  ['light-content', undefined, 'rgb(255, 255, 255)', '#000'],
  ['dark-content', '#fff', 'rgb(255, 255, 255)', '#fff'],
  ['no-such-theme', undefined, 'rgb(26, 106, 255)', '#fff'],
])('theme %s on %s has a readable ground and icon', (theme, headerBgColor, ground, icon) => {
  const {container} = render(<Header theme={theme as HeaderTheme} headerBgColor={headerBgColor} onBack={() => {}} />)
  expect(getComputedStyle(container.firstElementChild as Element).backgroundColor).toBe(ground)
  expect(container.querySelector('path')?.getAttribute('fill')).toBe(icon)
})

// `false` is what `condition && <Button />` leaves behind, so it must not push out the back icon,
// while real words do.
test.each([
  [undefined, 1, ''],
  [false, 1, ''],
  ['取消', 0, '取消'],
])('with %j on the left, the back icon is there %i times', (leftComponent, icons, text) => {
  const {container} = render(<Header onBack={() => {}} leftComponent={leftComponent} />)
  expect([container.querySelectorAll('path').length, container.textContent]).toEqual([icons, text])
})

test('its row begins under a status bar whose height was not known at the start', () => {
  const {container} = render(<Header />, {
    wrapper: ({children}) => (
      <SafeAreaInsetsContext value={{top: 30, right: 0, bottom: 0, left: 0}}>{children}</SafeAreaInsetsContext>
    ),
  })
  // The bare `normalize(30)`, without the 8 added on iOS, is the other branch of `sizeUnder`.
  expect(getComputedStyle(container.firstElementChild as Element).paddingTop).toBe(`${normalize(30)}px`)
})
