/*
 * Sends sample notifications to the app, either to the running one or into the records where the
 * next start finds them. It also sets how the push service starts, and shows the bound account and
 * aliases and which sources still have a notice waiting.
 */
import {binding} from '@tamo/phone/push/binding.web'
import {keepNotice, type Source, starting, waiting} from '@tamo/phone/push/service/records.web'
import {frame, notRunning, phone, restart} from './app'
import {button, element, row, section, select} from './elements'
import {sampleNotices} from './notices'

/**
 * A source without a second entry is offered on both kinds of phone.
 */
const sources: Record<Source, [name: string, onlyOn?: string]> = {
  service: ['推送服务'],
  vendorCallback: ['厂商通道：回调', 'android'],
  vendorEvent: ['厂商通道：事件', 'android'],
  initial: ['厂商通道：启动应用的通知', 'android'],
  last: ['iOS 最近一条通知', 'ios'],
}

/** Opens notifications, and shows whom the phone is bound to. */
export function pushKnobs() {
  const texts = Object.entries(sampleNotices).map(([type, [name, rest]]) => [name, JSON.stringify({type, ...rest})])
  // The last text breaks off in the middle, so that parsing it as JSON fails.
  const notice = select('通知', {...Object.fromEntries(texts), 无法读取的通知: '{"type":"调入'})
  const source = select('来源', Object.fromEntries(Object.entries(sources).map(([value, [name]]) => [name, value])))
  const start = select('推送服务', {启动成功: 'succeeds', 正在启动: 'held', 启动失败: 'fails'}, value =>
    starting.set(value as 'held'),
  )
  const state = element('p')

  function show() {
    const kind = phone()?.kind?.()
    for (const option of source.options) {
      // Without a limit `onlyOn` takes the phone's own kind and so can't differ from it. On ios,
      // `vendorEvent` is disabled and `service` is not. While the kind is unknown, nothing is
      // disabled.
      const [, onlyOn = kind] = sources[option.value as Source]
      option.disabled = Boolean(kind) && onlyOn !== kind
    }
    // Changing the phone may disable the chosen source; `service` has no limit and can always take
    // its place.
    if (source.selectedOptions[0].disabled) source.value = 'service'
    start.value = starting.get()
    const {account, aliases} = binding.get()
    const kept = Object.keys(waiting.get()).map(name => sources[name as Source][0])
    const bound = [account, ...aliases].filter(Boolean).join(' · ') || '无'
    state.textContent = `绑定：${bound}${kept.length ? `；等待应用读取：${kept.join('、')}` : ''}`
  }

  // The default also steps in when the app offers no `openNotice`: the notice is then kept for
  // later.
  const send = (take: (source: Source, text: string) => void = keepNotice) => {
    take(source.value as Source, notice.value)
    show()
  }
  function startByNotice() {
    // The notice has to be stored before the restart, or the app would start without it.
    send()
    restart()
  }

  show()
  addEventListener('storage', show)
  // The kind is asked of the app, which may not be there yet at the first `show`.
  frame.addEventListener('load', show)
  return section(
    '推送',
    row(
      notice,
      source,
      button('点开通知', () => send(phone().openNotice), notRunning),
      button('应用关闭时点开', startByNotice),
      start,
    ),
    state,
  )
}
