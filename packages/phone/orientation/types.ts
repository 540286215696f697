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
  /**
   * Tells the app's navigation how the phone is to be held from now on. It hears what is asked here at once, since a phone
   * takes its time to turn, and what others have turned when it is done.
   */
  follow(follower: (landscape: boolean) => void): void
}
