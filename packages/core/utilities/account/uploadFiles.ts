import {type Fields, pictureOf, sendForm} from '@tamo/core/uploads/postForm'
import type {PickedFile} from '@tamo/core/uploads/types'
import type {Given} from '@tamo/theme/entries'

/** Sends one file straight to the back end. A refusal fails with the message of the service. */
export async function uploadFiles<T = unknown>(
  file: Given<PickedFile>,
  refId: string | number,
  method: string,
  query?: Fields,
  fields?: Fields,
): Promise<T> {
  console.log('----file', refId)
  return sendForm<T>({path: method, query, file: pictureOf(file), fields}, {quiet: true})
}
