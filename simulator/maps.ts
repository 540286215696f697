/*
 * Sets which map apps count as installed, sends the app a follow-up request as JSON text, and
 * shows what was copied last. The toggles redraw themselves on a storage event; `show` has only
 * the clipboard's line to care for.
 */
import {copied} from '@tamo/phone/clipboard/copied.web'
import {knownMapApps} from '@tamo/phone/map-apps/installed.web'
import {phone, signedOut} from './app'
import {button, element, row, section, toggle} from './elements'

const followUp = {business_plan_id: 5301, business_name: '科技园商圈'}

/** The map apps, the native map's wish for a follow-up record, and the clipboard. */
export function mapKnobs() {
  const apps = Object.values(knownMapApps).map(({name, installed}) => toggle(name, ['已安装', '未安装'], installed))
  const ask = button('地图请求写跟进', () => phone().askFollowUp?.(JSON.stringify(followUp)), signedOut)
  const clipboard = element('p')

  function show() {
    clipboard.textContent = `剪贴板：${copied.get() || '空'}`
  }
  show()
  addEventListener('storage', show)
  return section('地图与剪贴板', row(...apps, ask), clipboard)
}
