/** The push service's idea of whom this phone belongs to. */
export type Push = {
  bindAccount(account: string): Promise<unknown>
  unbindAccount(): Promise<unknown>
  addAlias(alias: string): Promise<unknown>
  /** Aliases joined by ",". */
  listAlias(): Promise<{aliasList?: string}>
  removeAlias(alias: string): Promise<unknown>
}
