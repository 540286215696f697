import {expect, onTestFinished, test} from 'vitest'
import {serve} from '../../../backend/http'
import './index.web'

const {phone} = globalThis as unknown as {phone: {setNetwork(on: boolean): void}}

test('the switch cuts running requests, and later ones go through again', async () => {
  let waiting = 0
  const {url, close} = await serve([({path}) => (path === '/slow' ? new Promise(() => waiting++) : {body: 'here'})])
  onTestFinished(close)
  const fetched = fetch(`${url}/slow`).catch(error => error.message)
  const request = new XMLHttpRequest()
  const ended = new Promise(resolve => {
    request.onerror = request.onabort = ({type}) => resolve(type)
  })
  request.open('GET', `${url}/slow`)
  request.send()
  await expect.poll(() => waiting, {timeout: 10_000}).toBe(2)

  phone.setNetwork(false)
  phone.setNetwork(true)
  expect([await fetched, await ended]).toEqual(['Network request failed', 'error'])
  expect(await (await fetch(url)).text()).toBe('here')
})
