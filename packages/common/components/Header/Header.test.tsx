import {render} from '@testing-library/react'
import {expect, test} from 'vitest'
import {Header, type HeaderTheme} from './index'

test.each([
  ['light-content', undefined, 'rgb(255, 255, 255)', '#000'],
  ['dark-content', '#fff', 'rgb(255, 255, 255)', '#fff'],
  ['no-such-theme', undefined, 'rgb(26, 106, 255)', '#fff'],
])('theme %s on %s has a readable ground and icon', (theme, headerBgColor, ground, icon) => {
  const {container} = render(<Header theme={theme as HeaderTheme} headerBgColor={headerBgColor} onBack={() => {}} />)
  expect(getComputedStyle(container.firstElementChild as Element).backgroundColor).toBe(ground)
  expect(container.querySelector('path')?.getAttribute('fill')).toBe(icon)
})
