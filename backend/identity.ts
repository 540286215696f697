/*
 * Signs people in and tells later calls who is calling. Each way in (password, texted code, one
 * tap, social account) ends either in a refusal or in tokens, most of the code-based ones by way
 * of a ticket: the ticket names the persons who may be chosen, and the token call trades it for
 * tokens of one of them. `access` and `refresh` map tokens to people, and `guarded` looks a caller
 * up in `access` before it lets an answer run. All state belongs to one `createIdentity`, and only
 * the two token maps can be handed on to the next.
 */
import {randomUUID} from 'node:crypto'
import {type Call, ok, pathTable, type Reply, refuse, type Service} from './http'
import {type Person, people} from './seed/people'

type Fields = Record<string, unknown>

/** Whose tokens are good: pairs of a token and a person's id. */
export type Sessions = Record<'access' | 'refresh', [string, unknown][]>

/**
 * A body without a phone gives '', which `withPhone` matches to nobody.
 */
export const phoneOf = ({phone}: Fields) => String((phone as {phone_number?: string} | undefined)?.phone_number ?? '')

export const accountOf = ({codeOnly, profile: {id, account, company_id, store}}: Person) => ({
  id,
  account,
  company_id,
  company_name: company_id === 1001 ? '塔莫零售（深圳）' : '塔莫仓储（东莞）',
  store_id: store?.id,
  store_name: store?.store_name,
  enable_login_account_password: !codeOnly,
})

export const wrongCode = refuse(3002, '验证码错误或已失效')

/**
 * This one fails as HTTP 401; what `refuse` makes goes out with status 200 and tells of the
 * failure in `code`.
 */
const unauthorized: Reply = {status: 401, body: {code: 401, msg: '登录已过期', data: null}}

type Options = {
  clientSecret: string
  reviewTel: string
  /** Those of services that have ended, which go on. */
  sessions?: Sessions
}

/**
 * Ids are handed on instead of persons, because the next identity has its own copies of them.
 */
const idsOf = (tokens: Map<string, Person>) =>
  [...tokens].map(([token, {profile}]): [string, unknown] => [token, profile.id])

/** Who is who and who holds which token. Access tokens run out; a refresh token is good once. */
export function createIdentity({clientSecret, reviewTel, sessions}: Options) {
  // Binding a phone writes into a profile, so without the copy the change would reach the seed and
  // every other identity made from it.
  const staff = structuredClone(people)
  const holders = (tokens: [string, unknown][] = []) =>
    new Map(
      tokens.flatMap(([token, id]) => {
        // A token whose person is no longer among the staff is dropped.
        const person = staff.find(({profile}) => profile.id === id)
        return person ? [[token, person] as const] : []
      }),
    )
  const access = holders(sessions?.access)
  const refresh = holders(sessions?.refresh)
  const tickets = new Map<string, Person[]>()
  const codes = new Map<string, string>()
  /** Phones behind the social accounts that are bound already. */
  const socialPhones = new Map([
    ['LARK_PUBLIC:zhouhm', '13911110005'],
    ['WECHAT:zhouhm', '13911110005'],
  ])
  // Filled by the customer code check and read when the phone is bound; the key is the ticket of
  // that check.
  const provenPhones = new Map<string, string>()
  const knobs = {
    /** The next sign-in is one phone too many. */
    deviceLimit: false,
  }

  const withPhone = (tel: string) => staff.filter(({profile}) => tel && profile.tel === tel)
  // Company ids are compared as text, so 1001 and "1001" are the same company.
  const withAccount = (account: unknown, companyId: unknown) =>
    staff.find(({profile}) => profile.account === account && String(profile.company_id) === String(companyId))

  // Adds a pair of tokens and ends none, so a person can be signed in several times at once.
  const issue = (person: Person) => {
    const tokens = {token_type: 'Bearer', access_token: randomUUID(), refresh_token: randomUUID()}
    access.set(tokens.access_token, person)
    refresh.set(tokens.refresh_token, person)
    return tokens
  }

  const ticketFor = (persons: Person[]) => {
    const ticket = randomUUID()
    tickets.set(ticket, persons)
    return ticket
  }

  /** The code that arrives is always the last six digits of the phone number. */
  const sendCode = (tel: string, known = withPhone(tel).length > 0) => {
    if (!known) return refuse(3001, '该手机号未注册')
    // "123456789" gives "456789". Sending again restores a code that was used up.
    codes.set(tel, tel.slice(-6))
    return ok()
  }

  const codeIsRight = (tel: string, code: unknown, {keep = false} = {}) => {
    if (tel === reviewTel) return true
    const right = codes.has(tel) && codes.get(tel) === code
    // A right code is good once unless `keep` is set; a wrong guess leaves it in place.
    if (right && !keep) codes.delete(tel)
    return right
  }

  const choice = (persons: Person[]) => ok({user: {accounts: persons.map(accountOf)}, auth_ticket: ticketFor(persons)})

  // The token is gone before anything new is issued, so using it a second time finds nobody.
  const takeRefresh = (token: unknown) => {
    const person = refresh.get(String(token))
    refresh.delete(String(token))
    return person
  }

  const grants: Record<string, (fields: Fields) => Reply> = {
    password({username, password, company_id}) {
      const person = withAccount(username, company_id)
      if (person?.password !== password) return refuse(3013, '账号或密码错误，请重新输入')
      // Stands after the password check, so only someone with the right password learns that it
      // can't be used here.
      if (person?.codeOnly) return refuse(3020, '该账号不支持账号密码登录')
      return person?.passwordExpired ? refuse(2058, '密码已过期，请修改密码') : ok(issue(person as Person))
    },
    auth_ticket({auth_ticket, account_id}) {
      // The ticket limits the choice: an account id that is not among its persons is refused, even
      // if it exists.
      const person = tickets.get(String(auth_ticket))?.find(({profile}) => String(profile.id) === String(account_id))
      return person ? ok(issue(person)) : refuse(400, '登录凭证已失效，请重新登录')
    },
    refresh_token({refresh_token}) {
      const person = takeRefresh(refresh_token)
      return person ? ok(issue(person)) : refuse(400, '登录已过期，请重新登录！')
    },
  }

  const tokenOf = ({headers}: Call) =>
    headers.authorization?.replace(/^Bearer /, '') || String(headers['access-token'] ?? '')
  const personOf = (call: Call) => access.get(tokenOf(call))

  /** Services for signed-in people only. */
  const guarded = (answers: Record<string, (call: Call, person: Person) => Reply>): Service =>
    pathTable(
      Object.fromEntries(
        Object.entries(answers).map(([path, answer]) => [
          path,
          call => {
            const person = personOf(call)
            if (person) return answer(call, person)
            // The header decides how the failure looks: a bad `authorization` gets status 401,
            // while a bad `access-token`, or no token at all, gets code 1005 with status 200.
            return call.headers.authorization ? unauthorized : refuse(1005, '登录已过期，请重新登录')
          },
        ]),
      ),
    )

  /** What the account services tell of a person, with tokens of their own. */
  const profileOf = (person: Person) => {
    const {access_token, refresh_token} = issue(person)
    const {company_name, store_id, store_name} = accountOf(person)
    // For these people the first six characters work as a token of their own, which is why `own`
    // is entered in `access` below. The full token stays good too.
    const own = person.shortToken ? access_token.slice(0, 6) : access_token
    access.set(own, person)
    // The old access token comes from a second `issue`, so it differs from the new one and both
    // are accepted.
    const tokens = {access_token: own, refresh_token, old_access_token: issue(person).access_token}
    return {...person.profile, company_name, store_id, store_name, ...tokens}
  }

  const open = pathTable({
    '/idaas/idaas/oauth2/token'({body}) {
      if (body.client_secret !== clientSecret) return refuse(401, '客户端认证失败')
      return grants[String(body.grant_type)]?.(body) ?? refuse(400, '不支持的授权类型')
    },
    '/idaas/idaas/login.sms.send': ({body}) => sendCode(phoneOf(body)),
    '/idaas/idaas/voice.code.send': ({body}) => sendCode(phoneOf(body)),
    '/idaas/idaas/login.customer.sms.send': ({body}) => sendCode(phoneOf(body), true),
    '/idaas/idaas/login.sms'({body}) {
      const tel = phoneOf(body)
      // The reset that follows needs the same code.
      const keep = body.auth_scene === 'FORGET_PASSWORD'
      return codeIsRight(tel, body.captcha, {keep}) ? choice(withPhone(tel)) : wrongCode
    },
    '/idaas/idaas/login.customer.sms.check'({body}) {
      const tel = phoneOf(body)
      if (!codeIsRight(tel, body.captcha)) return wrongCode
      // A ticket without persons can't be traded for tokens; it only stands for the phone that has
      // just been proven.
      const ticket = ticketFor([])
      provenPhones.set(ticket, tel)
      return ok({auth_ticket: ticket})
    },
    '/idaas/idaas/login.one.click'({body}) {
      // "one-tap-123" gives "123"; anything else gives '', which ends in the refusal.
      const tel = /^one-tap-(\d+)$/.exec(String(body.code))?.[1] ?? ''
      return withPhone(tel).length ? choice(withPhone(tel)) : refuse(3001, '该手机号未注册')
    },
    '/idaas/idaas/login.app.social.v2'({body}) {
      const union = `${body.type}:${body.code}`
      const tel = socialPhones.get(union)
      // The refusal carries the key as its message, and `login.bound` expects that same key as
      // `union_id`.
      return tel ? choice(withPhone(tel)) : refuse(2003, union)
    },
    '/idaas/idaas/login.bound'({body}) {
      const tel = phoneOf(body)
      if (!codeIsRight(tel, body.captcha)) return wrongCode
      socialPhones.set(String(body.union_id), tel)
      return choice(withPhone(tel))
    },
    '/idaas/idaas/login.verify.tel.v2': ({body}) =>
      withPhone(String(body.phone_number)).length ? ok() : refuse(3001, '该手机号未注册'),
    '/idaas/idaas/login.verify.tel': ({body}) =>
      withPhone(String(body.phone_number)).length ? ok() : refuse(3001, '该手机号未注册'),
    '/erp-mdm/qel.erp.user.token.refresh'({body}) {
      const person = takeRefresh(body.refresh_token)
      return person ? ok(profileOf(person)) : refuse(1005, '登录已过期，请重新登录')
    },
    '/erp-mdm/qel.account.login.num.check'() {
      // Read and reset in one call, so the knob stops one sign-in and the next goes through.
      const reached = knobs.deviceLimit
      knobs.deviceLimit = false
      return ok(!reached)
    },
  })

  const account = guarded({
    '/erp-mdm/idaas.erp.user.profile': (_call, person) => ok(profileOf(person)),
    '/erp-mdm/iauth.erp.user.refresh': (_call, person) => ok(profileOf(person)),
    '/erp-mdm/qel.erp.user.customerservice.phone.bind'({body}, person) {
      // Despite its name, `csr_phone` holds the ticket from the code check, not a number.
      const tel = provenPhones.get(String(body.csr_phone))
      if (!tel) return refuse(400, '验证已失效，请重新获取验证码')
      person.profile.customer_service_tel = tel
      return ok()
    },
  })

  return {
    services: [open, account],
    guarded,
    personOf,
    profileOf,
    sendCode,
    codeIsRight,
    withPhone,
    withAccount,
    /** Proves to later calls who may be signed in. */
    ticketFor,
    ticketHolders: (ticket: unknown) => tickets.get(String(ticket)) ?? [],
    knobs,
    // Refresh tokens stay good, so a client can still renew; `forgetRefreshTokens` takes that away
    // as well.
    expireTokens: () => access.clear(),
    /** Whoever is signed in now can't renew their tokens any more. */
    forgetRefreshTokens: () => refresh.clear(),
    sessions: (): Sessions => ({access: idsOf(access), refresh: idsOf(refresh)}),
  }
}

export type Identity = ReturnType<typeof createIdentity>
