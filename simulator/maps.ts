import {copied} from '@tamo/phone/clipboard/copied.web'
import {knownMapApps} from '@tamo/phone/map-apps/installed.web'
import {button, element, row, section} from './elements'

/** Installs and removes the map apps, and shows what is on the clipboard. */
export function mapKnobs() {
  const apps = Object.values(knownMapApps).map(({name, installed}) => {
    const knob = button('', () => {
      installed.set(!installed.get())
      show()
    })
    return {name, installed, knob}
  })
  const clipboard = element('p', {style: 'overflow-wrap: anywhere'})

  function show() {
    for (const {name, installed, knob} of apps) {
      knob.textContent = `${name}：${installed.get() ? '已安装' : '未安装'}`
      knob.className = installed.get() ? '' : 'quiet'
    }
    clipboard.textContent = `剪贴板：${copied.get() || '空'}`
  }
  show()
  addEventListener('storage', show)
  return section('地图与剪贴板', row(...apps.map(({knob}) => knob)), clipboard)
}
