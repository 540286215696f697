import {authModel} from '@tamo/core/session'
import {BuildConfig, settings} from '@tamo/core/settings'
import {whichPhone} from '@tamo/phone/device'
import type {AxiosError} from 'axios'
import type {Fields} from './bodies'
import {http} from './http'

/** By parts of the name, so that the next field of a kind is covered too; then what else signs somebody in. */
const secret = /password|pwd|token|secret|ticket|^(authorization|auth_state|(auth)?code|captcha|csr_phone)$/i

const masked = (fields: unknown) =>
  JSON.stringify(fields, (name, value) => (secret.test(name) && value !== '' ? '***' : value))

/** Local time in plain numbers, such as 2024-3-5 9:7:3. */
export function timestampToDatetime(milliseconds: number): string {
  const time = new Date(milliseconds)
  const day = [time.getFullYear(), time.getMonth() + 1, time.getDate()].join('-')
  return `${day} ${[time.getHours(), time.getMinutes(), time.getSeconds()].join(':')}`
}

/** Tells the developers' chat which service kept a tester waiting. */
export function reportTimeout(path: string, fields: Fields, error: AxiosError) {
  if (!settings.timeoutReportUrl || !['ENV', 'DEVELOP', 'TEST'].includes(BuildConfig.ENV)) return
  const {company_id, name, tel} = authModel.state.userInfos
  const start = Number(fields.tamo_request_start_time ?? 0)
  const now = Date.now()
  const text = [
    `${settings.apiUrl}${path} 接口超时;`,
    `用户：${company_id ?? ''} - ${name ?? ''} - ${tel ?? ''}`,
    `平台：${whichPhone()};`,
    '参数：',
    ` ${masked(fields)};`,
    '错误码：',
    ` ${error.code ?? ''};`,
    '错误信息：',
    ` ${error.message}`,
    '开始时间：',
    ` ${timestampToDatetime(start)};`,
    '结束时间：',
    ` ${timestampToDatetime(now)};`,
    '用时(ms)：',
    ` ${now - start}`,
  ].join('\n')
  http({method: 'post', url: settings.timeoutReportUrl, data: {msg_type: 'text', content: {text}}}).catch(() => {})
}
