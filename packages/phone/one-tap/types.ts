export type OneTapEvent = {code: number | string; token?: string; msg?: string}

/** Sign-in with the number of the phone's own card, on a page that the carrier's kit draws. */
export type OneTap = {
  EVENTS: {onTokenSuccess: string; onTokenFailed: string}
  init(key: string): Promise<unknown>
  /** Whether the carrier can tell the number on the present network. */
  checkEnvAvailable(): Promise<boolean>
  getOperatorType(): Promise<unknown>
  prefetch(): Promise<unknown>
  setUIConfig(settings: object): Promise<unknown>
  /** Opens the page. */
  onePass(): Promise<unknown>
  hideLoginLoading(): void
  quitLoginPage(): void
  addListener(event: string, handler: (event: OneTapEvent) => void): {remove(): void}
}
