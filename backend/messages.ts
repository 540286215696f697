/*
 * Answers the calls for to-dos, departures, notices and business records from seed data. The only
 * thing that changes is `opened`, which notes who has opened what: `open` writes it, and it turns
 * a notice to read and takes an engineering task off the list. What a person sees also depends on
 * their rights and on whether they count as head office.
 */
import {type Call, ok, type Service} from './http'
import type {Identity} from './identity'
import {businessRecords, notices, rightFor} from './seed/notices'
import type {Person} from './seed/people'
import {
  departures,
  engineeringTasks,
  headOfficeEngineeringTasks,
  headOfficeTasks,
  refusedTask,
  tasks,
} from './seed/todos'
import {storeTasks} from './seed/widgets'
import {turnOf} from './widgets'

const isHeadOffice = ({profile}: Person) => profile.account === 'zhouhm'

/** To-dos, trucks on their way, notices and the records behind them. */
export function createMessages({guarded}: Identity): Service {
  // Notices and engineering tasks that somebody has opened.
  const opened = new Set<string>()
  // Person and item together, as in "7 12", so that one person's reading doesn't mark the item for
  // others.
  const mark = ({profile}: Person, id: unknown) => `${profile.id} ${id}`
  const refused: unknown[] = [refusedTask, ...notices.filter(({refused}) => refused).map(({id}) => id)]

  // Serves both notices and engineering tasks. A refused id answers false and is not noted, so it
  // stays unread or on the list.
  function open({body}: Call, person: Person) {
    if (refused.includes(body.id)) return ok(false)
    opened.add(mark(person, body.id))
    return ok(true)
  }

  // Shows just the notices whose module the person has the right for; someone without authorities
  // gets none. `refused` is left out of the reply, since it only steers `open`.
  const noticesOf = (person: Person) =>
    notices
      .filter(({module}) => person.profile.authorities?.some(({path}) => path === rightFor[module]))
      .map(({refused: _, ...notice}) => ({...notice, readed: opened.has(mark(person, notice.id))}))
  // The `|| []` covers two cases: a person outside head office, and a system for which head office
  // has nothing extra.
  const tasksOf = (system: keyof typeof tasks) => (_call: Call, person: Person) =>
    ok([...tasks[system], ...((isHeadOffice(person) && headOfficeTasks[system]) || [])])
  // Some calls name the record by `id`, others by `fid`; an unknown one gives null.
  const record = ({body}: Call) => ok(businessRecords.find(({id}) => id === (body.id ?? body.fid)) ?? null)

  return guarded({
    '/kms/qel.kms.join.waithandle.find': () => ok([]),
    '/wms/qel.wms.waithandle.find': tasksOf('WMS'),
    '/wms/qel.wms.departurecenter.store.find': ({body}) =>
      ok(departures.filter(({store_id}) => store_id === body.store_id)),
    '/erp/qel.erp.homepage.waithandle.app.find': tasksOf('ERP'),
    '/scm/qel.scm.homepage.waithandle.find': tasksOf('SCM'),
    '/fsms/qel.fsms.storefilemanage.reminder': tasksOf('FSMS'),
    '/hrs/qel.hrs.monthreport.appwait.count': tasksOf('HRS'),
    '/hrs/qel.hrs.performance.activity.target.appwait.count': () =>
      ok([{memo: '下季度目标待填写', year_month: '2027-01', condition: {id: 7301}}]),
    '/sms/qel.sms.taskitem.appwait.count': call =>
      ok({name: '店内任务', memo: '今天未完成的任务', count: storeTasks(turnOf(call)).length}),
    '/ems/qel.ems.maintenanceorder.count': () => ok({count: 3}),
    '/ems/qel.ems.waithandle.web.find'(_call, person) {
      const all = [...engineeringTasks, ...(isHeadOffice(person) ? headOfficeEngineeringTasks : [])]
      return ok({list: all.filter(({id}) => !opened.has(mark(person, id)))})
    },
    '/ems/qel.ems.waithandle.update': open,

    '/kms/qel.kms.noticerecord.notread.find': (_call, person) =>
      ok(noticesOf(person).filter(({readed}) => !readed).length),
    '/kms/qel.kms.noticerecord.find'({body}, person) {
      const {keyword = '', page_number = 0, page_size = 100} = body as Record<string, never>
      const found = noticesOf(person).filter(({title, memo}) => `${title ?? ''}${memo ?? ''}`.includes(keyword))
      // Pages count from 0: page 1 of size 20 gives the entries 20 to 39, and a page past the end
      // is empty.
      return ok(found.slice(page_number * page_size, (page_number + 1) * page_size))
    },
    '/kms/qel.kms.noticerecord.update': open,

    '/kms/qel.kms.storeplan.read': record,
    '/kms/qel.kms.client.read': record,
    '/kms/qel.kms.clientclew.read': record,
    '/kms/qel.kms.intentmoney.read': record,
    '/kms/qel.kms.businessplan.read': record,
    '/kms/qel.kms.buildtask.read': record,
    '/kms/qel.kms.storeapply.read': record,
  })
}
