/** The viewer fills its parent. It fetches the file anew each time, and refuses certificates that the phone doesn't trust. */
export type PdfViewProps = {
  url: string
  onLoad(): void
  /** The file can't be fetched, or is no PDF that can be shown. */
  onError(error: unknown): void
}
