/*
 * Renders the watermark for four pairs of user and properties, and expects either fifteen tiles
 * with the same text or none. The user is set before rendering because the component reads it from
 * the shared model.
 */
import {authModel} from '@tamo/core/session'
import {render} from '@testing-library/react'
import {expect, test} from 'vitest'
import {Watermark} from './index'

test.each([
  ['the name and the last digits', {name: '李娜', tel: '13800001234'}, {}, '李娜 1234 '],
  ['a text of its own', {name: '李娜', tel: '12'}, {watermark: '内部资料'}, '内部资料 '],
  ['an empty text', {name: '李娜', tel: '12'}, {watermark: ''}, undefined],
  ['nobody signed in', {}, {watermark: '内部资料'}, undefined],
])('%s', (_, user, properties, text) => {
  authModel.setUserInfos(user)
  const {container} = render(<Watermark {...properties} />)
  const tiles = [...(container.firstElementChild?.children ?? [])].map(tile => tile.textContent)
  expect(tiles).toEqual(text ? Array(15).fill(text) : [])
})
