import {navigationRef} from '@tamo/core/navigation'
import {announcementsFor, type UserNoticeDetail, type UserNoticeItem} from '@tamo/core/requests/endpoints'
import {authModel, personal, signInNumber} from '@tamo/core/session'
import {useEffect, useEffectEvent} from 'react'
import {Keyboard} from 'react-native'
import {create} from 'zustand'
import {announcementsIn, askAnnouncements} from '../announcements'

export const latest = {order_mode: 1}

const INTERVAL = 600_000
const REPEATS = 3

/** Nobody is interrupted on these. */
const excludedScreens = ['RemoteAppSms.ShopPatrolOnSite']
const mayInterrupt = () => !excludedScreens.includes(navigationRef.current?.getCurrentRoute()?.name ?? '')

const mustBeRead = ({force_remind, must_read_remind, read}: UserNoticeItem) =>
  (force_remind || must_read_remind) && read !== true

const read = ({company_id, id}: UserNoticeItem) =>
  announcementsFor(authModel.state.userInfos)
    .read.data({company_id, id}, {callerTells: true})
    .catch(() => null)

/** Outlasts the module: a renewed sign-in builds the home anew, and the service already counts the text as read. */
const useReading = personal(create(() => ({detail: null as UserNoticeDetail | null, visible: false})))

/** Polls for an announcement that has to be read. `onPoll` is called while the poll's request runs, to share it. */
export function useForcedReading(onPoll: () => unknown) {
  const polling = useEffectEvent(onPoll)

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    let failures = 0
    let mounted = true

    async function check() {
      if (!mayInterrupt()) return
      const reply = askAnnouncements(latest)
      polling()
      // A refusal is no failure of the poll.
      const due = (await announcementsIn(await reply).catch(() => [])).find(mustBeRead)
      // Reading marks it as read, so it has to show now: the module is there, and the one before it was closed.
      if (!due || !mounted || !mayInterrupt() || useReading.getState().visible) return
      const signIn = signInNumber()
      const found = await read(due)
      if (signIn !== signInNumber()) return
      // An iPhone's would lie over the buttons.
      if (found) Keyboard.dismiss()
      useReading.setState({detail: found && {id: due.id, ...found}, visible: Boolean(found)})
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

  return {...useReading(), close: () => useReading.setState({visible: false})}
}
