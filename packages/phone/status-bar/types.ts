export type StatusBarStyle = 'light-content' | 'dark-content'

/** Only Android has a colour, and lets the app draw under the bar or not. */
export type StatusBarLook = {style?: StatusBarStyle; color?: string; translucent?: boolean; hidden?: boolean}

export type StatusBarControl = {
  setStyle(style: StatusBarStyle): void
  /** Lets the app draw under the bar, which is clear; Android only. */
  setTransparent(): void
  /** Shows the bar in this look until the returned operation is called. What is left out stays as it is. */
  paint(look: StatusBarLook): () => void
  height(): number
}
