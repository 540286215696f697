import type {GivenRecord} from '@tamo/theme/entries'

/** What Feishu tells once somebody has agreed there. */
export type FeishuSuccess = GivenRecord & {code: string}

type Callback<Result = FeishuSuccess> = (result: Result) => unknown

/** Feishu may report one sign-in through several subscriptions; the first report within this time counts. */
const pause = 100

/** Hands each result of Feishu to one callback. Remote applications register their own to take it from the host. */
export class FeishuCallbackManager {
  private static instance?: FeishuCallbackManager
  static getInstance() {
    FeishuCallbackManager.instance ??= new FeishuCallbackManager()
    return FeishuCallbackManager.instance
  }

  callbacks = new Map<string, Callback>()
  lastCallbackId: string | null = null
  callbackTimeout: ReturnType<typeof setTimeout> | null = null
  isProcessing = false

  getCallbackPriority(id: string) {
    if (/remote|child/.test(id)) return 10
    return /host|main/.test(id) ? 5 : 0
  }

  registerCallback<Result = FeishuSuccess>(id: string, callback: Callback<Result>, priority = 0) {
    this.callbacks.set(id, callback as Callback)
    // The present target counts by its name, not by the priority that it was registered with.
    if (this.lastCallbackId === null || priority > this.getCallbackPriority(this.lastCallbackId)) {
      this.lastCallbackId = id
    }
  }

  unregisterCallback(id: string) {
    this.callbacks.delete(id)
    if (this.lastCallbackId === id) this.lastCallbackId = [...this.callbacks.keys()].at(-1) ?? null
  }

  handleLoginSuccess(result: GivenRecord) {
    if (this.isProcessing) return
    this.isProcessing = true
    this.cancel()
    this.callbackTimeout = setTimeout(() => this.executeCallback(result), pause)
  }

  async executeCallback(result: GivenRecord) {
    const callback = this.callbacks.get(this.lastCallbackId ?? '')
    this.isProcessing = false
    if (!callback) return console.warn('没有可用的飞书登录回调处理器')
    try {
      await callback(result as FeishuSuccess)
    } catch (error) {
      console.warn('Feishu callback:', (error as Error).message)
    }
  }

  clearAllCallbacks() {
    this.callbacks.clear()
    this.lastCallbackId = null
    this.isProcessing = false
    this.cancel()
  }

  getStatus() {
    return {
      callbackCount: this.callbacks.size,
      lastCallbackId: this.lastCallbackId,
      isProcessing: this.isProcessing,
      callbackIds: [...this.callbacks.keys()],
    }
  }

  private cancel() {
    if (this.callbackTimeout) clearTimeout(this.callbackTimeout)
    this.callbackTimeout = null
  }
}

export const feishuCallbackManager = FeishuCallbackManager.getInstance()

globalThis.__TAMO_FeishuCallbackManager__ = feishuCallbackManager
