import {authModel} from '@tamo/core/session'
import type {Given} from '@tamo/theme/entries'
import {type Fields, pictureOf, recordOf, sendForm} from './postForm'
import type {PickedFile} from './types'

/** The upload kit's client: references travel in the query. The kit itself tells of a request that failed. */
export async function uploadFiles(
  picked: Given<PickedFile>,
  query?: Fields,
  path = '/kms/qel.kms.storeapply.file.upload',
  fields?: Fields,
) {
  const file = pictureOf(picked)
  const headers = {'Company-Id': String(authModel.state.userInfos.company_id ?? '')}
  return recordOf(await sendForm({path, query: {name: file.name, ...query}, file, fields, headers}, {quiet: true}))
}
