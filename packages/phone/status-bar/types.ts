export type StatusBarStyle = 'light-content' | 'dark-content'

export type StatusBarControl = {
  setStyle(style: StatusBarStyle): void
  /** Lets the app draw under the bar; Android only. */
  setTransparent(): void
  /** Shows the bar in this look until the returned operation is called; only Android has a colour. */
  paint(style: StatusBarStyle, color: string, more?: {animated: boolean; translucent: boolean}): () => void
  height(): number
}
