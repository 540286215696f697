/*
 * Renders the page frame with several header settings and compares the colours of its arrow, title
 * and right-hand text.
 */
import {render, screen} from '@testing-library/react'
import {expect, test} from 'vitest'
import {PageWrapper, type PageWrapperProps} from './index'

/**
 * In the order arrow, title, right-hand text. The arrow's is an attribute as written, the others
 * are computed styles.
 */
const white = ['#fff', 'rgb(255, 255, 255)', 'rgb(255, 255, 255)']
const dark = ['#000', 'rgb(31, 33, 38)', 'rgb(0, 0, 0)']

// Transparent white doesn't count as a white header, hence the white letters. In the last case the
// caller's own colours win, and the right-hand text, which has none, turns black.
test.each<[PageWrapperProps, string[]]>([
  [{headerProps: {headerBgColor: 'white'}}, dark],
  [{headerProps: {theme: 'light-content'}}, dark],
  [{headerProps: {headerBgColor: 'rgba(255, 255, 255, 0)'}}, white],
  [
    {headerProps: {headerBgColor: '#FFF'}, backIconColor: '#f00', titleStyle: {color: '#00f'}},
    ['#f00', 'rgb(0, 0, 255)', 'rgb(0, 0, 0)'],
  ],
])('arrow, title and right-hand text can be read with %j', (props, colours) => {
  const {container} = render(<PageWrapper title="订货单" customRightIcon="保存" {...props} />)
  const texts = ['订货单', '保存'].map(text => getComputedStyle(screen.getByText(text)).color)
  expect([container.querySelector('path')?.getAttribute('fill'), ...texts]).toEqual(colours)
})
