import type {Call, Reply, Service} from './http'
import type {Identity} from './identity'
import type {Person} from './seed/people'

/** Some companies have a host of their own. */
export const oldPath = ({path}: Call) => /^\/legacy(?:-\d+)?(\/.*)$/.exec(path)?.[1] ?? ''

export const oldOk = (data: unknown): Reply => ({body: {code: '0', msg: '', data}})

/** Services of the back end from before this one, for signed-in people only. They get forms, in which all is text. */
export const oldGuarded =
  ({personOf}: Identity, answers: Record<string, (call: Call, person: Person) => unknown>): Service =>
  call => {
    const path = oldPath(call)
    if (!Object.hasOwn(answers, path)) return
    const person = personOf(call)
    if (!person) return {status: 401, body: {code: '401', msg: '登录已过期', data: null}}
    return oldOk(answers[path](call, person))
  }
