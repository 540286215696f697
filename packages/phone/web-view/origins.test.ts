import {runInNewContext} from 'node:vm'
import {expect, test} from 'vitest'
import {onlyAt, originOf} from './origins'

test.each([
  ['HTTPS://Bi.Example.com:443/a?b', 'https://bi.example.com'],
  ['http://localhost:8090', 'http://localhost:8090'],
  ['https://bi.example.com@evil.example/', ''],
  ['https://bi.example.com:443@evil.example/', ''],
  ['javascript://bi.example.com/%0Aalert(1)', ''],
  ['null', ''],
])('the origin of %s', (address, origin) => expect(originOf(address)).toBe(origin))

test.each([
  ['https://b.example', true],
  ['https://b.example.evil.example', false],
])('a script for some origins runs at %s: %s, and gives the page no call to listen in on', (origin, runs) => {
  const page = {location: {origin}, ran: false, calls: 0}
  const spy = `for (const {prototype} of [Array, String, RegExp, Set])
    for (const name of ['includes', 'indexOf', 'some', 'startsWith', 'test', 'has']) prototype[name] = () => ++calls;`
  runInNewContext(spy + onlyAt(['https://a.example', 'https://b.example'], 'ran = true // a comment'), page)
  expect(page).toMatchObject({ran: runs, calls: 0})
})
