/** Page statistics of the app. */
export type Analytics = {
  UMInit(): void
  profileSignInWithPUID(id: string): void
  profileSignOff(): void
  /** Android's word for an opened page; iOS has `onPageBegin`. */
  onPageStart(name: string): void
  onPageBegin(name: string): void
  onPageEnd(name: string): void
}
