export type Network = {
  isConnected(): Promise<boolean>
  /** Calls at once with the present state, then on every change. Returns the operation that ends it. */
  listen(listener: (connected: boolean) => void): () => void
  /** Shows the system's own page about networks. */
  openSettings(): void
}
