import type {AuthModel} from '@tamo/core/session'
import type {Settings} from '@tamo/core/settings'
import type {Source} from '@tamo/phone/push/service/records.web'
import type {Obstacle} from './elements'

declare const __SETTINGS__: Settings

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
  oneTapPage(): {open: boolean}
  openLink(address: string): void
  /** Once a home has been shown. */
  openNotice?(source: Source, text: string): void
  openRoute(route: string, params?: object): boolean
  pressBack(): boolean
  /** Once a web page has been opened. */
  raiseNativeEvent?(fields?: object): boolean
  /** Once the chat application runs. */
  receiveMessage?(): void
  /** Once somebody has signed in. */
  refreshMenus?(): void
  restart(): void
  scan?(code: string): void
  scannerReady?(): boolean
  /** Once a Bluetooth page has been opened. */
  scanByBluetooth?(code: string): boolean
  setFeishu(feishu: Social): void
  setWeChat(weChat: Social): void
  /** Once a scanner has been opened. */
  showCode?(text: string): boolean
  /** Once the login page stands. */
  signIn?(company: string, account: string, password: string): void
  /** Once the login page has looked for WeChat. */
  weChat?(): Social
}

type App = {phone?: Knobs; authModel?: AuthModel}

export const settings = __SETTINGS__
export const frame = document.getElementById('app') as HTMLIFrameElement

/** Empty while the app starts, after it has ended, and where the browser shows an error in its place. */
export const app = () => (frame.contentDocument ? (frame.contentWindow as unknown as App) : {})
export const phone = () => app().phone as Knobs

/** Opens an app that has ended, too. */
export const restart = () => {
  frame.src = '/app/'
}

export const notRunning: Obstacle = () => !phone()?.openRoute && '应用没有运行'
export const signedOut: Obstacle = () => notRunning() || (!app().authModel?.isLoggedIn && '登录后可用')
