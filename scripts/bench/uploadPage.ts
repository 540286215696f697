/*
 * Puts a file input into the page and three functions on its global object, which the bench calls
 * by name. A file has to be picked and `signIn` finished before either upload starts. Both uploads
 * send the same picked file and answer with a boolean.
 */
import {multipartUpload} from '@tamo/core/object-storage'
import {OSSGetSTSToken} from '@tamo/core/object-storage/credentials'
import {getAuthorization, objectAddress} from '@tamo/core/object-storage/signer'
import {authModel} from '@tamo/core/session'
import {holdFile} from '@tamo/phone/file-system/held.web'

const input = Object.assign(document.createElement('input'), {type: 'file'})
document.body.append(input)
const picked = () => (input.files as FileList)[0]

Object.assign(globalThis, {
  async signIn(access_token: string) {
    authModel.setUserInfos({access_token})
    await OSSGetSTSToken()
  },
  inParts: async () => Boolean(await multipartUpload({path: holdFile(picked(), 'film.mp4'), mime: 'video/mp4'})),
  async plain() {
    const credentials = await OSSGetSTSToken()
    const {bucket_name, end_point, security_token} = credentials
    const date = new Date().toUTCString()
    // These headers are both signed and sent, so the date is taken once: a second reading could
    // differ from the signed one.
    const signed = {'Content-Type': 'video/mp4', 'x-oss-date': date, 'x-oss-security-token': security_token}
    const headers = {...signed, Authorization: getAuthorization(credentials, signed, `/${bucket_name}/film.mp4`)}
    return (await fetch(objectAddress(bucket_name, end_point, 'film.mp4'), {method: 'PUT', headers, body: picked()})).ok
  },
})
