/*
 * Loads the work orders only where the person holds the edit right; without it the load is not
 * enabled, and `loading` is held at false whatever the loader reports.
 */
import {hasRight} from '@tamo/core/permissions'
import {dataOf, shared, tellRefusal, useLoad} from '@tamo/core/requests'
import {getWorkOrderList} from '@tamo/core/requests/endpoints'

export const mayOrderWork = () => hasRight(['工单管理/发起工单', '编辑'])

const countWorkOrders = shared((_: undefined, options) => dataOf(tellRefusal(getWorkOrderList({}, options))))

/** The count of maintenance work orders, for those who may raise them. */
export function useWorkOrder() {
  const enabled = mayOrderWork()
  const {data, loading, again} = useLoad(countWorkOrders, undefined, {enabled})
  return {getWorkOrderList: again, loading: enabled && loading, workOrderInfo: data}
}
