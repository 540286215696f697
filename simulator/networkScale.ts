/*
 * Plays the part of the scales on the network: each can be made to refuse or be away, and a weight
 * be laid on. The states, the load and the connection are shared records; `show` reads back only
 * the connection.
 */
import {
  connectedScale,
  networkScales,
  type ScaleState,
  scaleLoad,
  scaleStates,
} from '@tamo/phone/network-scale/records.web'
import {frame} from './app'
import {button, element, form, input, section, select} from './elements'

const states: Record<string, ScaleState> = {正常: 'ready', 拒绝连接: 'refusing', 不在线: 'away'}

/** Lets the scales on the network refuse and drop out, and puts goods on the connected one. */
export function networkScaleKnobs() {
  const scales = networkScales.map(({ipAddress, deviceName = '（无名称）'}) => {
    // The other scales' states are copied along, as `set` replaces the whole record.
    const state = select(ipAddress, states, value =>
      scaleStates.set({...scaleStates.get(), [ipAddress]: value as ScaleState}),
    )
    state.value = scaleStates.get()[ipAddress] ?? 'ready'
    return element('label', {className: 'device'}, element('span', {textContent: `${deviceName} ${ipAddress}`}), state)
  })
  const load = form('放上秤盘', [input('重量 (kg)', String(scaleLoad.get()))], text => {
    // Written as a negation because every comparison with NaN is false: "abc" is refused just as
    // -1 is, while 0 passes.
    if (!(Number(text) >= 0)) throw new Error('请输入重量')
    scaleLoad.set(Number(text))
  })
  const connection = element('span')
  const dropOut = button('掉线', drop)

  function show() {
    connection.textContent = `已连接：${connectedScale.get() || '无'}`
    dropOut.disabled = !connectedScale.get()
  }
  function drop() {
    connectedScale.set('')
    // A storage event doesn't reach the document that made the change, so the panel redraws itself
    // here.
    show()
  }

  show()
  addEventListener('storage', show)
  frame.addEventListener('load', drop)
  return section('网络电子秤', ...scales, load, element('div', {className: 'device'}, connection, dropOut))
}
