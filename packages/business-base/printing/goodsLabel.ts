/*
 * Builds the printer steps for a goods label. The name is split first, and whether it fits on one
 * line picks one of two sets of heights for the rows beneath it. Values go through `textIn` before
 * they are put into a step, except the QR content, which is written as JSON, and the print date.
 */
import {dateFormat} from '@tamo/core/dates'
import {textIn} from '@tamo/core/utilities'
import {step} from '@tamo/phone/printer/steps'
import type {LabelCommand} from '@tamo/phone/printer/types'

type Texts = 'item_name' | 'item_spec' | 'producing_date' | 'expire_date' | 'fid' | 'print_by' | 'client_name'

export type GoodsLabelData = Partial<
  Record<Texts | 'storage_name', string> &
    Record<'total_quantity' | 'quantity' | 'balance_quantity', number | string> & {
      date_in_type: number
      qr_code: unknown
    }
>

const lineLength = 15
const dateNames: Record<string, string> = {1: '生产日期', 2: '到期日期'}

/** The width decides how many lines there are, the count of characters where they are cut. */
function nameLines(name: string) {
  // Chinese characters and full-width brackets count 1, others 0.7.
  const width = name.split('').reduce((sum, unit) => sum + (/[\u4e00-\u9fa5（）]/.test(unit) ? 1 : 0.7), 0)
  // Up to 3 over the limit still counts as one line: 18 Chinese characters give 1, while 19 give
  // ceil(19 / 15) = 2.
  const length = width - 3 > lineLength ? Math.ceil(width / lineLength) : 1
  // Cutting by characters can leave an end off: 40 Latin letters are 28 wide, so two lines show 30
  // of them. An empty name gives one empty line.
  return Array.from({length}, (_, line) => name.slice(lineLength * line, lineLength * (line + 1)))
}

const text = (font: number, size: number, x: number, y: number, words: string) =>
  step('text', 'TEXT', font, size, x, y, words)
/**
 * The parts become one text, so a caption and its value need no x of their own.
 */
const row = (y: number, ...parts: unknown[]) => text(8, 0, 5, y, parts.map(textIn).join(''))

export function goodsLabel(data: GoodsLabelData): LabelCommand[] {
  const lines = nameLines(textIn(data.item_name))
  // Names of two and three lines share the lower heights: a third line starts at 80, above the
  // next row at 105.8. To make room, the longer form joins both quantities in one row.
  const short = lines.length === 1
  // More than 15 characters are cut to 13 and three dots.
  const client = textIn(data.client_name)
  const dateName = dateNames[String(data.date_in_type)] ?? '无日期'
  return [
    step('printAreaSize', '', 0, 400, 700, 320, 1),
    step('setBold', '', 1),
    ...lines.map((line, place) => text(4, 28, 5, 40 * place, line)),
    step('setBold', '', 0),
    row(short ? 54.6 : 105.8, '规格：', data.item_spec),
    row(short ? 85.8 : 136, dateName, '：', data.producing_date || data.expire_date),
    row(short ? 116 : 167.2, '单据号：', data.fid, '·', data.print_by),
    ...(short
      ? [row(147.2, '总件数:', data.total_quantity), row(178.2, '商品件数:', data.quantity)]
      : [row(198.2, '总件数:', data.total_quantity, ' · 商品件数:', data.quantity)]),
    row(short ? 209.2 : 229.2, '剩余件数:', data.balance_quantity),
    step('setBold', '', 1),
    text(28, 11, 5, short ? 250.4 : 270.4, client.length > lineLength ? `${client.slice(0, 13)}...` : client),
    step('printQR', 'BARCODE', 370, 80, 2, 4, JSON.stringify(data.qr_code) ?? ''),
    step('align', 'RIGHT'),
    text(4, 10, 0, 0, dateFormat()),
    text(4, 11, 0, 43, textIn(data.storage_name)),
  ]
}
