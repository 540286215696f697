import './screen.css'
import {hasDialler} from '@tamo/phone/dialler/installed.web'
import {landscape} from '@tamo/phone/orientation/landscape.web'
import {screenshotsAllowed} from '@tamo/phone/screenshot/allowed.web'
import {lastNativeCall} from '@tamo/phone/simulator/nativeCall.web'
import {statusBarLook} from '@tamo/phone/status-bar/look.web'
import {frame} from './app'
import {element, keepShowing, row, section, toggle} from './elements'
import {layersUnderBar} from './underBar'

const screen = frame.parentElement as HTMLElement

/** The app keeps its size. Where the window is lower or narrower than the phone, the whole screen is drawn smaller. */
function fitWindow() {
  const {offsetWidth: width, offsetHeight: height} = frame
  const bar = landscape.get() ? 0 : 34
  const room = getComputedStyle(document.body)
  const [above, beside] = ['--above', '--beside'].map(name => Number.parseFloat(room.getPropertyValue(name)))
  const scale = Math.min(1, (innerHeight - above) / (height + bar), (innerWidth - beside) / width)
  // Edges that lie between two pixels would be blurred.
  const [across, down] = [Math.floor(width * scale), Math.floor(height * scale)]
  Object.assign(screen.style, {width: `${across}px`, height: `${down}px`})
  frame.style.transform = `scale(${across / width}, ${down / height})`
  screen.parentElement?.style.setProperty('--bar', `${Math.floor(34 * scale)}px`)
  screen.parentElement?.style.setProperty('--scale', String(across / width))
}

/** Turns the phone, draws its status bar, and shows what else the app has asked of the system. */
export function screenKnobs() {
  const ground = element('div')
  const bar = element('div', {id: 'status-bar'}, ground, element('span', {}, '09:30'), element('span', {}, '5G　100%'))
  const [barState, screenshots, call] = [element('p'), element('p'), element('p')]
  const callRecord = element('pre')
  screen.before(bar)

  function paintBar() {
    const {style, color, translucent} = statusBarLook.get()
    const hasColour = !translucent && color !== 'transparent'
    const layers = hasColour ? [element('div', {style: `background: ${color}`})] : layersUnderBar(frame)
    const {backgroundColor = '', backgroundImage} = layers.at(-1)?.style ?? {}
    // Nobody could read dark words in the shade of a window.
    const inShade = backgroundColor.startsWith('rgba') && backgroundImage === 'none'
    bar.classList.toggle('light', style === 'light-content' || inShade)
    const drawn = layers.map(({outerHTML}) => outerHTML).join('')
    if (drawn !== ground.innerHTML) ground.replaceChildren(...layers)
  }

  function show() {
    screen.classList.toggle('landscape', landscape.get())
    const {style, color, translucent, hidden} = statusBarLook.get()
    bar.hidden = hidden
    const look = [style === 'light-content' ? '浅色文字' : '深色文字', color, translucent && '沉浸']
      .filter(Boolean)
      .join(' · ')
    barState.textContent = `状态栏：${hidden ? '隐藏' : look}`
    screenshots.textContent = `截屏：${screenshotsAllowed.get() ? '允许' : '禁止'}`
    const {name = '无', record} = lastNativeCall.get() ?? {}
    call.textContent = `最近的原生调用：${name}`
    callRecord.hidden = record === undefined
    callRecord.textContent = JSON.stringify(record, null, 2)
    fitWindow()
  }

  /** What an app has set ends with it. */
  function reset() {
    landscape.set(false)
    screenshotsAllowed.set(true)
    show()
  }
  reset()
  keepShowing(paintBar)
  addEventListener('storage', show)
  addEventListener('resize', fitWindow)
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
