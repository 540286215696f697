// @vitest-environment node
import {once} from 'node:events'
import {type AddressInfo, createServer} from 'node:net'
import {expect, onTestFinished, test} from 'vitest'
import {serve} from './http'

test('a port is left to a program that has it at ::1, where browsers look for "localhost" first', async ({skip}) => {
  const other = createServer().listen(0, '::1')
  onTestFinished(() => void other.close())
  await once(other, 'listening').catch(() => skip('this machine has no such address'))
  const {port} = other.address() as AddressInfo
  const {url, close} = await serve([], port)
  onTestFinished(close)
  expect(url).not.toBe(`http://localhost:${port}`)
})
