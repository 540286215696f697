export type ScreenOrientation = {
  toLandscape(): void
  toPortrait(): void
  /** Hears every turn, whoever caused it. Returns the operation that ends the subscription. */
  listen(listener: (landscape: boolean) => void): () => void
}
