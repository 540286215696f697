export type Dialler = {
  /** Whether the system says that it has an app for this number. */
  canDial(number: string): Promise<boolean>
  /** Shows the number in that app. Fails where there is none. */
  dial(number: string): Promise<unknown>
}
