/*
 * Runs photo and video uploads against a local backend that plays both the service and the object
 * storage. Tests make that backend fail, shift its clock or end its credentials, then compare the
 * hash of what is stored with that of the file sent. Counting the calls shows when credentials are
 * asked for and whether a registration took place. The last tests address the storage with the
 * signer and the target directly, to see that it refuses what it should.
 */
import {Blob} from 'node:buffer'
import {createHash, randomBytes} from 'node:crypto'
import {isTold} from '@tamo/core/requests/failures'
import {authModel} from '@tamo/core/session'
import {credentials} from '@tamo/phone/credentials'
import {holdFile} from '@tamo/phone/file-system/held.web'
import {transfer} from '@tamo/phone/transfer'
import {showToast} from '@tamo/theme/floating'
import {afterAll, afterEach, beforeEach, expect, test, vi} from 'vitest'
import {servicesForTest} from '../../../backend/forTests'
import {storageHost} from '../../../backend/objectStorage'
import {people} from '../../../backend/seed/people'
import {multipartUpload, simpleUpload} from '.'
import {storeVideo} from './multipartUpload'
import {getAuthorization, objectAddress} from './signer'
import {openTarget} from './target'
import {getXmlContent} from './texts'

vi.mock('@tamo/theme/floating', () => ({showToast: vi.fn(), withdrawAlert() {}}))
// The spy keeps the real transfer working and only records its calls.
vi.mock('@tamo/phone/transfer', {spy: true})

const PART = 5_242_880
const TOKEN = '/sms/qel.sms.file.osstoken.get'
const REGISTER = '/sms/qel.sms.file.new.upload'

/**
 * Awaited for each request that carries a part number. It is looked up at call time, so a test can
 * hold parts back, or replace the hook while an upload runs.
 */
let onPart = (_number: number): unknown => undefined
const services = await servicesForTest({
  more: [async ({query}) => void (query.has('partNumber') && (await onPart(Number(query.get('partNumber')))))],
})
const {storage} = services
afterAll(services.close)

// Removing the stored credentials makes each test begin with a request for them, on which the call
// counts below rely. The clock offset that the uploader has learned is module state and isn't
// reset here.
beforeEach(async () => {
  onPart = () => undefined
  storage.setClock(0)
  services.forgetCalls()
  vi.clearAllMocks()
  await credentials.remove('SMS_OSS_TOKEN')
  authModel.setUserInfos({access_token: services.identity.profileOf(people[0]).access_token})
})
afterEach(() => void vi.useRealTimers())

let persons = 0
/**
 * The counter gives an id not used before, so each call makes somebody new.
 */
const changePerson = () => authModel.setUserInfos({...authModel.state.userInfos, id: ++persons})

const hashOf = (bytes: Uint8Array) => createHash('sha1').update(bytes).digest('hex')
const storedAt = async (url = '') => hashOf(new Uint8Array(await (await fetch(url)).arrayBuffer()))

/**
 * Random bytes give each file its own hash, so a mix-up of two files can't go unnoticed.
 */
function picked(size: number, filename = 'film.mp4', mime = 'video/mp4') {
  const bytes = randomBytes(size)
  return {path: holdFile(new Blob([bytes]) as never, filename), filename, mime, size, bytes, hash: hashOf(bytes)}
}
const photo = () => picked(999, '货架.png', 'image/png')

test('a photo is stored and registered', async () => {
  const {path, mime, ...file} = photo()
  // Handed over with `uri` and `type` instead of `path` and `mime`, since the upload accepts
  // either pair.
  const record = await simpleUpload({...file, uri: path.replace('file://', ''), type: mime}, {fileType: 'PATROL'})
  expect(record).toMatchObject({name: '货架.png', ref_type: 'PATROL', suffix_type: 'png'})
  expect(record?.key).toMatch(/^smsImage\/\d{14}-\w{1,5}-\d{13}\.png$/)
  expect(await storedAt(record?.url)).toBe(file.hash)
  // Each segment is escaped by itself: "#" and "?" would otherwise cut the path short, while the
  // slash has to remain.
  expect(objectAddress('b', 'real.example.com', 'a/#1?.png')).toBe('https://b.real.example.com/a/%231%3F.png')
})

test('a refused photo fails; a refused registration still gives the address', async () => {
  storage.fail({step: 'put'})
  await expect(simpleUpload(photo())).rejects.toThrow('Upload failed with status 500')
  expect(showToast).toHaveBeenCalledWith('上传失败')
  expect(services.callsTo(REGISTER)).toEqual([])

  // Twice, once for the photo and once for the film.
  services.fail({path: REGISTER, code: 500, times: 2})
  const [picture, film] = [photo(), picked(999)]
  const records = [await simpleUpload(picture), await multipartUpload(film)]
  // The suffix "jpeg" for a png marks the substitute record that simpleUpload builds itself. A
  // video falls back to its address and key.
  expect(records).toMatchObject([{suffix_type: 'jpeg'}, {key: expect.stringMatching(/^smsVideo\//)}])
  expect(await Promise.all(records.map(record => storedAt(record?.url)))).toEqual([picture.hash, film.hash])
})

test('credentials are kept until they are about to end, or the storage has ended them', async () => {
  // Only Date is faked; the timers on which the transfers depend go on running.
  vi.useFakeTimers({toFake: ['Date']})
  const askedAfter = async (minutes: number) => {
    vi.setSystemTime(Date.now() + minutes * 60_000)
    await simpleUpload(photo())
    return services.callsTo(TOKEN).length
  }
  // After 50 minutes the credentials have more than the five-minute margin left, after 56 no
  // longer, so the third upload asks again.
  expect([await askedAfter(0), await askedAfter(50), await askedAfter(6)]).toEqual([1, 1, 2])
  // By their date the kept credentials still hold, so only the storage's refusal leads to new
  // ones.
  storage.expire()
  expect(await askedAfter(0)).toBe(3)

  // Half a JSON text counts as nothing kept. The service is asked, and its refusal reaches the
  // caller even from multipartUpload.
  await credentials.set('SMS_OSS_TOKEN', '{"half')
  services.fail({path: TOKEN, code: 500})
  await expect(multipartUpload(picked(9))).rejects.toThrow('获取STS凭证失败')
})

test('nobody stores with the credentials of somebody else, kept or on their way', async () => {
  // The delay lets the person change while the first request is still on its way.
  services.fail({path: TOKEN, delay: 300})
  const late = expect(simpleUpload(photo())).rejects.toThrow('The sign-in has ended')
  await vi.waitUntil(() => services.callsTo(TOKEN).length)
  changePerson()
  await simpleUpload(photo())
  await late
  await simpleUpload(photo())
  // One request for each person: the third upload finds the second person's credentials kept, not
  // overwritten by the late reply.
  expect(services.callsTo(TOKEN)).toHaveLength(2)
  changePerson()
  await simpleUpload(photo())
  expect(services.callsTo(TOKEN)).toHaveLength(3)
})

test.each<[string, () => unknown]>([
  ['its credentials end half-way', () => [storage.expire(), services.fail({path: TOKEN, code: 500})]],
  ['its registration gets no answer', () => services.fail({path: REGISTER, status: 502})],
])('a video gives nothing when %s, and only whoever asks learns what the person was told', async (_, trouble) => {
  // Leaves credentials in the store, so that opening the target succeeds and the trouble strikes
  // only afterwards, where multipartUpload swallows errors and storeVideo passes them on.
  await simpleUpload(photo())
  trouble()
  expect(await multipartUpload(picked(9))).toBeUndefined()
  await simpleUpload(photo())
  trouble()
  expect(isTold(await storeVideo(picked(9)).catch(error => error))).toBe(true)
})

// Both shifts exceed the 15 minutes that the storage tolerates, one in each direction.
test.each([20, -90])('the storage takes files also while its clock is %i minutes ahead', async minutes => {
  const film = picked(2 * PART)
  storage.setClock(minutes)
  // The first part to arrive moves the clock by another 20 minutes, so the dates already signed
  // are too old. The hook then removes itself, and the requests that are dated anew go through.
  onPart = () => {
    // Both parts are refused.
    storage.setClock(minutes + 20)
    onPart = () => undefined
  }
  for (const picture of [photo(), photo()])
    expect(await storedAt((await simpleUpload(picture))?.url)).toBe(picture.hash)
  expect(await storedAt((await multipartUpload(film))?.url)).toBe(film.hash)
  // A wrong phone clock must not make valid credentials look expired, so they are fetched just
  // once.
  expect(services.callsTo(TOKEN)).toHaveLength(1)
  expect(showToast).not.toHaveBeenCalled()
})

// An end of "soon" can't be parsed, so kept credentials are never reused. Within one upload they
// aren't renewed by date either; otherwise the initiation, the part and the completion would each
// ask.
test('credentials without a readable end are asked once for each upload', async () => {
  const {id, secret, token, bucket} = storage.issue('shop-files')
  const key = {access_key_id: id, access_key_secret: secret, security_token: token}
  const data = {...key, bucket_name: bucket, end_point: storageHost, expiration: 'soon'}
  services.fail({path: TOKEN, text: JSON.stringify({code: 0, data}), times: 2})
  for (const film of [picked(9), picked(9)]) expect(await storedAt((await multipartUpload(film))?.url)).toBe(film.hash)
  expect(await credentials.get('SMS_OSS_TOKEN')).toContain('soon')
  expect(services.callsTo(TOKEN)).toHaveLength(2)
})

test('two videos of one name arrive whole, whatever size their records tell', async () => {
  // The first film ends in a part of 7 bytes, the second fills exactly one part and must not get
  // an empty second one. The size of 100 in the records would cut both short if it were believed.
  const films = [picked(2 * PART + 7), picked(PART)]
  // Two failures still leave the third and last try.
  storage.fail({step: 'part', part: 2, times: 2})
  const records = await Promise.all(films.map(film => multipartUpload({...film, size: 100})))
  expect(records).toMatchObject([{ref_type: 'smsVideo'}, {name: 'film.mp4'}])
  expect(await Promise.all(records.map(record => storedAt(record?.url)))).toEqual(films.map(({hash}) => hash))

  // Reads four bytes across the border of parts 1 and 2. The range header includes its last byte,
  // subarray excludes it, hence + 1 here and + 2 below.
  const seam = await fetch(records[0]?.url ?? '', {headers: {range: `bytes=${PART - 2}-${PART + 1}`}})
  expect([seam.status, seam.headers.get('content-type')]).toEqual([206, 'video/mp4'])
  expect(Buffer.from(await seam.arrayBuffer())).toEqual(films[0].bytes.subarray(PART - 2, PART + 2))
})

test('a long upload sends five parts at a time, and outlasts its credentials', async () => {
  vi.useFakeTimers({toFake: ['Date']})
  const waiting: (() => void)[] = []
  // Each part waits until the test lets it go, which makes the number of parallel parts visible.
  onPart = () => new Promise<void>(goOn => waiting.push(goOn))
  const film = picked(7 * PART)
  const upload = multipartUpload(film)
  await expect.poll(() => waiting.length, {timeout: 10_000}).toBe(5)
  // The initiation and those five.
  expect(transfer).toHaveBeenCalledTimes(6)
  // Two hours on, the credentials have ended. The remaining requests need new ones, and sharing a
  // single fetch keeps the count at two.
  vi.setSystemTime(Date.now() + 2 * 3_600_000)
  onPart = () => undefined
  // Released last to first, so the list of parts must be ordered by number and not by arrival.
  for (const goOn of waiting.reverse()) goOn()
  expect(await storedAt((await upload)?.url)).toBe(film.hash)
  expect(services.callsTo(TOKEN)).toHaveLength(2)
})

let minutes = 0
function runAhead() {
  // Each part request moves the clock on by 20 minutes, so the repeat with a corrected date is
  // refused as well, through all tries.
  minutes += 20
  storage.setClock(minutes)
}

test.each<[string, () => unknown]>([
  ['initiation refused', () => storage.fail({step: 'initiation'})],
  ['a part refused three times', () => storage.fail({step: 'part', part: 2, times: 3})],
  ['completion refused', () => storage.fail({step: 'completion'})],
  ['completion cut', () => storage.fail({step: 'completion', cut: true})],
  ['a clock that is set for each part', () => (onPart = runAhead)],
  ['another person half-way', () => (onPart = changePerson)],
])('%s: nothing is registered, and the next try works', async (_name, trouble) => {
  // One byte over a part makes two parts, so that a part 2 exists to be refused.
  const film = picked(PART + 1)
  trouble()
  expect(await multipartUpload(film)).toBeUndefined()
  expect(services.callsTo(REGISTER)).toEqual([])
  onPart = () => undefined
  expect(await storedAt((await multipartUpload(film))?.url)).toBe(film.hash)
})

// The unchanged row proves that the signature is accepted; each further row spoils one thing and
// names the refusal it must cause.
test.each<[string, {secret?: string; token?: string; bucket?: string; age?: number}]>([
  ['', {}],
  ['SignatureDoesNotMatch', {secret: 'other'}],
  ['InvalidSecurityToken', {token: 'other'}],
  ['AccessDenied', {bucket: 'other'}],
  ['RequestTimeTooSkewed', {age: 16 * 60_000}],
])('the storage answers "%s" to %j', async (code, change) => {
  const {id, secret, token, bucket, age = 0} = {...storage.issue('chat'), ...change}
  // Escaped in the address but signed as it stands, so these characters show whether both sides
  // agree on the unescaped form.
  const key = '测试/50% #1.txt'
  const signed = {
    'Content-Type': 'text/plain',
    Date: new Date(Date.now() - age).toUTCString(),
    'x-oss-security-token': token,
  }
  const Authorization = getAuthorization({access_key_id: id, access_key_secret: secret}, signed, `/${bucket}/${key}`)
  const url = objectAddress(bucket, storageHost, key)
  const {status, text} = await transfer({method: 'PUT', url, headers: {...signed, Authorization}, body: 'text'})
  expect([status, /<Code>(.*)</.exec(text)?.[1] ?? '']).toEqual([code ? 403 : 200, code])
})

test('the storage refuses a list of parts that it does not hold', async () => {
  const {send} = await openTarget('smsVideo', 'listed.mp4')
  const post = async (query: string, body?: string) =>
    (await send({method: 'POST', type: 'text/xml', query, body})).text
  const id = `uploadId=${getXmlContent(await post('?uploads'), 'UploadId')}`
  const {headers} = await send({
    method: 'PUT',
    type: 'video/mp4',
    query: `?partNumber=1&${id}`,
    body: 'x'.repeat(200_000),
  })
  const refusalOf = async (...numbers: number[]) => {
    const parts = numbers.map(number => `<Part><PartNumber>${number}</PartNumber><ETag>${headers.etag}</ETag></Part>`)
    return getXmlContent(
      await post(`?${id}`, `<CompleteMultipartUpload>${parts.join('')}</CompleteMultipartUpload>`),
      'Code',
    )
  }
  // Only part 1 is stored. An empty list is malformed, part 2 is unknown, and naming part 1 twice
  // breaks the ascending order.
  expect(await Promise.all([refusalOf(), refusalOf(1, 2), refusalOf(1, 1)])).toEqual([
    'MalformedXML',
    'InvalidPart',
    'InvalidPartOrder',
  ])
})
