import {ok, pathTable, type Service} from './http'
import type {Identity} from './identity'
import {positions} from './seed/positions'

/** The home layouts of the positions, and those that people have saved. */
export function createLayouts({guarded}: Identity): Service[] {
  const saved = new Map<unknown, unknown>()
  let changes = 0

  const layouts = guarded({
    '/mdm/page.diy.read'({body, headers}) {
      const position = Object.values(positions).find(({id}) => id === body.position_id)
      if (!position) return ok()
      const {shown} = position
      const others = position.others.filter(({key}) => !shown.some(entry => entry.key === key))
      // Each new layout begins with another module, so that it is seen at once.
      const data = changes ? [others[(changes - 1) % others.length], ...shown] : shown
      const layout = {row_version: 1 + changes, value: {default: {data}, self: {data: [...shown, ...others]}}}
      return ok(JSON.parse(JSON.stringify(layout).replaceAll('{pages}', `http://${headers.host}`)))
    },
    '/mdm/account.page.diy.read': (_call, person) => ok(saved.get(person.profile.id) ?? null),
    '/mdm/account.page.diy.update'({body}, person) {
      saved.set(person.profile.id, {value: body.value})
      return ok()
    },
  })

  return [layouts, pathTable({'/stand-in/new-layout': () => ok(++changes)})]
}
