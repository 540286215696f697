export type StatusBarStyle = 'light-content' | 'dark-content'

export type StatusBarControl = {
  setStyle(style: StatusBarStyle): void
  /** Android only. */
  setColor(color: string): void
  setHidden(hidden: boolean): void
  /** Lets the app draw under the bar, which is clear unless it gets a colour; Android only. */
  setTransparent(color?: string): void
  /** Shows the bar in this look until the returned operation is called; only Android has a colour. */
  paint(style: StatusBarStyle, color: string, more?: {animated: boolean; translucent: boolean}): () => void
  height(): number
}
