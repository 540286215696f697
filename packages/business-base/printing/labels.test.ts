/*
 * Compares label steps with the commands they stand for. The goods label is tested for how its
 * name is cut and how its rows move, the food label for rows that follow its name. The heights are
 * exact, so a change of layout has to change them too.
 */
import type {LabelCommand} from '@tamo/phone/printer/types'
import {expect, test} from 'vitest'
import {foodLabel} from './foodLabel'
import {goodsLabel} from './goodsLabel'

const lines = (label: LabelCommand[]) => label.map(({command, value}) => `${command} ${value}`)

// Widths are 18, 19, 17.5, 28 and 31 after the empty name. Two lines keep 16 steps because the
// quantities then share a row; a third adds one.
test.each([
  ['', [0], 16],
  ['奶'.repeat(18), [15], 16],
  [`${'奶'.repeat(17)}（）`, [15, 4], 16],
  ['a'.repeat(25), [15], 16],
  ['a'.repeat(40), [15, 15], 16],
  ['奶'.repeat(31), [15, 15, 1], 17],
])('the goods name "%s" is cut into lines of %j', (item_name, lengths, steps) => {
  const label = goodsLabel({item_name})
  // Size 28 marks the name lines, as no other step has it in second place.
  expect(label.filter(({value}) => value[1] === '28').map(({value}) => value[4].length)).toEqual(lengths)
  expect(label).toHaveLength(steps)
})

test('under a long goods name the rows move down, and no text starts a command of its own', () => {
  const goods = {
    date_in_type: 2,
    producing_date: '2026-01-02',
    total_quantity: 0,
    quantity: 3,
    client_name: '一二三四五六七八九十一二三四五六',
    qr_code: 'A1',
    storage_name: '仓\r\nPRINT',
  }
  expect(lines(goodsLabel(goods))).toEqual(
    expect.arrayContaining(['TEXT 8,0,5,85.8,到期日期：2026-01-02', 'TEXT 8,0,5,178.2,商品件数:3']),
  )
  // 19 characters make two lines. The line break in `storage_name` becomes two spaces, so PRINT
  // can't begin a line, and a total of 0 is still printed.
  expect(lines(goodsLabel({...goods, item_name: '奶'.repeat(19)}))).toEqual(
    expect.arrayContaining([
      'TEXT 8,0,5,198.2,总件数:0 · 商品件数:3',
      'TEXT 28,11,5,270.4,一二三四五六七八九十一二三...',
      'BARCODE 370,80,2,4,"A1"',
      'TEXT 4,11,0,43,仓  PRINT',
    ]),
  )
})

test("a food label's rows follow the lines of its name", () => {
  expect(lines(foodLabel({}))).toEqual(expect.arrayContaining(['LINE 170,5,550,5,3', 'BOX 255,142,275,162,3']))
  // The line break counts as the 15th character, so '六' goes to the second line and storage moves
  // from 140 to 180.
  expect(lines(foodLabel({name: '一二三四五六七八九十一二三四\n六', storage_conditions: 'refrigerate'}))).toEqual(
    expect.arrayContaining([
      'TEXT 2,0,175,20,一二三四五六七八九十一二三四 ',
      'TEXT 2,0,175,60,六',
      'INVERSE-LINE 255,182,275,182,20',
      'LINE 170,245,550,245,3',
    ]),
  )
})
