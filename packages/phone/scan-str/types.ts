/** The native module of handheld scanners, which can also end the app. */
export type ScanStrModule = {
  onPause(): void
  onResume(): void
  killAppProcess(): void
}
