export type FeishuEvent = 'onFeishuLogin' | 'onFeishuLoginSuccess' | 'onFeishuLoginError' | 'onFeishuLoginCancel'
export type FeishuResult = {code?: string; [field: string]: unknown}

/** Sign-in through the Feishu app on the same phone. */
export type FeishuLogin = {
  isFeishuInstalled(): Promise<boolean>
  initFeishuLogin(appId: string): unknown
  setFeishuConfig(appId: string, deviceId: string, challengeMode: boolean, scopes: string[], language: string): unknown
  startFeishuLogin(): Promise<unknown>
  /** Returns the operation that ends the subscription. */
  listen(event: FeishuEvent, handler: (result: FeishuResult) => void): () => void
}
