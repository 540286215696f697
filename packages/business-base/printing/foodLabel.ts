/*
 * Builds the printer steps for a food label: name, two dates, storage condition and maker. The
 * name is cut first, because its number of lines sets the height of the rows below. The steps come
 * out as a flat list with absolute positions, so moving a row means changing its y and not its
 * place in the list.
 */
import {textIn} from '@tamo/core/utilities'
import {step} from '@tamo/phone/printer/steps'
import type {LabelCommand} from '@tamo/phone/printer/types'

/** `storage_conditions` is "normal", "refrigerate" or "freeze". It comes from a web page. */
export type FoodLabelData = Partial<
  Record<'name' | 'create_date' | 'period_date' | 'storage_conditions' | 'creator', unknown>
>

const [LINE_HEIGHT, BASE_Y, MAX_NAME_LENGTH] = [40, 20, 15]
const [LABEL_X, LINE_X, VALUE_X] = [40, 170, 175]

const conditions = [
  {condition: 'normal', caption: '常温', x: 175},
  {condition: 'refrigerate', caption: '冷藏', x: 255},
  {condition: 'freeze', caption: '冷冻', x: 335},
]

const text = (x: number, y: number, content: unknown) => step('text', 'TEXT', 2, 0, x, y, textIn(content))
/**
 * Row 0 lies at 20 and row 3 at 140.
 */
const getY = (row: number) => BASE_Y + LINE_HEIGHT * row

/**
 * The chosen condition gets a tick on an inverted square, the others an empty box. A value that
 * matches none leaves three empty boxes.
 */
const storageSteps = (chosen: unknown, y: number) => [
  ...conditions.map(({caption, x}) => text(x + 25, y - 2, caption)),
  ...conditions.flatMap(({condition, x}) =>
    condition === chosen
      ? [text(x, y - 2, '√'), step('inverseLine', 'INVERSE-LINE', x, y + 2, x + 20, y + 2, 20)]
      : [step('box', 'BOX', x, y + 2, x + 20, y + 22, 3)],
  ),
]

export function foodLabel(record: FoodLabelData): LabelCommand[] {
  const name = textIn(record.name)
  // The second line takes everything after 15 characters and isn't cut again; the filter drops it
  // when it is empty.
  const nameLines = [name.slice(0, MAX_NAME_LENGTH), name.slice(MAX_NAME_LENGTH)].filter(Boolean)
  // An empty name still takes a row. One line puts these rows at 60, 100, 140 and 180; two lines
  // put them at 100, 140, 180 and 220.
  const [made, expires, stored, maker] = [0, 1, 2, 3].map(row => getY(Math.max(nameLines.length, 1) + row))
  // The storage row is left out, as it holds boxes in place of a written value.
  const underlined = [getY(nameLines.length - 1), made, expires, maker]
  return [
    step('printAreaSize', '', 0, 400, 600, 320, 1),
    step('setBold', '', 1),
    step('align', 'CENTER', 1),
    step('align', 'LEFT', 1),
    text(LABEL_X, getY(0), '商品名称：'),
    ...nameLines.map((line, row) => text(VALUE_X, getY(row), line)),
    text(LABEL_X, made, '生产日期：'),
    text(VALUE_X, made, record.create_date),
    text(LABEL_X, expires, '有效期至：'),
    text(VALUE_X, expires, record.period_date),
    text(LABEL_X, stored, '贮存条件：'),
    text(LABEL_X, maker, '制作人  ：'),
    text(VALUE_X, maker, record.creator),
    ...storageSteps(record.storage_conditions, stored),
    ...underlined.map(y => step('line', 'LINE', LINE_X, y + 25, 550, y + 25, 3)),
    step('setBold', '', 0),
  ]
}
