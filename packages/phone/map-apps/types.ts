export type MapApps = {
  /** Hands a link to the map app that it is meant for. Fails where that app is not installed. */
  open(link: string): Promise<void>
}
