/** Android: the request itself answers. The native side registers the app. */
export type WeChatSdk = {
  isWXAppInstalled(): Promise<boolean>
  /** Fails with an error whose `code` is the text "-2" when the person cancels. */
  sendAuthRequest(scope: string, state: string): Promise<{code: string}>
}

export type WeChatListeners = {
  onSuccess(result: {code: string}): void
  onError(message: string): void
  onCancel(): void
}

/** iOS: the app registers first, and the answer to a request comes to the listeners. */
export type WeChatLogin = {
  registerApp(appId: string, universalLink: string): Promise<boolean>
  isInstalled(): Promise<boolean>
  sendAuthRequest(): Promise<unknown>
  /** Returns the operation that ends the subscriptions. */
  addListeners(listeners: WeChatListeners): () => void
}
