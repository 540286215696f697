export type AppStateName = 'active' | 'inactive' | 'background'

export type AppStateSource = {
  current(): AppStateName
  /** Returns the operation that ends the subscription. */
  listen(listener: (state: AppStateName) => void): () => void
}
