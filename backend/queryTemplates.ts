/*
 * Keeps each person's templates in memory under their profile id, beginning with copies of the
 * seed. Calls about one template go through `withTemplate`, which searches only the caller's own
 * list, so an id of somebody else's is simply not found.
 */
import {type Call, ok, type Reply, refuse, type Service} from './http'
import type {Identity} from './identity'
import type {Person} from './seed/people'
import {queryTemplates} from './seed/queryTemplates'

type Template = {id: number; type: string; name: string; acquiesce: boolean}

/** The filters that people have saved, each person's for themselves. */
export function createQueryTemplates({guarded}: Identity): Service {
  const kept = new Map<unknown, Template[]>()
  // Shared by all people and never lowered, so a deleted template's id does not come back.
  let lastId = 0

  function templatesOf({profile}: Person) {
    // With two seed templates, the first person would get ids 1 and 2, the next 3 and 4.
    const own = kept.get(profile.id) ?? queryTemplates.map(template => ({...template, id: ++lastId}))
    kept.set(profile.id, own)
    return own
  }
  function makeDefault(template: Template, own: Template[]) {
    // Leaves one default per type; templates of other types keep theirs.
    for (const other of own) if (other.type === template.type) other.acquiesce = other === template
    return ok()
  }
  const withTemplate = (answer: (template: Template, own: Template[]) => Reply) => (call: Call, person: Person) => {
    const own = templatesOf(person)
    const template = own.find(({id}) => id === Number(call.body.id))
    return template ? answer(template, own) : refuse(404, '模板不存在或已被删除')
  }

  return guarded({
    '/kms/qel.kms.querytemplate.find': ({body}, person) =>
      ok(templatesOf(person).filter(({type}) => type === body.type)),
    '/kms/qel.kms.querytemplate.read': withTemplate(template => ok(template)),
    '/kms/qel.kms.querytemplate.update': withTemplate(makeDefault),
    '/kms/qel.kms.querytemplate.delete': withTemplate((template, own) => {
      // Removes it in place, because `own` is the very array held in `kept`.
      own.splice(own.indexOf(template), 1)
      return ok()
    }),
    '/kms/qel.kms.querytemplate.save'({body}, person) {
      if (!body.name) return refuse(400, '请输入模板名称')
      const own = templatesOf(person)
      // `id` comes after the body, so an id that is sent along cannot replace the new one.
      const template = {type: 'FLAG', acquiesce: false, ...body, name: String(body.name), id: ++lastId}
      own.push(template)
      if (template.acquiesce) makeDefault(template, own)
      return ok(template)
    },
  })
}
