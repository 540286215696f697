import {saveCommonCache} from '@tamo/core/requests/endpoints'
import {authModel, personal, readProfile, type UserProfile} from '@tamo/core/session'
import type {GivenRecord} from '@tamo/theme/entries'
import {create} from '@tamo/theme/stores'
import {combine} from 'zustand/middleware'
import {deepCopy} from '../utilities/records'
import {readingFields} from '../utilities/storeFields'
import {publish} from './registry'
import {setters} from './setters'

const signedIn = (): UserProfile => deepCopy(authModel.state.userInfos)

const fields = {userInfos: signedIn(), monthCount: 0}

/** What the funds pages of the remote applications share with the host. */
export const bmsModal = publish(
  'bmsModal',
  create(
    readingFields(
      combine({...fields, commonFilter: {} as GivenRecord}, set => ({
        ...setters(fields, set),
        /** The filter counts at once; the service keeps it for the next time. */
        setCommonFilter(commonFilter: GivenRecord) {
          const {id, inner_user} = authModel.state.userInfos
          // Remote applications read the filter back under the same key.
          const cache_key = `${id}${inner_user}`
          saveCommonCache({cache_key, cache_value: JSON.stringify(commonFilter)}).catch(() =>
            console.log('the common filter was not saved'),
          )
          set({commonFilter})
        },
      })),
      {userInfos: readProfile},
    ),
  ),
)

// Funds of one person are never asked for with the record of another.
personal(bmsModal, start => ({...start, userInfos: signedIn()}))
