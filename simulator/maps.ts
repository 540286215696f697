import {copied} from '@tamo/phone/clipboard/copied.web'
import {type Permission, permission} from '@tamo/phone/location/permission.web'
import {knownMapApps} from '@tamo/phone/map-apps/installed.web'
import {button, element, row, section, select, toggle} from './elements'

const followUp = {business_plan_id: 5301, business_name: '科技园商圈'}

/** The permission for the location, the map apps, the native map's wish for a follow-up record, and the clipboard. */
export function mapKnobs(phone: () => {askFollowUp?(data: string): void}) {
  const states = {'定位：已允许': 'granted', '定位：先询问': 'unasked', '定位：已拒绝': 'refused'}
  const location = select('定位权限', states, state => permission.set(state as Permission))
  const apps = Object.values(knownMapApps).map(({name, installed}) => toggle(name, ['已安装', '未安装'], installed))
  const ask = button('地图请求写跟进', () => phone().askFollowUp?.(JSON.stringify(followUp)), 'quiet')
  const clipboard = element('p')

  function show() {
    location.value = permission.get()
    clipboard.textContent = `剪贴板：${copied.get() || '空'}`
  }
  show()
  addEventListener('storage', show)
  return section('地图与剪贴板', row(location, ask), row(...apps), clipboard)
}
