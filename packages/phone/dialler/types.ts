export type Dialler = {
  /** Shows the number in the system's app for calls. Fails where there is none. */
  dial(number: string): Promise<unknown>
}
