export type Clipboard = {
  /** Puts a text where other apps can paste it from. */
  copy(text: string): void
}
