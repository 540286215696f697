/*
 * Changes passwords by two routes that both end in `change`. One finds the account by its phone;
 * the other starts from the token or ticket of a sign-in and admits only accounts that owe a
 * change. Either way a code sent to the phone is needed, and the result is written into the person
 * object itself.
 */
import {type Call, ok, pathTable, type Reply, refuse, type Service} from './http'
import {type Identity, phoneOf, wrongCode} from './identity'
import type {Person} from './seed/people'

/**
 * The lookaheads ask for one of each kind, the rest bars other characters: 'Abcdefg1' passes,
 * 'Abcdef1!' does not.
 */
const strong = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)[a-zA-Z\d]{8,20}$/
const mobile = /^1[3-9]\d{9}$/

const otherPhone = refuse(3003, '该手机号不是此账号绑定的手机号')
const oddPhone = refuse(400, '手机号格式不正确')

const owesChange = ({passwordExpired, profile}: Person) => passwordExpired || profile.need_reset_pwd || !profile.tel

/** New passwords: for whoever has forgotten theirs, and for whoever is not let in with theirs. */
export function createPasswords({withPhone, sendCode, codeIsRight, personOf, ticketHolders}: Identity): Service {
  function change(person: Person, password: unknown, tel: string, code: unknown) {
    if (typeof password !== 'string' || !strong.test(password)) {
      return refuse(3020, '密码须为8～20位字母和数字，且包含大小写字母和数字')
    }
    // `keep` makes this a check only, so the refusal below it costs nobody their code.
    if (!codeIsRight(tel, code, {keep: true})) return wrongCode
    if (password === person.password) return refuse(3021, '新密码不能与原密码相同')
    // Only now is the code used up: a refusal leaves it for the next try.
    codeIsRight(tel, code)
    Object.assign(person, {password, passwordExpired: false})
    // Clearing the flags and setting the phone means `owesChange` no longer holds, so the same
    // token cannot change the password again.
    Object.assign(person.profile, {tel, need_reset_pwd: false})
    return ok()
  }

  /** The new sign-in hands out an access token with its refusal, the old one a ticket. */
  const afterRefusedSignIn = (answer: (body: Call['body'], person: Person) => Reply) => (call: Call) => {
    const {body} = call
    const token = call.headers['access-token']
    // The token is tried both ways. A ticket can cover several accounts, so account and company
    // must match too.
    const person = [personOf({...call, headers: {'access-token': token}}), ...ticketHolders(token)].find(
      holder =>
        holder?.profile.account === body.account && String(holder?.profile.company_id) === String(body.company_id),
    )
    if (!person || !owesChange(person)) return refuse(400, '登录凭证已失效，请重新登录')
    return mobile.test(String(body.tel)) ? answer(body, person) : oddPhone
  }

  return pathTable({
    '/idaas/idaas/login.password.reset'({body}) {
      const tel = phoneOf(body)
      if (!mobile.test(tel)) return oddPhone
      const person = withPhone(tel).find(
        ({profile}) =>
          String(profile.company_id) === String(body.company_id) &&
          (profile.account === body.account || String(profile.id) === String(body.id)),
      )
      return person ? change(person, body.password, tel, body.captcha) : otherPhone
    },
    '/erp-mdm/qel.erp.user.changepwdtelcode.send': afterRefusedSignIn(({tel}) => sendCode(String(tel), true)),
    '/erp-mdm/qel.erp.user.pwd.reset': afterRefusedSignIn(({pwd, confirm_pwd, tel, reset_tel, code}, person) => {
      if (pwd !== confirm_pwd) return refuse(400, '两次输入的密码不一致')
      // Without `reset_tel` only the phone already bound will do; with it, `change` binds the new
      // one.
      return reset_tel || tel === person.profile.tel ? change(person, pwd, String(tel), code) : otherPhone
    }),
  })
}
