/*
 * Answers one GET path with the storage credentials for the `chat-files` bucket, once `personOf`
 * knows the caller. Any other call gets undefined. Both outcomes use the chat envelope, not that
 * of `ok` and `refuse`.
 */
import {answer, refusal} from './chat'
import type {Service} from './http'
import type {Identity} from './identity'
import {type ObjectStorage, storageRegion} from './objectStorage'

/** The chat service lets phones write into its bucket. */
export const createChatFiles =
  ({personOf}: Identity, storage: ObjectStorage): Service =>
  call => {
    if (call.method !== 'GET' || call.path !== '/im/common/getSignature') return
    if (!personOf(call)) return refusal(401, '未登录')
    const {id, secret, token, bucket} = storage.issue('chat-files')
    return answer({
      AccessKeyId: id,
      AccessKeySecret: secret,
      SecurityToken: token,
      Region: storageRegion,
      Bucket: bucket,
    })
  }
