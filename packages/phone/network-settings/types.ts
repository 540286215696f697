export type NetworkSettingsModule = {
  /** Leaves the app for the system's network settings. */
  goToNetworkSettings(): void
}
