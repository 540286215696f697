import {randomUUID} from 'node:crypto'
import {type Call, ok, refuse, type Service} from './http'
import {type Person, people} from './seed/people'

/** Who holds which token. Access tokens run out; a refresh token is good once. */
export function createIdentity({clientSecret}: {clientSecret: string}) {
  const access = new Map<string, Person>()
  const refresh = new Map<string, Person>()

  const issue = (person: Person) => {
    const tokens = {token_type: 'Bearer', access_token: randomUUID(), refresh_token: randomUUID()}
    access.set(tokens.access_token, person)
    refresh.set(tokens.refresh_token, person)
    return tokens
  }

  const personOf = ({headers}: Call) => access.get(String(headers.authorization ?? '').replace(/^Bearer /, ''))

  const grants: Record<string, (fields: Record<string, unknown>) => ReturnType<typeof ok>> = {
    password({username, password, company_id}) {
      const person = people.find(
        ({profile}) => profile.account === username && String(profile.company_id) === String(company_id),
      )
      return person && person.password === password ? ok(issue(person)) : refuse(3013, '账号或密码错误，请重新输入')
    },
    refresh_token({refresh_token}) {
      const person = refresh.get(String(refresh_token))
      refresh.delete(String(refresh_token))
      return person ? ok(issue(person)) : refuse(400, '登录已过期，请重新登录！')
    },
  }

  const service: Service = call => {
    if (call.path === '/idaas/idaas/oauth2/token') {
      if (call.body.client_secret !== clientSecret) return refuse(401, '客户端认证失败')
      return grants[String(call.body.grant_type)]?.(call.body) ?? refuse(400, '不支持的授权类型')
    }
    if (call.path === '/erp-mdm/idaas.erp.user.profile') {
      const person = personOf(call)
      if (!person) return {status: 401, body: {code: 401, msg: '登录已过期', data: null}}
      return ok({
        ...person.profile,
        access_token: `erp-${person.profile.id}`,
        refresh_token: `renew-${person.profile.id}`,
      })
    }
  }

  return {service, personOf, expireTokens: () => access.clear()}
}
