import {hasRight} from '@tamo/core/permissions'
import {dataOf, presentAsker, shared, tellOnce, useLoad} from '@tamo/core/requests'
import {getWorkOrderList} from '@tamo/core/requests/endpoints'

export const mayOrderWork = () => hasRight(['工单管理/发起工单', '编辑'])

const countWorkOrders = shared(async (_: undefined, options) => {
  const asker = presentAsker()
  const reply = await getWorkOrderList({}, options)
  if (reply.code !== 0 && reply.msg && asker === presentAsker()) tellOnce(reply, reply.msg)
  return dataOf(reply)
})

/** The count of maintenance work orders, for those who may raise them. */
export function useWorkOrder() {
  const enabled = mayOrderWork()
  const {data, loading, again} = useLoad(countWorkOrders, undefined, {enabled})
  return {getWorkOrderList: again, loading: enabled && loading, workOrderInfo: data}
}
