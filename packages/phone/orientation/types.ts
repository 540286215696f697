/** An iPhone's native module. */
export type ScreenRotation = {
  rotateScreenToDirection(direction: 'Right'): void
  /** Back to portrait. */
  resetScreenDirection(): void
}

export type ScreenOrientation = {
  toLandscape(): void
  /** Holds a phone upright. What is larger stands as it was put up, and only gets back what was turned. */
  toPortrait(): void
  /** Hears every turn, whoever caused it. Returns the operation that ends the subscription. */
  listen(listener: (landscape: boolean) => void): () => void
}
