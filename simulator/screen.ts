import './screen.css'
import {hasDialler} from '@tamo/phone/dialler/installed.web'
import {landscape} from '@tamo/phone/orientation/landscape.web'
import {screenshotsAllowed} from '@tamo/phone/screenshot/allowed.web'
import {lastNativeCall} from '@tamo/phone/simulator/nativeCall.web'
import {statusBarLook} from '@tamo/phone/status-bar/look.web'
import {element, row, section, toggle} from './elements'

/** Turns the phone, draws its status bar, and shows what else the app has asked of the system. */
export function screenKnobs(frame: HTMLIFrameElement) {
  const bar = element('div', {id: 'status-bar'}, element('span', {}, '09:30'), element('span', {}, '5G　100%'))
  const [barState, screenshots, call] = [element('p'), element('p'), element('p')]
  const callRecord = element('pre')

  function show() {
    frame.parentElement?.classList.toggle('landscape', landscape.get())
    const {style, color, translucent, hidden} = statusBarLook.get()
    const light = style === 'light-content'
    if (hidden) bar.remove()
    else frame.before(bar)
    // Over the bar's own grey, which stands for whatever shines through.
    Object.assign(bar.style, {color: light ? '#fff' : '#1d2129', boxShadow: `inset 0 0 0 34px ${color}`})
    const look = [light ? '浅色文字' : '深色文字', color, translucent && '沉浸'].filter(Boolean).join(' · ')
    barState.textContent = `状态栏：${hidden ? '隐藏' : look}`
    screenshots.textContent = `截屏：${screenshotsAllowed.get() ? '允许' : '禁止'}`
    const {name = '无', record} = lastNativeCall.get() ?? {}
    call.textContent = `最近的原生调用：${name}`
    callRecord.hidden = record === undefined
    callRecord.textContent = JSON.stringify(record, null, 2)
  }

  /** What an app has set ends with it. */
  function reset() {
    landscape.set(false)
    screenshotsAllowed.set(true)
    show()
  }
  reset()
  addEventListener('storage', show)
  frame.addEventListener('load', reset)
  return section(
    '屏幕与系统',
    barState,
    screenshots,
    call,
    callRecord,
    row(toggle('拨号应用', ['有', '没有'], hasDialler)),
  )
}
