/*
 * Joins the announcement "requestFeishuLogin" to the Feishu SDK and the SDK's result to the app's
 * own sign-in. The hooks start Feishu; a success goes to `feishuCallbackManager`, which hands it
 * after a short pause to the callback registered here, and that passes the code to `socialLogin`.
 * Hooks and `socialLogin` arrive separately, and both are needed: without hooks a request only
 * logs a warning.
 */
import {BuildConfig} from '@tamo/core/settings'
import {on} from '@tamo/phone/events'
import {socialType} from '../socialLogin'
import {feishuCallbackManager} from './FeishuCallbackManager'
import type {FeishuHooks} from './useFeishuLogin'

type SocialLogin = (proof: {code: string; type: string}) => unknown

/** Starts a Feishu sign-in whenever any part of the app announces "requestFeishuLogin". */
export class FeishuLoginManager {
  private static instance?: FeishuLoginManager
  static getInstance() {
    FeishuLoginManager.instance ??= new FeishuLoginManager()
    return FeishuLoginManager.instance
  }

  isInitialized = false
  socialLogin: SocialLogin | null = null
  feishuHooks: FeishuHooks | null = null
  loginRequestListener: (() => void) | null = null
  callbackId = 'host_feishu_callback'
  private stopListening?: () => void

  setFeishuHooks(hooks: FeishuHooks) {
    this.feishuHooks = hooks
    this.setupFeishuLogin()
  }

  /**
   * Runs again whenever hooks are set. The earlier subscriptions end before new ones begin;
   * otherwise the old listeners would go on reporting beside the new.
   */
  setupFeishuLogin() {
    const hooks = this.feishuHooks
    if (!hooks) return console.warn('Feishu sign-in is not set up')
    const appId = BuildConfig.FEISHU_APP_ID
    hooks.initFeishuLogin(appId)
    hooks.setFeishuConfig({appId, challengeMode: true, language: 'zh'})
    this.stopListening?.()
    this.stopListening = hooks.addFeishuLoginListeners({
      onLoginSuccess: result => feishuCallbackManager.handleLoginSuccess(result),
      onLoginError: () => console.warn('Feishu sign-in failed'),
      onLoginCancel: () => console.log('Feishu sign-in cancelled'),
    })
  }

  /**
   * Takes effect once until `destroy`: a second call keeps the first `socialLogin` and adds no
   * second listener, which would start Feishu twice for one request.
   */
  initialize(socialLogin: SocialLogin) {
    if (this.isInitialized) return console.log('Feishu sign-in is initialised already')
    this.socialLogin = socialLogin
    this.isInitialized = true
    this.loginRequestListener = on('requestFeishuLogin', () => this.startLogin())
    // Priority 5 makes this the target if there is none yet, but does not displace a callback
    // whose id contains "remote" or "child", as those count 10.
    feishuCallbackManager.registerCallback(
      this.callbackId,
      ({code = ''}) => this.socialLogin?.({code, type: socialType.FEISHU}),
      5,
    )
  }

  async startLogin() {
    if (!this.feishuHooks) return console.warn('Feishu sign-in is not set up')
    try {
      await this.feishuHooks.startFeishuLogin()
    } catch (error) {
      console.warn('Feishu sign-in did not start:', (error as Error).message)
    }
  }

  /**
   * Clears the flag along with the hooks, so a later start needs both `setFeishuHooks` and
   * `initialize` again.
   */
  destroy() {
    this.stopListening?.()
    this.loginRequestListener?.()
    this.loginRequestListener = null
    feishuCallbackManager.unregisterCallback(this.callbackId)
    this.isInitialized = false
    this.socialLogin = null
    this.feishuHooks = null
  }
}

export const feishuLoginManager = FeishuLoginManager.getInstance()

export const setFeishuLoginHooks = (hooks: FeishuHooks) => feishuLoginManager.setFeishuHooks(hooks)
