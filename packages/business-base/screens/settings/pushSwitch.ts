import {updateNoticeStatus} from '@tamo/core/requests/endpoints/erpMdm'
import {signInNumber, useSignInNumber} from '@tamo/core/session'
import {emit} from '@tamo/phone/events'

/** Ends with the last save, which may outlast its page. */
let saving: Promise<void> | undefined

useSignInNumber.subscribe(() => {
  saving = undefined
})

/** Completes when no save is on its way any more; nothing: there is none. */
export const pushSwitchSaved = () => saving

/** Saves go one after the other, so that the last choice stays. */
export function savePushSwitch(...[body]: Parameters<typeof updateNoticeStatus.data>) {
  const signIn = signInNumber()
  // The overlay of the earlier one may have gone with the answer to another request.
  if (saving) emit('loadingOverlay', true)
  const request = Promise.resolve(saving).then(async () => {
    if (signIn === signInNumber()) await updateNoticeStatus.data(body)
  })
  const end = request
    .catch(() => {})
    .then(() => {
      if (saving === end) saving = undefined
    })
  saving = end
  return request
}
