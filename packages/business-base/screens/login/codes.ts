import {REGEX} from '@tamo/core/numbers'
import {settings} from '@tamo/core/settings'

/** Why no code can be sent to the phone. */
export function phoneFault(phone: string, by: 'message' | 'voice') {
  if (!phone) return '请输入手机号码'
  const internal = phone === settings.reviewTel && '此号码为内部号，无需发送验证码'
  const malformed = !REGEX.TEL.test(phone) && '请输入正确的手机号'
  return by === 'message' ? internal || malformed : malformed || internal
}
