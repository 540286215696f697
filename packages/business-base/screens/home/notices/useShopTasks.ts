import {type RequestOptions, tellRefusal, useLoad} from '@tamo/core/requests'
import {findUrgentShopTasks} from '@tamo/core/requests/endpoints'
import {useEffect, useState} from 'react'
import {onNextDay} from '../nextDay'

const snoozeTime = 300_000

async function urgentTasks(body: object, options?: RequestOptions) {
  const {code, data} = await tellRefusal(findUrgentShopTasks(body, options))
  return code === 0 && Array.isArray(data?.task_list) ? data.task_list : []
}

/** The tasks to remind of: none for five minutes after `snooze`. `reloading`: the home asks for everything anew. */
export function useShopTasks(reloading: boolean) {
  const {data: tasks = [], failed, again} = useLoad(urgentTasks, {})
  const [closedAt, setClosedAt] = useState<number>()

  useEffect(() => {
    if (reloading && !closedAt && (tasks.length || failed)) again()
  }, [reloading])

  useEffect(() => onNextDay(again), [again])

  useEffect(() => {
    if (!closedAt) return
    // By the clock: a phone's timers stand still while the app is in the background. It may be put back meanwhile.
    const timer = setInterval(async () => {
      if (Math.abs(Date.now() - closedAt) <= snoozeTime) return
      clearInterval(timer)
      await again()
      setClosedAt(undefined)
    }, 2000)
    return () => clearInterval(timer)
  }, [closedAt, again])

  return {tasks: closedAt ? [] : tasks, snooze: () => setClosedAt(Date.now())}
}
