/** The native module of handheld scanners, which can also end the app. */
export type ScanStrModule = {
  /** Android: starts to receive the scanner's codes. May be called again and again. */
  startBoardcast(): void
  onPause(): void
  onResume(): void
  killAppProcess(): void
}
