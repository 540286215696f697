/*
 * Wraps the native Feishu module in a fixed set of operations, which the sign-in manager receives
 * as its hooks. Set-up and configuration go straight through with defaults filled in, starting
 * first checks that Feishu is installed, and listening maps handler names to native event names.
 */
import {feishuLogin} from '@tamo/phone/feishu'
import type {GivenRecord} from '@tamo/theme/entries'
import {showToast} from '@tamo/theme/floating'
import type {FeishuSuccess} from './FeishuCallbackManager'

type FeishuConfig = {
  appId: string
  deviceId?: string
  challengeMode?: boolean
  scopes?: string[]
  language?: string
}

type Handlers = {
  onLogin?(result: GivenRecord): void
  onLoginSuccess?(result: FeishuSuccess): void
  onLoginError?(result: GivenRecord): void
  onLoginCancel?(result: GivenRecord): void
}

const events = {
  onLogin: 'onFeishuLogin',
  onLoginSuccess: 'onFeishuLoginSuccess',
  onLoginError: 'onFeishuLoginError',
  onLoginCancel: 'onFeishuLoginCancel',
} as const

const ownIds = ['contact:user.employee_id:readonly', 'contact:user.id:readonly']

const operations = {
  // A check that fails counts as not installed, so the person sees the toast instead of an error.
  checkFeishuInstalled: () => feishuLogin.isFeishuInstalled().catch(() => false),
  initFeishuLogin: (appId: string) => feishuLogin.initFeishuLogin(appId),
  setFeishuConfig({appId, deviceId = '', challengeMode = true, scopes = ownIds, language = 'zh'}: FeishuConfig) {
    return feishuLogin.setFeishuConfig(appId, deviceId, challengeMode, scopes, language)
  },
  // Gives false after the toast; a rejection by the native start reaches the caller.
  async startFeishuLogin() {
    if (await operations.checkFeishuInstalled()) return feishuLogin.startFeishuLogin()
    showToast('请先安装飞书应用')
    return false
  },
  /** Returns the operation that ends all of the subscriptions. */
  addFeishuLoginListeners(handlers: Handlers) {
    // Handlers that were left out subscribe to nothing: with two given, `ends` holds two entries.
    const ends = Object.entries<Handlers['onLogin']>(handlers).flatMap(([name, handler]) =>
      handler ? feishuLogin.listen(events[name as keyof Handlers], handler) : [],
    )
    return () => {
      for (const end of ends) end()
    }
  },
}

export type FeishuHooks = typeof operations

/**
 * Returns the same object at each render, so an effect that depends on it does not run again.
 */
export const useFeishuLogin = (): FeishuHooks => operations
