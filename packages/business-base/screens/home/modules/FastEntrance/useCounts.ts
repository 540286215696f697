/*
 * Gathers four figures from separate services into one object. Each has its own load, so one that
 * fails leaves the others alone. Events from elsewhere, the screen's focus and a new day make them
 * ask again. Apart from the figures, the hook for departures writes the two store lists into the
 * shared `deliveryMargins`.
 */
import {useFocusEffect} from '@react-navigation/native'
import {shared, useLoad} from '@tamo/core/requests'
import {getApprovalCount, getErpDepartWaitHandle} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {deliveryMargins} from '@tamo/core/stores'
import {on} from '@tamo/phone/events'
import {useCallback, useEffect, useState} from 'react'
import {hasSystem, mayOrderWork, useMessage, useWorkOrder} from '../../../../todos'
import {onNextDay} from '../../nextDay'
import {loadAnnouncements} from '../announcements'
import {storesInAndOut} from './storesInAndOut'

/**
 * An answer that is no number counts as 0, while a failed request throws before the conversion and
 * leaves the figure undefined.
 */
const countApprovals = shared(async (_: undefined, options) => Number(await getApprovalCount.data({}, options)) || 0)

const hasDepartures = shared(async (body: object, options) => {
  const {code, data} = await getErpDepartWaitHandle(body, options)
  return code === 0 && Array.isArray(data) && data.length > 0
})

const unread = {read: false, orders: [{direction: 'DESC', property: 'create_time'}], type: ''}

function publishStoreLists() {
  const lists = storesInAndOut(authModel.state.userInfos)
  // The lists published before stay as they are.
  if (!lists) return
  deliveryMargins.getState().setStoreInList(lists.storeIn)
  deliveryMargins.getState().setStoreOutList(lists.storeOut)
}

/** Whether trucks wait to depart; keeps the store lists of the remote applications up to date on the way. */
function useDepartures() {
  const person = authModel.use(state => state.userInfos)
  const inErp = hasSystem(person, 'ERP')
  // Only the request needs a store id; the lists are published for anyone with ERP.
  const enabled = inErp && Boolean(person.store_id)
  const {data, again} = useLoad(hasDepartures, {store_id: person.store?.id}, {enabled})
  useEffect(() => {
    if (!inErp) return
    publishStoreLists()
    return on('DepartDocumenRefresh', () => {
      publishStoreLists()
      again()
    })
  }, [inErp, again])
  return data
}

function useUnreadCount() {
  const {data, again} = useLoad(loadAnnouncements, unread)
  // What a remote application tells holds until the service answers again.
  const [told, setTold] = useState<{count: number; over: typeof data}>()
  // Subscribed anew for each answer, so that the told figure is tied to the answer it corrects.
  useEffect(() => on('updateNotice', list => setTold({count: list?.length ?? 0, over: data})), [data])
  useFocusEffect(
    useCallback(() => {
      again()
      return onNextDay(again)
    }, [again]),
  )
  // Compares the answers by identity: after 3 unread, a told list of one shows 1, and the next
  // answer is a new array, so its own length counts again.
  return told && told.over === data ? told.count : data?.length
}

/** The four figures; one that no service has told yet is undefined. */
export function useCounts() {
  const hasTel = authModel.use(state => Boolean(state.userInfos.tel))
  const departures = useDepartures()
  const {load: todos, getTodoList} = useMessage()
  const {workOrderInfo, getWorkOrderList} = useWorkOrder()
  const {data: approvals, again: countAgain} = useLoad(countApprovals, undefined, {enabled: hasTel})
  const announcement = useUnreadCount()

  useEffect(
    () =>
      on('waitHandleRefresh', () => {
        getTodoList('init')
        getWorkOrderList()
        countAgain()
      }),
    [getTodoList, getWorkOrderList, countAgain],
  )

  // Waiting departures add 1 however many there are: 6 tasks make 7. Someone without the right to
  // work orders, or without a telephone number, gets 0 and not undefined, because no answer is to
  // be expected for them.
  return {
    pending: todos.data && todos.data.todos.length + (departures ? 1 : 0),
    workOrder: workOrderInfo === undefined && mayOrderWork() ? undefined : Number(workOrderInfo?.count) || 0,
    announcement,
    approval: hasTel ? approvals : 0,
  }
}
