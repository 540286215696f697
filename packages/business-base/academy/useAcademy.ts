import {rootNavigation} from '@tamo/core/navigation'
import {Failure, useSend} from '@tamo/core/requests'
import {getYunXueTangAuthUrl} from '@tamo/core/requests/endpoints'
import {authModel, signInNumber} from '@tamo/core/session'
import {useLatest} from '@tamo/tamo/held'
import {useIsInView} from '@tamo/theme/floating'
import {useRef} from 'react'

export const academyName = 'Lumivo学院'

const PAUSE = 3000

/** Gives the operation that signs the person in to the e-learning service and opens it, with further `params`. */
export function useAcademy(params?: object) {
  const lastPress = useRef(-Infinity)
  const isInView = useLatest(useIsInView())
  const {send} = useSend(async () => {
    const signIn = signInNumber()
    const url = (await getYunXueTangAuthUrl.data({client_type: 1}))?.auth_url
    if (!url) throw new Failure()
    if (signIn !== signInNumber()) return
    if (isInView()) rootNavigation.navigate('baseWebView', {title: academyName, url, ...params})
    // The person has opened something else meanwhile, and may press again once back.
    else lastPress.current = -Infinity
  })

  return () => {
    if (!authModel.state.userInfos.hrs_user_id || Math.abs(Date.now() - lastPress.current) < PAUSE) return
    lastPress.current = Date.now()
    send()
  }
}
