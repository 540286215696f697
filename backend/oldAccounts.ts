import type {LegacyUserInfo} from '@tamo/core/session'
import {type Call, ok, pathTable, type Reply, refuse, type Service} from './http'
import {accountOf, type Identity, wrongCode} from './identity'
import type {Person} from './seed/people'

/** Signs the head office in for a while. */
const authorisationCode = 'TAMO-2026'

/** The sign-in from before the identity service, and the back end from before that. */
export function createOldAccounts(identity: Identity): Service[] {
  const {withPhone, withAccount, sendCode, codeIsRight, ticketFor, ticketHolders, profileOf, personOf} = identity

  const choice = (persons: Person[]) => {
    const ticket = ticketFor(persons)
    return {account_user_list: persons.map(accountOf), auth_state: ticket, login_token: ticket}
  }

  const send = ({body}: Call) => sendCode(String(body.tel))

  const accounts = pathTable({
    '/erp-mdm/qel.erp.user.logincode.send': send,
    '/erp-mdm/qel.erp.user.voicecode.send': send,
    '/erp-mdm/qel.erp.user.checkcode.send': send,
    '/erp-mdm/qel.erp.user.resetpwdcode.send': send,
    '/erp-mdm/qel.erp.user.resetpwdvoicecode.send': send,
    '/erp-mdm/qel.erp.account.codelogin.user.find': ({body}) =>
      codeIsRight(String(body.tel), body.code) ? ok(choice(withPhone(String(body.tel)))) : wrongCode,
    '/erp-mdm/qel.erp.account.pwd.user.find'({body}) {
      const person = withAccount(body.account, body.company_id)
      if (!person || person.password !== body.pwd) return refuse(3013, '账号或密码错误，请重新输入')
      const {tel, need_reset_pwd = false} = person.profile
      return ok({
        ...choice([person]),
        tel,
        need_reset_pwd,
        strong_password: !person.passwordExpired,
        enable_pwd_login: !person.codeOnly,
      })
    },
    '/erp-mdm/qel.erp.user.account.app.login'({body, headers}) {
      const person = withAccount(body.account, body.company_id)
      const proven = ticketHolders(headers['access-token']).some(({profile}) => profile.id === person?.profile.id)
      return person && proven ? ok(profileOf(person)) : refuse(400, '登录凭证已失效，请重新登录')
    },
    '/erp-mdm/qel.erp.user.temp.login': ({body}) =>
      body.code === authorisationCode
        ? ok(profileOf(withAccount('zhouhm', 1001) as Person))
        : refuse(400, '授权码无效'),
  })

  const legacyOk = (data: unknown): Reply => ({body: {code: '0', msg: '', data}})

  const legacy: Service = call => {
    const path = /^\/legacy(?:-\d+)?(\/.*)$/.exec(call.path)?.[1]
    if (path === '/login/SendSMS') return legacyOk(null)
    if (path === '/login/info') {
      const person = personOf(call)
      if (!person) return {status: 401, body: {code: '401', msg: '登录已过期', data: null}}
      const {store, org_ids} = person.profile
      const info: LegacyUserInfo = {
        store_info: store && {id: store.id, delivery_day: '15:30', delivery_rule: 0},
        region_ids: org_ids,
      }
      return legacyOk(info)
    }
  }

  return [accounts, legacy]
}
