import {registerStoredFile} from '@tamo/core/requests/endpoints/shopFiles'
import {signInNumber} from '@tamo/core/session'
import type {TransferRequest} from '@tamo/phone/transfer'
import type {Given} from '@tamo/theme/entries'
import type {UploadConfig} from '../uploads/types'
import {sendDated} from './clock'
import {isCredentialsExpired, OSSGetSTSToken} from './credentials'
import {getAuthorization, objectAddress} from './signer'
import {getXmlContent, subtypeOf} from './texts'

type Request = Pick<TransferRequest, 'method' | 'body'> & {type: string; query?: string}
type Registration = Given<{url: string; name?: string; mime?: string; request?: UploadConfig}>

const outdated = ['SecurityTokenExpired', 'InvalidSecurityToken', 'InvalidAccessKeyId']

/** The object that one upload makes. Fails when there are no credentials to be had. */
export async function openTarget(folder: 'smsImage' | 'smsVideo', name: string) {
  const signIn = signInNumber()
  let credentials = await OSSGetSTSToken()
  const {bucket_name, end_point} = credentials
  const key = `${folder}/${name}`
  const address = objectAddress(bucket_name, end_point, key)

  /** Nothing of one person's upload may be asked or registered in the next one's name. */
  function checkSignIn() {
    if (signIn !== signInNumber()) throw new Error('The sign-in has ended')
  }

  const signed = ({method, type, query = '', body}: Request) =>
    sendDated(date => {
      const headers = {
        'x-oss-date': date,
        'x-oss-security-token': credentials.security_token,
        'x-oss-object-acl': 'public-read',
        'Content-Type': type,
      }
      const Authorization = getAuthorization(credentials, headers, `/${bucket_name}/${key}${query}`, method)
      return {method, url: address + query, headers: {...headers, Authorization}, body}
    })

  // Credentials that come without a readable end would be asked anew for every part.
  const endIsKnown = !isCredentialsExpired(credentials)

  /** A video can take longer than its credentials last, and the storage can end them early. */
  async function send(request: Request) {
    checkSignIn()
    if (endIsKnown && isCredentialsExpired(credentials)) credentials = await OSSGetSTSToken()
    const used = credentials
    const reply = await signed(request)
    if (reply.status !== 403 || !outdated.includes(getXmlContent(reply.text, 'Code') ?? '')) return reply
    checkSignIn()
    credentials = await OSSGetSTSToken(used)
    return signed(request)
  }

  /** The service's record of the object; nothing when it refuses. */
  async function register({url, name, mime, request}: Registration) {
    checkSignIn()
    const {code, data} = await registerStoredFile({
      url,
      key,
      ref_id: Date.now(),
      ref_type: request?.ref_type || request?.refType || request?.fileType || folder,
      name,
      ref_sub_type: subtypeOf(mime),
      suffix_type: subtypeOf(mime),
    })
    return code === 0 ? data : undefined
  }

  return {key, address, send, register}
}

export type Target = Awaited<ReturnType<typeof openTarget>>
