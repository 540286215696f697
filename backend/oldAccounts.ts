/*
 * Answers the sign-in calls of two older interfaces. Looking an account up by phone code or by
 * password gives a list of accounts and one ticket; the app login then takes that ticket in the
 * `access-token` header and returns the profile of the chosen account. People, codes and tickets
 * live in the `identity` passed in, so this code keeps no state of its own.
 */
import type {LegacyUserInfo} from '@tamo/core/session'
import {type Call, ok, pathTable, refuse, type Service} from './http'
import {accountOf, type Identity, wrongCode} from './identity'
import {oldGuarded, oldOk, oldPath} from './oldServices'
import type {Person} from './seed/people'

/** Signs the head office in for a while. */
const authorisationCode = 'TAMO-2026'

const userTypes = {USER: '员工', CLIENT: '加盟商', SUPPLIER: '供应商'}
/**
 * The value type includes `undefined` because a profile may name a department that has no text
 * here; `dept_name` is then undefined.
 */
const departments: Record<string, string | undefined> = {
  STORE: '门店',
  ADMIN_CENTER: '行政中心',
  LOGISTICS_CENTER: '物流中心',
  STOCK_CENTER: '仓储中心',
}

/** The sign-in from before the identity service, and the back end from before that. */
export function createOldAccounts(identity: Identity): Service[] {
  const {withPhone, withAccount, sendCode, codeIsRight, ticketFor, ticketHolders, profileOf} = identity

  // One ticket covers all the persons in the list, since the choice among them comes later. It
  // goes out under two names with the same value.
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
      // An unknown account and a wrong password get the same refusal.
      const person = withAccount(body.account, body.company_id)
      if (!person || person.password !== body.pwd) return refuse(3013, '账号或密码错误，请重新输入')
      // An expired password is still accepted here; the flags below tell the app about it,
      // `passwordExpired` as `strong_password: false`.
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
      // The ticket must cover the very account asked for: one made out for ids 5 and 7 lets in
      // either, but not 9. Without a person the id is undefined, which is why the next line tests
      // `person` as well.
      const proven = ticketHolders(headers['access-token']).some(({profile}) => profile.id === person?.profile.id)
      return person && proven ? ok(profileOf(person)) : refuse(400, '登录凭证已失效，请重新登录')
    },
    '/erp-mdm/qel.erp.user.temp.login': ({body}) =>
      body.code === authorisationCode
        ? ok(profileOf(withAccount('zhouhm', 1001) as Person))
        : refuse(400, '授权码无效'),
  })

  // Stands outside `oldGuarded`, which would answer 401 to somebody not yet signed in. It only
  // reports success and sends no code.
  const openOld: Service = call => (oldPath(call) === '/login/SendSMS' ? oldOk(null) : undefined)

  const old = oldGuarded(identity, {
    '/login/info'(_call, {profile}): LegacyUserInfo {
      const {name, store, org_ids, user_type, business_dept} = profile
      return {
        name,
        user_type_desc: user_type && userTypes[user_type],
        dept_name: departments[business_dept ?? ''],
        store_info: store && {id: store.id, delivery_day: '15:30', delivery_rule: 0},
        // Only franchisees are held to their own stores.
        region_ids: user_type === 'CLIENT' ? org_ids : undefined,
      }
    },
  })

  return [accounts, openOld, old]
}
