/*
 * Checks that a refused password change does not use up the code. Each case gets a fresh identity
 * and service from `start`, which also sends the code, then makes one bad request and one good
 * one.
 */
import {expect, test} from 'vitest'
import {createIdentity} from './identity'
import {createPasswords} from './passwords'

const tel = '13911110009'

function start() {
  const identity = createIdentity({clientSecret: '', reviewTel: '13800000000'})
  const service = createPasswords(identity)
  identity.sendCode(tel)
  // Gives undefined for an account that is not found, which stands for a request without a token.
  const tokenOf = (account: string) => {
    const person = identity.withAccount(account, 1001)
    return person && identity.profileOf(person).access_token
  }
  async function reset(fields: object, holder = 'hewei') {
    // A request that succeeds as it is; each case overrides only the fields it is about.
    const whole = {account: 'hewei', company_id: 1001, tel, code: '110009', pwd: 'Abcdefg1', confirm_pwd: 'Abcdefg1'}
    const reply = await service({
      path: '/erp-mdm/qel.erp.user.pwd.reset',
      method: 'POST',
      query: new URLSearchParams(),
      headers: {'access-token': tokenOf(holder)},
      body: {...whole, ...fields},
      raw: Buffer.alloc(0),
    })
    return (reply?.body as {code: number} | undefined)?.code
  }
  return reset
}

test.each([
  ['no token', {}, 'nobody', 400],
  ["somebody else's token", {}, 'guomin', 400],
  ['the token of a sign-in that was not refused', {account: 'lina', reset_tel: true}, 'lina', 400],
  ['a weak password', {pwd: 'a', confirm_pwd: 'a'}, 'hewei', 3020],
  ['a wrong code', {code: '000000'}, 'hewei', 3002],
  ['another phone that is not to be bound', {tel: '13922220009'}, 'hewei', 3003],
])('a forced change with %s is refused, and the code stays good', async (_name, fields, holder, code) => {
  const reset = start()
  // The calls run in this order, and the closing 0 shows that the code outlived the refusal.
  expect([await reset(fields, holder), await reset({})]).toEqual([code, 0])
})
