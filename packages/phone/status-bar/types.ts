export type StatusBarStyle = 'light-content' | 'dark-content'

export type StatusBarControl = {
  setStyle(style: StatusBarStyle): void
  /** Lets the app draw under the bar; Android only. */
  setTransparent(): void
  height(): number
}
