/*
 * Turns a bare record into the steps of a label: the name in bold, a line below it, a row for each
 * field that has a value, and a QR code if the record brings one. Everything below the name is
 * placed by the number of its lines.
 */
import {step} from './steps'

const conditions: Record<string, string> = {normal: '常温', refrigerate: '冷藏', freeze: '冷冻'}
const [rowHeight, nameLength] = [36, 22]

/** What a module makes of a bare record, be it of food or of goods: the name, and a row for each field that it knows. */
export function ownLayout(record: object, inStore = false) {
  // Food and goods name their fields differently, so the lookups below try one name and then the
  // other.
  const fields: Record<string, unknown> = {...record}
  const name = String(fields.name ?? fields.item_name ?? '')
  // The first line takes 22 characters and the second all the rest, however long. An empty name
  // gives no line at all.
  const nameLines = [name.slice(0, nameLength), name.slice(nameLength)].filter(Boolean)
  // Rows without a value are dropped before they are placed, so no gap is left. A storage
  // condition that isn't in the table drops out the same way.
  const rows = Object.entries({
    规格: fields.item_spec,
    生产日期: fields.create_date ?? fields.producing_date,
    有效期至: fields.period_date ?? fields.expire_date,
    贮存条件: conditions[String(fields.storage_conditions)],
    制作人: fields.creator,
    单据号: fields.fid,
    商品件数: fields.quantity,
    ...(inStore ? {入库仓库: fields.storage_name} : {客户: fields.client_name}),
  }).filter(([, value]) => value != null)
  const text = (row: number, words: string) => step('text', 'TEXT', 2, 0, 30, 16 + rowHeight * row, words)
  // With two lines of name the rule lies at 16 + 36 × 2 = 88. The half row added below puts the
  // first field at 16 + 36 × 2.5 = 106, level with the QR code at 88 + 18.
  const rule = 16 + rowHeight * nameLines.length
  return [
    step('printAreaSize', '', 0, 200, 200, 320, 1),
    step('setBold', '', 1),
    ...nameLines.map((line, row) => text(row, line)),
    step('setBold', '', 0),
    step('line', 'LINE', 30, rule, 570, rule, 2),
    ...rows.map(([caption, value], row) => text(nameLines.length + row + 0.5, `${caption}：${value}`)),
    ...(fields.qr_code == null
      ? []
      : [step('printQR', 'BARCODE', 430, rule + 18, 2, 4, JSON.stringify(fields.qr_code))]),
  ]
}
