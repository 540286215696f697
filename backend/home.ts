import type {NoticeItem, WaitHandle} from '@tamo/core/requests/endpoints'
import {ok, type Reply, type Service} from './http'
import type {Identity} from './identity'
import {firstBookmarks} from './seed/bookmarks'
import {businessRecords, departures, engineeringTasks, notices, tasks} from './seed/home'
import type {Person} from './seed/people'

/** What the home page, the workbench and the list of notices ask for. */
export function createHome({guarded}: Identity): Service {
  const bookmarks = new Map<unknown, string[]>()
  const read = new Set<unknown>()
  const followed = new Set<unknown>()

  const bookmarksOf = ({profile}: Person) => bookmarks.get(profile.id) ?? firstBookmarks(profile.account)
  const keepBookmarks = ({profile}: Person, names: string[]): Reply => {
    bookmarks.set(profile.id, names)
    return ok()
  }
  const noticesNow = (): NoticeItem[] => notices.map(notice => ({...notice, readed: read.has(notice.id)}))
  const tasksOf = (system: keyof typeof tasks) => (): Reply => ok(tasks[system] satisfies WaitHandle[])
  const record = ({body}: {body: Record<string, unknown>}) =>
    ok(businessRecords.find(({id}) => id === (body.id ?? body.fid)) ?? null)

  return guarded({
    '/erp/qel.erp.app.loopimage.find': () => ok([]),
    '/erp/qel.erp.app.bookmark.find': (_call, person) => ok(bookmarksOf(person)),
    '/erp/qel.erp.app.bookmark.batchsave': ({body}, person) =>
      keepBookmarks(person, [...new Set([...bookmarksOf(person), ...(body.names as string[])])]),
    '/erp/qel.erp.app.bookmark.batchdelete': ({body}, person) =>
      keepBookmarks(
        person,
        bookmarksOf(person).filter(name => !(body.names as string[]).includes(name)),
      ),

    '/kms/qel.kms.join.waithandle.find': () => ok([]),
    '/wms/qel.wms.waithandle.find': tasksOf('WMS'),
    '/wms/qel.wms.departurecenter.store.find': ({body}) =>
      ok(departures.filter(({store_id}) => store_id === body.store_id)),
    '/erp/qel.erp.homepage.waithandle.app.find': tasksOf('ERP'),
    '/scm/qel.scm.homepage.waithandle.find': tasksOf('SCM'),
    '/fsms/qel.fsms.storefilemanage.reminder': tasksOf('FSMS'),
    '/hrs/qel.hrs.monthreport.appwait.count': tasksOf('HRS'),
    '/hrs/qel.hrs.performance.activity.target.appwait.count': () => ok([{memo: '下季度目标待填写'}]),
    '/sms/qel.sms.taskitem.appwait.count': () => ok({name: '店内任务', memo: '今天还有任务没有完成', count: 2}),
    '/ems/qel.ems.maintenanceorder.count': () => ok({count: 3}),
    '/ems/qel.ems.waithandle.web.find': () => ok({list: engineeringTasks}),
    '/ems/qel.ems.waithandle.update': () => ok(true),

    '/kms/qel.kms.noticerecord.notread.find': () => ok(noticesNow().filter(({readed}) => !readed).length),
    '/kms/qel.kms.noticerecord.find'({body}) {
      const {keyword = '', page_number = 0, page_size = 100} = body as Record<string, never>
      const found = noticesNow().filter(({title, memo}) => `${title ?? ''}${memo ?? ''}`.includes(keyword))
      return ok(found.slice(page_number * page_size, (page_number + 1) * page_size))
    },
    '/kms/qel.kms.noticerecord.update'({body}) {
      read.add(body.id)
      return ok(true)
    },
    '/erp-mdm/qel.erp.usernotice.page': () => ok([]),
    '/erp-mdm/qel.erp.usernotice.read': () => ok(),

    '/kms/qel.kms.storeplan.read': record,
    '/kms/qel.kms.client.read': record,
    '/kms/qel.kms.clientclew.read': record,
    '/kms/qel.kms.intentmoney.read': record,
    '/kms/qel.kms.businessplan.read': record,
    '/kms/qel.kms.buildtask.read': record,
    '/kms/qel.kms.storeapply.read': record,

    '/kms/qel.kms.interestuser.save'({body}) {
      followed.add(body.id)
      return ok()
    },
    '/kms/qel.kms.interestuser.delete'({body}) {
      followed.delete(body.id)
      return ok()
    },
    '/kms/qel.kms.interestuser.find': () => ok([...followed]),
    '/kms/qel.kms.interestuser.flag.find': ({body}) => ok(followed.has(body.id)),
  })
}
