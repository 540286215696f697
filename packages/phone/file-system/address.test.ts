import {expect, test} from 'vitest'
import {fetchable} from './address'

test('an address is encoded where it is not yet, and nowhere twice', () =>
  expect(fetchable('HTTPS://h/单 😀.pdf?sign=a%2Fb|c')).toBe('https://h/%E5%8D%95%20%F0%9F%98%80.pdf?sign=a%2Fb%7Cc'))
