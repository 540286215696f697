/*
 * Serves the announcement lists and details of two systems from seed data, and one checklist as a
 * CSV download. The list and the detail call of a system draw on the same per-person selection, so
 * a notice that the list hides is refused by id as well. Marks sit in one set for both systems and
 * vanish with the service.
 */
import {type Call, ok, type Reply, refuse, type Service} from './http'
import type {Identity} from './identity'
import {announcements, checklist} from './seed/announcements'
import type {Person} from './seed/people'

const typeNames: Record<string, string> = {INFORM: '通知类', POLICY: '政策类', EXECUTE: '执行类'}

/** The head office's announcements. Reading one marks it, for that person only. */
export function createAnnouncements({guarded}: Identity): Service[] {
  const marks = new Set<string>()

  function callsOf(sys: keyof typeof announcements): Record<string, (call: Call, person: Person) => Reply> {
    // A notice without `accounts` reaches everyone; that field is dropped from what is told.
    const listOf = ({profile}: Person) =>
      announcements[sys]
        .filter(({accounts}) => accounts?.includes(profile.account) ?? true)
        .map(({accounts: _, ...notice}) => ({
          ...notice,
          company_id: profile.company_id,
          read: notice.read || marks.has(`${profile.id} ${notice.id}`),
        }))
    return {
      [`/${sys}/qel.${sys}.usernotice.page`]({body}, person) {
        // Without `read` in the request both kinds come; the total counts what is left after this
        // filter.
        const found = listOf(person).filter(({read}) => body.read === undefined || read === body.read)
        return ok({content: found.map(({content: _, files: __, ...item}) => item), total_elements: found.length})
      },
      [`/${sys}/qel.${sys}.usernotice.read`]({body, headers}, person) {
        const notice = listOf(person).find(({id}) => String(id) === String(body.id))
        if (!notice) return refuse(404, '公告不存在或已撤回')
        marks.add(`${person.profile.id} ${notice.id}`)
        const detail = {...notice, type: typeNames[String(notice.type)], read: true}
        // Replacing in the serialized text reaches nested strings too, such as those in `files`.
        return ok(JSON.parse(JSON.stringify(detail).replaceAll('{files}', `http://${headers.host}`)))
      },
    }
  }

  return [
    guarded({...callsOf('erp'), ...callsOf('scm')}),
    ({path}) =>
      path === checklist.path
        ? {headers: {'content-type': 'text/csv; charset=utf-8'}, body: checklist.text}
        : undefined,
  ]
}
