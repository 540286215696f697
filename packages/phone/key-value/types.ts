/** The app's one persistent store of texts. Reads and writes take effect in the order of the calls. */
export type KeyValueStore = {
  getItem(key: string): Promise<string | null>
  setItem(key: string, text: string): Promise<void>
  removeItem(key: string): Promise<void>
  getAllKeys(): Promise<string[]>
  clear(): Promise<void>
}
