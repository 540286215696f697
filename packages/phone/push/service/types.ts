export type NoticeChannel = {
  id: string
  name: string
  description: string
  importance: number
  allowBubbles: boolean
  light: boolean
  showBadge: boolean
  vibration: boolean
  /** Milliseconds. */
  vibrationPattern: number[]
}

/** The running push service. Apart from the binding, which a sign-out needs before any home has been shown. */
export type PushService = {
  start(appKey: string, appSecret: string): Promise<unknown>
  /** iOS. */
  showInForeground(shown: boolean): Promise<unknown>
  /** Android. */
  startVendorChannels(): Promise<{code?: string; errorMsg?: string}>
  /** Android. */
  createChannel(channel: NoticeChannel): Promise<unknown>
  /** On iOS the notification is the payload; on Android its `extra` holds the payload as JSON text. */
  onOpened(callback: (notification?: Record<string, unknown>) => void): void
}

/** Android's vendor channels. Notifications are JSON texts. */
export type ThirdPush = {
  /** Hands over only the next one that is opened, and none twice: it is called anew after each. */
  onSysNoticeOpened?(callback: (text: string) => void): void
  /** The one that started the app, or the empty text. */
  getInitialNotice?(): Promise<string>
}

/** iOS keeps the notification that opened the app until it is cleaned; `code` 0 with `data` is its JSON text. */
export type NotificationCenter = {
  pushRemoteNotificationEvent(
    name: 'getLastRemoteNotification' | 'cleanLastRemoteNotification',
    callback: (error: unknown, result?: {code?: number; data?: string}) => void,
  ): void
}
