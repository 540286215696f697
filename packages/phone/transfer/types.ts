/** A file of the phone, with or without "file://"; with a range, only the bytes from `start` up to `end`. */
type FileBody = {path: string; range?: {start: number; end: number}}

/** A multipart form: the part "file", then the fields. It brings its own content type, with its boundary. */
export type FormBody = {file?: {path: string; name: string; type: string}; fields?: Record<string, string>}

export type TransferRequest = {
  method: 'POST' | 'PUT'
  url: string
  headers: Record<string, string>
  body?: string | FileBody | {form: FormBody}
}

/** Header names are in lower case. */
export type TransferReply = {status: number; headers: Record<string, string>; text: string}

/** Sends a request whose file never lies in memory. Fails only when no whole reply comes. */
export type Transfer = (request: TransferRequest) => Promise<TransferReply>

/** In bytes. Fails when there is no such file. */
export type SizeOf = (path: string) => Promise<number>
