/** What the home page gives each of its modules. */
export type ModuleProps = {
  /** The module's settings in the layout. They come from outside: any field may be missing. */
  customerData: Record<string, unknown>
}
