import './style.css'
import {bluetoothKnobs} from './bluetooth'
import {codeKnobs} from './codes'
import {debuggingKnobs} from './debugging'
import {button, element, form, input, row, section, select} from './elements'
import {mapKnobs} from './maps'
import {mediaKnobs} from './media'
import {networkScaleKnobs} from './networkScale'
import {permissionKnobs} from './permissions'
import {printerKnobs} from './printer'
import {pushKnobs} from './push'
import {screenKnobs} from './screen'
import {serviceKnobs} from './services'
import {storageKnobs} from './storage'
import {webPageKnobs} from './webPages'

type Social = {account: string; answer: string}

type Knobs = {
  ageSignIn(): Promise<void>
  answerOneTap(code?: number): boolean
  /** Once a home has been shown. */
  askFollowUp?(data: string): void
  checkForUpdates(): void
  feishu(): Social
  kind(): 'android' | 'ios'
  setKind(kind: string): void
  network(): boolean
  setNetwork(on: boolean): void
  openLink(address: string): void
  openRoute(route: string, params?: object): boolean
  pressBack(): boolean
  /** Once the chat application runs. */
  receiveMessage?(): void
  /** Once somebody has signed in. */
  refreshMenus?(): void
  restart(): void
  setFeishu(feishu: Social): void
  setWeChat(weChat: Social): void
  /** Once the login page has looked for WeChat. */
  weChat?(): Social
}

type Account = {role: string; company: string; account: string; password: string; tel: string}

const frame = document.getElementById('app') as HTMLIFrameElement
const panel = document.getElementById('knobs') as HTMLElement
const app = () => frame.contentWindow as unknown as {phone: Knobs; __SETTINGS__: {apiUrl: string}}
const phone = () => app().phone

const kind = select('手机', {Android: 'android', iOS: 'ios'}, value => {
  phone().setKind(value)
  phone().restart()
})

const socialText = ({account, answer}: Social) => JSON.stringify([account, answer])
const socialApp = (name: string, set: (social: Social) => void) =>
  select(
    name,
    {
      [`${name}：同意`]: socialText({account: 'zhouhm', answer: 'success'}),
      [`${name}：同意，未绑定手机`]: socialText({account: 'newcomer', answer: 'success'}),
      [`${name}：取消`]: socialText({account: 'zhouhm', answer: 'cancel'}),
      [`${name}：出错`]: socialText({account: 'zhouhm', answer: 'error'}),
      [`${name}：未安装`]: socialText({account: '', answer: 'success'}),
    },
    value => {
      const [account, answer] = JSON.parse(value)
      set({account, answer})
    },
  )
const feishu = socialApp('飞书', social => phone().setFeishu(social))
const weChat = socialApp('微信', social => {
  phone().setWeChat(social)
  // An iPhone looks for WeChat only when the login page opens.
  if (phone().kind() === 'ios') phone().restart()
})

/** The carrier's page belongs to the system and isn't drawn here. */
function answerOneTap(code?: number) {
  if (!phone().answerOneTap(code)) alert('应用没有打开一键登录页')
}

const signal = button('', () => {
  phone().setNetwork(!phone().network())
  show()
})

/** Opens an app that has ended, too. */
const restart = () => {
  frame.src = '/app/'
}

/** The phone keeps its own records; the panel only shows them. */
function show() {
  kind.value = phone().kind()
  feishu.value = socialText(phone().feishu())
  const chosen = phone().weChat?.()
  if (chosen) weChat.value = socialText(chosen)
  signal.textContent = phone().network() ? '网络：开' : '网络：关'
  signal.className = phone().network() ? '' : 'quiet'
}

const openRoute = (route: string, params?: object) => {
  if (!phone().openRoute(route, params)) alert(`没有这个页面，或者还没有登录：${route}`)
}

function openWithText(route: string, params: string) {
  try {
    openRoute(route, params ? JSON.parse(params) : undefined)
  } catch (error) {
    alert(`参数不是 JSON：${error}`)
  }
}

const {accounts} = (globalThis as unknown as {__SIMULATOR__: {accounts: Account[]}}).__SIMULATOR__

const basics = [
  section(
    '手机',
    row(kind, signal),
    row(
      button('返回键', () => phone().pressBack(), 'quiet'),
      button('重启应用', restart, 'quiet'),
      button('检查更新', () => phone().checkForUpdates(), 'quiet'),
    ),
    row(
      button('六天后再打开', () => phone().ageSignIn().then(restart), 'quiet'),
      button('收到聊天消息', () => phone().receiveMessage?.(), 'quiet'),
      button('刷新菜单', () => phone().refreshMenus?.(), 'quiet'),
    ),
  ),
  section(
    '演示账号',
    element('p', {textContent: '短信验证码是手机号的后六位。'}),
    element(
      'dl',
      {className: 'long'},
      ...accounts.flatMap(({role, company, account, password, tel}) => [
        element('dt', {textContent: role}),
        element('dd', {textContent: [company, account, password, tel].filter(Boolean).join(' · ')}),
      ]),
    ),
  ),
  section(
    '登录',
    row(
      button('一键登录：同意', () => answerOneTap()),
      button('取消', () => answerOneTap(700000), 'quiet'),
    ),
    row(weChat, feishu),
  ),
  section(
    '打开',
    form('打开链接', [input('链接', 'tamo://approval?id=1')], address => phone().openLink(address)),
    form('打开页面', [input('页面', 'RemoteAppErp.DepartDocument'), input('参数 (JSON)', '{"id": 1}')], openWithText),
    row(button('组件示例', () => openRoute('RemoteAppBase.Kit'), 'quiet')),
  ),
  serviceKnobs(() => app().__SETTINGS__.apiUrl),
]
const features = [
  webPageKnobs(app, openRoute),
  screenKnobs(frame),
  printerKnobs(),
  bluetoothKnobs(frame),
  mediaKnobs(),
  permissionKnobs(),
  codeKnobs(frame),
  storageKnobs(() => app().__SETTINGS__.apiUrl),
  networkScaleKnobs(frame),
  mapKnobs(phone),
  pushKnobs(frame, phone, restart),
  debuggingKnobs(),
]
panel.append(element('div', {}, ...basics), element('div', {}, ...features))

frame.addEventListener('load', () => {
  // The app offers its knobs when it has started.
  const waiting = setInterval(() => {
    if (!phone()?.openRoute) return
    clearInterval(waiting)
    show()
  }, 50)
})
