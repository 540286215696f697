/** An iPhone's native module. */
export type ScreenRotation = {
  rotateScreenToDirection(direction: 'Right'): void
  /** Back to portrait. */
  resetScreenDirection(): void
}

export type ScreenOrientation = {
  toLandscape(): void
  toPortrait(): void
  /** Hears every turn, whoever caused it. Returns the operation that ends the subscription. */
  listen(listener: (landscape: boolean) => void): () => void
}
