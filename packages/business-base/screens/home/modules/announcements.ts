import {type ApiEnvelope, dataOf, shared} from '@tamo/core/requests'
import {announcementsFor, type UserNoticeItem} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {recordsIn} from '@tamo/core/utilities'

/** The first page of the person's announcements, for the card and the counter; completes with a refusal too. */
export const askAnnouncements = shared((body: object) =>
  announcementsFor(authModel.state.userInfos).page(body, {callerTells: true}),
)

export const announcementsIn = (reply: ApiEnvelope<{content?: UserNoticeItem[] | null} | null>) =>
  dataOf(reply).then(page => recordsIn(page?.content))

export const loadAnnouncements = (body: object) => askAnnouncements(body).then(announcementsIn)
