import type {DownloadProgress} from '../updater/types'

/** Those that the native side emits. */
type NativeEvents = {
  /** A scanner has read a code, or the goods' id of a trace code. */
  onEvent: {code?: string; item_id?: unknown} | undefined
  /** Truthy when the Bluetooth scale has connected. */
  saidConnectStatus: unknown
  /** The native side has something to tell the open web pages. */
  NATIVETORNONNOFIFICATION: object | undefined
  /** The native site map wants a follow-up added; `data` is a record or its JSON text. */
  BUSINESS_DISTRICT_FOLLOW_RECORD: {data?: unknown} | undefined
  /** The native updater's, while a package is on its way. */
  downloadProgress: DownloadProgress
  /** An opened notification of a vendor channel, as a record or its JSON text. */
  onSysNoticeOpened: string | object
  onDeviceShake: undefined
  /** Each press of a hardware key. */
  keyboardEvent: {keyCode?: number} | undefined
}

/** Every device event that the app knows, with what it carries. Whoever brings a new one adds it here. */
export type DeviceEvents = NativeEvents & {
  /**
   * Signs the person out. Whatever finds a reason to, announces it; one listener does it. What they were writing stays
   * for them when they haven't asked for it.
   */
  logOut: {keepsDrafts: true} | undefined
  /** The scripts end as they should: the app starts them afresh, or the browser leaves its page. */
  appEnds: undefined
  /** Something has failed, and the app goes on. Carries what was thrown. */
  fault: unknown
  requestFeishuLogin: undefined
  /** Shows or hides the overlay that locks the app. */
  loadingOverlay: boolean

  /** A tab of the home was pressed; carries its key. */
  tabPressAnimation: string
  /** Brings the home to its workbench. */
  jumpStaging: undefined
  DrawerOpened: undefined
  /** Lets the person change to another of their stores. */
  chooseStore: undefined
  /** The home is in sight again: its modules ask anew. */
  NoticeRefresh: undefined
  MessageRefresh: undefined
  waitHandleRefresh: undefined
  /** The store may have changed: the delivery counters ask anew. */
  DepartDocumenRefresh: undefined
  /** The person's e-sign certification may have changed. */
  TMSCheckRefresh: undefined
  BoardRefresh: undefined
  /** Whether the picking tasks' font size follows the system's now. */
  WMSFontRefresh: boolean
  /** The web page for the drawer around the caller. */
  h5PageOnChange: {pathName: string; appType: string}

  /** A photo of the series shooting has been uploaded. */
  SHOP_UPLOAD_IMAGE: unknown

  /** The unread announcements, from a remote application. */
  updateNotice: unknown[] | null | undefined

  /** A downloaded native package may have come or gone. */
  appDownload: true

  /** What the chat receives, as it came. */
  'im-mqtt': {payloadString: string}
  /** The chat has changed its rooms. */
  'im-mqtt__UnreadMessagesLen': undefined
}
