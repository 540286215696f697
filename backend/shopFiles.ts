/*
 * Hands out temporary keys to a bucket and answers with a record for each file that has arrived
 * there. A phone asks for the keys, writes to the storage by itself, and then reports the file
 * here.
 */
import {randomUUID} from 'node:crypto'
import {ok, refuse, type Service} from './http'
import type {Identity} from './identity'
import {type ObjectStorage, storageHost} from './objectStorage'

const BUCKET = 'shop-files'

/** Store management lets phones write into its bucket, and keeps a record of what they put there. */
export function createShopFiles({guarded}: Identity, storage: ObjectStorage): Service {
  // The first file gets 70001; the count starts again with each new service.
  let lastId = 70_000
  return guarded({
    '/sms/qel.sms.file.osstoken.get'() {
      const {id, secret, token, expires} = storage.issue(BUCKET)
      return ok({
        security_token: token,
        access_key_id: id,
        access_key_secret: secret,
        bucket_name: BUCKET,
        end_point: `https://${storageHost}/`,
        expiration: new Date(expires).toISOString(),
      })
    },
    '/sms/qel.sms.file.new.upload'({body: {url, key, name, ref_id, ref_type, ref_sub_type, suffix_type}}) {
      // The object must already be in the bucket, so a report that precedes its upload is refused.
      if (!url || !storage.has(BUCKET, String(key))) return refuse(400, '文件不存在')
      return ok({
        id: ++lastId,
        uuid: randomUUID(),
        url,
        key,
        name,
        ref_id,
        ref_type,
        ref_sub_type,
        suffix_type,
        ref_img: '',
      })
    },
  })
}
