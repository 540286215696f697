export type Links = {
  /** The link that opened the app, if one did. */
  initial(): Promise<string | null>
  /** Links that arrive while the app runs. Returns the operation that ends the subscription. */
  listen(listener: (address: string) => void): () => void
  /** Opens an address outside the app. Fails where nothing can open it. */
  open(address: string): Promise<void>
}
