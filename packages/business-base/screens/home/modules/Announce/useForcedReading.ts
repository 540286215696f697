import {navigationRef} from '@tamo/core/navigation'
import {announcementsFor, type UserNoticeDetail, type UserNoticeItem} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {useEffect, useEffectEvent, useState} from 'react'
import {announcementsIn, askAnnouncements} from '../announcements'

export const latest = {order_mode: 1}

const INTERVAL = 600_000
const REPEATS = 3

/** Nobody is interrupted on these. */
const excludedScreens = ['RemoteAppSms.ShopPatrolOnSite']

const mustBeRead = ({force_remind, must_read_remind, read}: UserNoticeItem) =>
  (force_remind || must_read_remind) && read !== true

const read = ({company_id, id}: UserNoticeItem) =>
  announcementsFor(authModel.state.userInfos)
    .read.data({company_id, id}, {callerTells: true})
    .catch(() => null)

/** Polls for an announcement that has to be read. `onPoll` is called while the poll's request runs, to share it. */
export function useForcedReading(onPoll: () => unknown) {
  const [detail, setDetail] = useState<UserNoticeDetail | null>(null)
  const [visible, setVisible] = useState(false)
  const polling = useEffectEvent(onPoll)

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    let failures = 0
    let mounted = true

    async function check() {
      if (excludedScreens.includes(navigationRef.current?.getCurrentRoute()?.name ?? '')) return
      const reply = askAnnouncements(latest)
      polling()
      // A refusal is no failure of the poll.
      const due = (await announcementsIn(await reply).catch(() => [])).find(mustBeRead)
      // Reading marks it as read, so only a module that can still show it may.
      if (!due || !mounted) return
      const found = await read(due)
      setDetail(found && {id: due.id, ...found})
      setVisible(Boolean(found))
    }

    async function poll() {
      failures = await check().then(
        () => 0,
        () => failures + 1,
      )
      if (mounted && failures <= REPEATS) timer = setTimeout(poll, INTERVAL)
    }

    poll()
    return () => {
      mounted = false
      clearTimeout(timer)
    }
  }, [])

  return {detail, visible, close: () => setVisible(false)}
}
