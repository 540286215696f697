import type {UploadedFile} from '../../uploads/types'
import {KmsHttp} from '../clients'
import {endpoint} from '../endpoint'

/** Lets a phone write into a bucket for a while. */
export type StsCredentials = Record<
  'security_token' | 'access_key_id' | 'access_key_secret' | 'bucket_name' | 'end_point' | 'expiration',
  string
>

export const getStorageCredentials = endpoint<StsCredentials | null>(KmsHttp, '/sms/qel.sms.file.osstoken.get')

export const registerStoredFile = endpoint<UploadedFile | null>(KmsHttp, '/sms/qel.sms.file.new.upload')
