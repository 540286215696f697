import {ok, type Service} from './http'
import type {Identity} from './identity'
import {shopFloors} from './seed/shopFloors'

/** What goes on in each store: its storehouses, its urgent tasks, its goods near their expiry date. */
export const createShopFloor = ({guarded}: Identity): Service =>
  guarded({
    '/wms/qel.wms.storehouse.find': ({body}) => ok(shopFloors[Number(body.store_id)]?.storehouses ?? []),
    '/sms/qel.sms.taskitem.strong.reminder.list'({body}, {profile}) {
      const doesTasks = profile.authorities?.some(({path}) => path === 'APP任务待办')
      return ok({task_list: (doesTasks && shopFloors[Number(body.operator_store_id)]?.tasks) || []})
    },
    '/erp-stock/qel.erp.server.stockdatechecklog.userquery.check'({body}) {
      const num = shopFloors[Number(body.store_id)]?.expiring ?? 0
      return ok({num, prompt: num > 0})
    },
  })
