import {answer} from './chat'
import type {Service} from './http'
import type {Identity} from './identity'
import {type ObjectStorage, storageRegion} from './objectStorage'

/** The chat service lets phones write into its bucket. */
export const createChatFiles = ({guarded}: Identity, storage: ObjectStorage): Service =>
  guarded({
    '/im/common/getSignature'() {
      const {id, secret, token, bucket} = storage.issue('chat-files')
      return answer({
        AccessKeyId: id,
        AccessKeySecret: secret,
        SecurityToken: token,
        Region: storageRegion,
        Bucket: bucket,
      })
    },
  })
