/*
 * Lets a tester make the next upload go wrong. A trouble picked by name becomes one or more
 * orders, each a call name with optional details, and one teller made for the given address sends
 * them all. The second button builds its order from two further lists instead, so that a chosen
 * part can be refused a chosen number of times.
 */
import {button, row, section, select} from './elements'
import {teller} from './services'

type Order = [call: string, details?: object]

const fail = (details: object): Order => ['storage-fail', details]
const refuse = (path: string, msg: string): Order => ['fail', {path, code: 500, msg}]
const expire: Order = ['storage-expire']
const clock = (minutes: number): Order => ['storage-clock', {minutes}]

/**
 * The keys are both the options of the list and what the button looks up, so a renamed key needs
 * no second change. Orders of one entry are sent together, and none waits for the one before it.
 */
const troubles: Record<string, Order[]> = {
  拒绝照片或文件: [fail({step: 'put'})],
  '照片或文件等 10 秒': [fail({step: 'put', delay: 10_000})],
  照片或文件连接中断: [fail({step: 'put', cut: true})],
  拒绝开始视频: [fail({step: 'initiation'})],
  '分片 1 等 10 秒': [fail({step: 'part', part: 1, delay: 10_000})],
  '分片 1 连接中断': [fail({step: 'part', part: 1, cut: true})],
  拒绝合并分片: [fail({step: 'completion'})],
  拒绝登记: [refuse('sms.file.new.upload', '文件登记失败')],
  凭证过期: [expire],
  // The app asks for new ones only when those that it keeps have ended.
  拒发新凭证: [expire, refuse('osstoken.get', '暂时不能签发凭证')],
  '手机时间慢 20 分钟': [clock(20)],
  手机时间准确: [clock(0)],
}

/** Makes object storage fail at each step of an upload. */
export function storageKnobs(address: string) {
  const tell = teller(address)
  const trouble = select('下一次上传', Object.fromEntries(Object.keys(troubles).map(name => [name, name])))
  // Each entry maps a text to a numeral: 3 gives '分片 3' with the value '3'. The values are
  // strings, hence the Number() in refusePart.
  const count = (label: string, text: (number: number) => string) =>
    select(label, Object.fromEntries([1, 2, 3, 4, 5].map(number => [text(number), `${number}`])))
  const part = count('第几片', number => `分片 ${number}`)
  const times = count('几次', number => `${number} 次`)
  const refusePart = () => tell('storage-fail', {step: 'part', part: Number(part.value), times: Number(times.value)})
  return section(
    '对象存储',
    row(
      trouble,
      button('上传出错', () => Promise.all(troubles[trouble.value].map(order => tell(...order)))),
      part,
      times,
      button('拒绝分片', refusePart),
    ),
  )
}
