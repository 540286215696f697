import {randomUUID} from 'node:crypto'
import {type Call, ok, pathTable, type Reply, refuse, type Service} from './http'
import type {Identity} from './identity'
import type {Person} from './seed/people'
import {escaped, html} from './webPages'

type Applicant = {name: string; tel: string}

const page = (status: number, title: string, ...lines: string[]): Reply => ({
  status,
  headers: {'content-type': 'text/html; charset=utf-8'},
  body: html(title, ...lines),
})

const completeButton =
  '<form method="post"><button style="width: 100%; height: 44px; border: 0; border-radius: 8px; background: #1a6aff; color: #fff; font: inherit">完成认证</button></form>'

const notOwnPhone = refuse(403, '手机号与当前账号不符')

/** Real-name certification with the page that completes it, and the contracts of the franchisees. */
export function createESign({guarded, withPhone}: Identity): Service[] {
  // By link key, and never emptied: a phone number may have several links, and all of them show
  // success once it is certified.
  const applicants = new Map<string, Applicant>()
  const certified = new Set<string>()
  let contractsSigned = false

  const linkFor = ({headers}: Call, applicant: Applicant) => {
    const key = randomUUID()
    applicants.set(key, applicant)
    return ok({console_url: `http://${headers.host}/e-sign/${key}`})
  }

  // Makes the handler for one kind of account: suppliers on one path, everyone else on the other.
  // The number sent must equal the one in the profile, from which the link's name and number are
  // taken.
  const certify = (forSuppliers: boolean) => (call: Call, person: Person) => {
    const {name, tel, user_type} = person.profile
    if ((user_type === 'SUPPLIER') !== forSuppliers) return refuse(403, '该账号类型不能在此认证')
    if (!tel) return refuse(400, '请先绑定手机号')
    return call.body.tel === tel ? linkFor(call, {name, tel}) : notOwnPhone
  }

  const calls = guarded({
    '/erp/qel.erp.sign.certification': certify(true),
    '/tms/qel.tms.sign.certification': certify(false),
    '/tms/qel.tms.sign.certification.check'({body}, {profile: {tel}, eSignAdmin = false}) {
      // An absent number counts as empty, so a person whose profile has an empty one still gets an
      // answer.
      if ((body.tel ?? '') !== tel) return notOwnPhone
      // Activated means that a link was made for the number; verified means that its form was
      // sent.
      const is_activated = [...applicants.values()].some(applicant => applicant.tel === tel)
      return ok({is_activated, proxy_operator_is_verified: certified.has(tel), admin: eSignAdmin})
    },
    '/tms/qel.tms.sign.employ.certification'(call, {profile, eSignAdmin}) {
      // Here the applicant is someone else, so name and number come from the request and need
      // their own checks.
      const [name, tel] = [String(call.body.name ?? ''), String(call.body.tel ?? '')]
      if (!eSignAdmin || call.body.store_id !== profile.store?.id) return refuse(403, '只有本店的管理员可以授权员工')
      if (!/^1\d{10}$/.test(tel)) return refuse(400, '手机号格式不正确')
      if (!name) return refuse(400, '姓名不能为空')
      return certified.has(tel) ? refuse(400, '该员工已完成认证') : linkFor(call, {name, tel})
    },
    '/kms/qel.kms.clientcontractstate.check'({body}, {profile: {tel}}) {
      if (body.phone !== tel) return notOwnPhone
      const unsigned = contractsSigned ? undefined : withPhone(tel).find(person => person.unsigned)?.unsigned
      // The spread comes last so that fields of the unsigned record replace the zeros.
      return ok({sign: !unsigned, empower_count: 0, declaration_count: 0, ...unsigned})
    },
  })

  const pages: Service = ({method, path}) => {
    const [, key] = /^\/e-sign\/(.+)$/.exec(path) ?? []
    if (!key) return
    const applicant = applicants.get(key)
    if (!applicant) return page(404, '链接已失效', '请回到应用重新发起认证。')
    // Marked before the page is chosen, so the POST itself already gets the success page; sending
    // it again changes nothing.
    if (method === 'POST') certified.add(applicant.tel)
    const who = [`姓名：${escaped(applicant.name)}`, `手机号：${applicant.tel}`]
    return certified.has(applicant.tel)
      ? page(200, '认证成功', ...who, '现在可以关闭本页，回到应用。')
      : page(200, '实名认证', ...who, completeButton)
  }

  const knob = pathTable({
    '/stand-in/sign-contracts'() {
      contractsSigned = true
      return ok()
    },
  })

  return [calls, pages, knob]
}
