import './style.css'
import {button, element, form, section} from './elements'

type Knobs = {
  checkForUpdates(): void
  kind(): 'android' | 'ios'
  setKind(kind: string): void
  network(): boolean
  setNetwork(on: boolean): void
  openLink(address: string): void
  openRoute(route: string, params?: object): void
  pressBack(): boolean
  restart(): void
}

type Account = {role: string; company: string; account: string; password: string; tel: string}

const frame = document.getElementById('app') as HTMLIFrameElement
const panel = document.getElementById('knobs') as HTMLElement
const phone = () => (frame.contentWindow as unknown as {phone: Knobs}).phone

const input = (name: string, placeholder: string, value = '') =>
  element('input', {name, placeholder, value, ariaLabel: placeholder})

const kind = element(
  'select',
  {
    ariaLabel: '手机',
    onchange() {
      phone().setKind(kind.value)
      phone().restart()
    },
  },
  element('option', {value: 'android', textContent: 'Android'}),
  element('option', {value: 'ios', textContent: 'iOS'}),
)

const signal = button('', () => {
  phone().setNetwork(!phone().network())
  show()
})

/** The phone keeps its own records; the panel only shows them. */
function show() {
  kind.value = phone().kind()
  signal.textContent = phone().network() ? '网络：开' : '网络：关'
  signal.className = phone().network() ? '' : 'quiet'
}

function openRoute(route: string, params: string) {
  try {
    phone().openRoute(route, params ? JSON.parse(params) : undefined)
  } catch (error) {
    alert(`参数不是 JSON：${error}`)
  }
}

const {accounts} = (globalThis as unknown as {__SIMULATOR__: {accounts: Account[]}}).__SIMULATOR__

panel.append(
  section(
    '手机',
    element('div', {className: 'row'}, kind, signal),
    element(
      'div',
      {className: 'row'},
      button('返回键', () => phone().pressBack(), 'quiet'),
      button('重启应用', () => phone().restart(), 'quiet'),
      button('检查更新', () => phone().checkForUpdates(), 'quiet'),
    ),
  ),
  section(
    '打开',
    form('打开链接', [input('link', '链接', 'tamo://approval?id=1')], address => phone().openLink(address)),
    form(
      '打开页面',
      [input('route', '页面', 'RemoteAppErp.DepartDocument'), input('params', '参数 (JSON)', '{"id": 1}')],
      openRoute,
    ),
  ),
  section(
    '演示账号',
    element(
      'table',
      {},
      ...accounts.map(({role, company, account, password, tel}) =>
        element(
          'tr',
          {title: tel},
          ...[role, company, account, password].map(text => element('td', {textContent: text})),
        ),
      ),
    ),
  ),
)

frame.addEventListener('load', () => {
  // The app offers its knobs when it has started.
  const waiting = setInterval(() => {
    if (!phone()?.openRoute) return
    clearInterval(waiting)
    show()
  }, 50)
})
