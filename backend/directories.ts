import {type Call, ok, type Service} from './http'
import type {Identity} from './identity'
import {clients, colleagues, decorationCompanies} from './seed/directories'

/** The page that a request wants is named in several ways. Who names no size gets all rows. */
export function pageIn<Row>(found: Row[], {page_number, page_num, pageNum, page_size, pageSize}: Call['body']) {
  const number = Number(page_number ?? page_num ?? pageNum ?? 0)
  const size = Number(page_size ?? pageSize) || found.length || 1
  return {
    rows: found.slice(number * size, (number + 1) * size),
    total_pages: Math.ceil(found.length / size),
    has_more: (number + 1) * size < found.length,
  }
}

/** `toldOf` makes what is told of a row. */
export function pageOf<Row>(found: Row[], body: Call['body'], toldOf: (row: Row) => unknown = row => row) {
  const {rows, ...counts} = pageIn(found, body)
  return ok({content: rows.map(row => toldOf(row)), total_elements: found.length, ...counts})
}

export const holds = (word: unknown, ...texts: (string | null)[]) =>
  texts.some(text => (text ?? '').includes(String(word ?? '')))

/** Each store goes without another eleventh of the goods, suppliers and buyers. */
export const serves = (id: number, store: unknown) => !store || (id + Number(store)) % 11 !== 0

/** The long lists that people search and pick from. */
export const createDirectories = ({guarded}: Identity): Service =>
  guarded({
    '/kms/qel.kms.user.find'({body}) {
      const found = colleagues.filter(({name}) => holds(body.keyword, name))
      return pageOf(found, body)
    },
    '/kms/qel.kms.decorationcompany.find'({body}) {
      const found = decorationCompanies.filter(({name}) => holds(body.name, name))
      return pageOf(found, body)
    },
    '/erp-mdm/qel.erp.user.page'({body}) {
      const found = colleagues.filter(({id, name}) => holds(body.keyword, name, String(id)))
      return pageOf(found, body)
    },
    '/kms/qel.kms.client.choose.find'({body}) {
      const found = clients.filter(({name, phone}) => holds(body.name, name) && holds(body.phone, phone))
      return pageOf(found, body)
    },
  })
