/*
 * Puts the whole panel together and appends it to the page. The sections are built while the
 * module loads; those made here call `phone()` on a click or a change, and throw an error when it
 * can't be done, whose words `button` then writes below the knob. The phone's kind, network and
 * social accounts are read back from it several times a second, so the lists also follow changes
 * that were made elsewhere.
 */
import './style.css'
import {notRunning, phone, restart, settings, signedOut} from './app'
import {bluetoothKnobs} from './bluetooth'
import {codeKnobs} from './codes'
import {debuggingKnobs} from './debugging'
import {button, element, form, input, keepShowing, row, section, select} from './elements'
import {mapKnobs} from './maps'
import {mediaKnobs} from './media'
import {networkScaleKnobs} from './networkScale'
import {people} from './people'
import {permissionKnobs} from './permissions'
import {printerKnobs} from './printer'
import {pushKnobs} from './push'
import {screenKnobs} from './screen'
import {serviceKnobs} from './services'
import {storageKnobs} from './storage'
import {webPageKnobs} from './webPages'

const kind = select('手机型号', {Android: 'android', iPhone: 'ios'}, value => {
  phone().setKind(value)
  // The restart comes after the new kind is set, so that the app finds it when it starts.
  phone().restart()
})
const network = select('网络', {正常: 'on', 断开: ''}, value => phone().setNetwork(Boolean(value)))

/**
 * A list is matched by the exact text of its option, so a pair must give the same text each time.
 * An array has a fixed order, which the keys of an object needn't have: the account newcomer with
 * success gives ["newcomer","success"].
 */
const socialText = ({account, answer}: {account: string; answer: string}) => JSON.stringify([account, answer])
const socialApp = (name: string, set: (social: {account: string; answer: string}) => void) =>
  select(
    name,
    {
      同意: socialText({account: 'zhouhm', answer: 'success'}),
      '同意，未绑定手机': socialText({account: 'newcomer', answer: 'success'}),
      取消: socialText({account: 'zhouhm', answer: 'cancel'}),
      出错: socialText({account: 'zhouhm', answer: 'error'}),
      未安装: socialText({account: '', answer: 'success'}),
    },
    value => {
      // Takes apart what `socialText` has put together, in the same order: account first, then
      // answer.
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

/** The phone keeps its own records; the panel only shows them. */
keepShowing(() => {
  const off = Boolean(notRunning())
  for (const knob of [kind, network, feishu, weChat]) knob.disabled = off
  // The lists keep their last choice while the app is down, as there is nobody to ask.
  if (off) return
  // A value set by script raises no change event. Otherwise this copying would run the handlers
  // above, and restart the app again and again.
  kind.value = phone().kind()
  network.value = phone().network() ? 'on' : ''
  feishu.value = socialText(phone().feishu())
  const chosen = phone().weChat?.()
  // As long as the phone names no WeChat state, the list stays as it is. A pair that isn't among
  // the options would leave the list blank.
  if (chosen) weChat.value = socialText(chosen)
})

/** The carrier's page belongs to the system and isn't drawn here. */
const noOneTapPage = () => notRunning() || (!phone().oneTapPage().open && '应用没有打开一键登录页')

/**
 * Turns a falsy answer of the phone into an error, since the knob would otherwise get its tick
 * though no page has opened.
 */
function openRoute(route: string, params?: object) {
  if (!phone().openRoute(route, params)) throw new Error(`没有这个页面：${route}`)
}

function openWithText(route: string, params: string) {
  let given: object | undefined
  try {
    given = params ? JSON.parse(params) : undefined
  } catch {
    throw new Error('参数不是 JSON')
  }
  // Stands outside the `try`, so that the error about an unknown page keeps its own words and
  // isn't reported as bad JSON.
  openRoute(route, given)
}

const openPage = form(
  '打开页面',
  [input('页面', 'RemoteAppErp.DepartDocument'), input('参数 (JSON)', '{"id": 1}')],
  openWithText,
  signedOut,
)
// `form` returns its row, so this knob joins the same one, and its errors appear there too.
openPage.append(button('组件示例', () => openRoute('RemoteAppBase.Kit'), signedOut))

/**
 * The keys become the headings, in the order in which they are written here.
 */
const groups = {
  手机: [
    section(
      '常用',
      row(
        kind,
        network,
        button(
          '返回键',
          () => phone().pressBack(),
          () => notRunning() || (phone().kind() === 'ios' && 'iPhone 没有返回键'),
        ),
        button('重启应用', restart),
        button('检查更新', () => phone().checkForUpdates(), notRunning),
        button('刷新菜单', () => phone().refreshMenus?.(), signedOut),
        button('六天后再打开', () => phone().ageSignIn().then(restart), signedOut),
        button(
          '收到聊天消息',
          () => phone().receiveMessage?.(),
          () => signedOut() || (!phone().receiveMessage && '聊天还没有启动') || (!phone().network() && '网络已断开'),
        ),
      ),
    ),
    screenKnobs(),
    permissionKnobs(),
    mapKnobs(),
    mediaKnobs(),
  ],
  应用: [
    section(
      '登录',
      row(
        button('一键登录：同意', () => phone().answerOneTap(), noOneTapPage),
        button('一键登录：取消', () => phone().answerOneTap(700000), noOneTapPage),
        weChat,
        feishu,
      ),
    ),
    section(
      '打开',
      form('打开链接', [input('链接', 'tamo://approval?id=1')], address => phone().openLink(address), notRunning),
      openPage,
    ),
    webPageKnobs(openRoute),
    pushKnobs(),
    debuggingKnobs(),
  ],
  设备与服务: [
    codeKnobs(),
    printerKnobs(),
    bluetoothKnobs(),
    networkScaleKnobs(),
    serviceKnobs(settings.apiUrl),
    storageKnobs(settings.apiUrl),
  ],
}

// Without an element `knobs` nothing is appended, and `people` isn't called either.
document
  .getElementById('knobs')
  ?.append(
    people(),
    ...Object.entries(groups).flatMap(([name, sections]) => [
      element('h2', {textContent: name}),
      element('div', {className: 'columns'}, ...sections),
    ]),
  )
