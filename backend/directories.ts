import {type Call, ok, type Service} from './http'
import type {Identity} from './identity'
import {clients, colleagues, decorationCompanies} from './seed/directories'

/** Who names no page size gets all rows. */
export function pageOf(found: unknown[], body: Call['body']) {
  const number = Number(body.page_number ?? 0)
  const size = Number(body.page_size) || found.length || 1
  const total_pages = Math.ceil(found.length / size)
  return ok({
    content: found.slice(number * size, (number + 1) * size),
    total_elements: found.length,
    total_pages,
    has_more: number + 1 < total_pages,
  })
}

export const holds = (word: unknown, ...texts: (string | null)[]) =>
  texts.some(text => (text ?? '').includes(String(word ?? '')))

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
