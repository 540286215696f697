/** What Android's download manager shows of a download. */
export type DownloadNotice = {description: string; mime: string}

export type FileSystem = {
  /** "downloads" is where a person finds a file again: Android's public directory, an iPhone's documents. */
  directory(name: 'cache' | 'documents' | 'downloads'): string
  exists(path: string): Promise<boolean>
  remove(path: string): Promise<void>
  /** `from` may be a content address of Android. */
  copy(from: string, to: string): Promise<void>
  /** For pictures only: the whole file lies in memory. */
  readBase64(path: string): Promise<string>
  writeBase64(path: string, content: string): Promise<void>
  /** Stores the body of the reply, whatever its status. With a notice, Android's download manager does it. */
  fetchInto(address: string, path: string, notice?: DownloadNotice): Promise<{status: number; path: string}>
  /** The document preview of an iPhone. */
  preview(path: string): Promise<void>
}
