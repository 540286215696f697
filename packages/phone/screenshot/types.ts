export type ScreenshotSwitch = {
  /** Allows or forbids screenshots of the whole app. */
  setScreenShotShouldEnable(enable: boolean): Promise<void>
}
