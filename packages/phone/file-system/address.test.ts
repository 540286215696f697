/*
 * Checks that `fetchable` escapes only what still needs it: `%2F` stays, while the bare `%` in
 * `rate=5%&` becomes `%25`.
 */
import {expect, test} from 'vitest'
import {fetchable} from './address'

test.each([
  ['HTTPS://h/单 😀.pdf?sign=a%2Fb|c\\', 'https://h/%E5%8D%95%20%F0%9F%98%80.pdf?sign=a%2Fb%7Cc%5C'],
  [' http://[::1]/a[1]?rate=5%&b=%E5#/c#d\n', 'http://[::1]/a%5B1%5D?rate=5%25&b=%E5#/c%23d'],
  ['tamo://approval?id=1,2&name=%E5%8D%95', 'tamo://approval?id=1,2&name=%E5%8D%95'],
])('%j is encoded where it is not yet, and nowhere twice', (address, encoded) =>
  expect(fetchable(address)).toBe(encoded),
)
