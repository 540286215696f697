/** The phone's protected store, the only place for passwords and keys. */
export type Credentials = {
  get(name: string): Promise<string | null>
  set(name: string, secret: string): Promise<void>
  remove(name: string): Promise<void>
}
