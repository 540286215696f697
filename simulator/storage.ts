import {button, row, section, select} from './elements'
import {teller} from './services'

const troubles: Record<string, [call: string, details?: object]> = {
  拒绝照片或文件: ['storage-fail', {step: 'put'}],
  '照片或文件等 10 秒': ['storage-fail', {step: 'put', delay: 10_000}],
  拒绝开始视频: ['storage-fail', {step: 'initiation'}],
  '分片 1 等 10 秒': ['storage-fail', {step: 'part', part: 1, delay: 10_000}],
  '分片 1 连接中断': ['storage-fail', {step: 'part', part: 1, cut: true}],
  拒绝合并分片: ['storage-fail', {step: 'completion'}],
  拒绝登记: ['fail', {path: 'sms.file.new.upload', code: 500, msg: '文件登记失败'}],
  凭证过期: ['storage-expire'],
  拒发新凭证: ['fail', {path: 'osstoken.get', code: 500, msg: '暂时不能签发凭证'}],
}

/** Makes object storage fail at each step of an upload. */
export function storageKnobs(address: () => string) {
  const tell = teller(address)
  const trouble = select('下一次上传', Object.fromEntries(Object.keys(troubles).map(name => [name, name])))
  const count = (label: string, text: (number: number) => string) =>
    select(label, Object.fromEntries([1, 2, 3, 4, 5].map(number => [text(number), `${number}`])))
  const part = count('第几片', number => `分片 ${number}`)
  const times = count('几次', number => `${number} 次`)
  const refusePart = () => tell('storage-fail', {step: 'part', part: Number(part.value), times: Number(times.value)})
  return section(
    '对象存储',
    row(
      trouble,
      button('上传出错', () => tell(...troubles[trouble.value])),
    ),
    row(part, times, button('拒绝分片', refusePart, 'quiet')),
  )
}
