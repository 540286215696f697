import type {ReactNode} from 'react'
import type {useStatusBar} from './useStatusBar'

/** Sends a message to the page that is shown. */
export type SendMessageToH5 = (method: string, data?: unknown) => void

/** What the operations know of the web-view page that they serve. */
export type PageContext = {
  /** The address with which the page was opened. */
  url: string
  /** The embedder's options for the sheet that picks files. */
  customPickerList?: unknown[]
  sendMessageToH5: SendMessageToH5
  /** Closes the screen that holds the page, once, and no other. */
  close(): void
  statusBar: Pick<ReturnType<typeof useStatusBar>, 'change' | 'replace'>
}

/** A family of operations, by the names with which pages ask for them. `data` comes from outside and may be anything. */
export type PageService = {
  operations: Record<string, (data: unknown) => unknown>
  /** Sheets and viewers that the operations open. */
  view?: ReactNode
  /** Runs in each page after it has loaded. */
  script?: string
}
