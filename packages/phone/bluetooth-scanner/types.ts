/** The native module of the Bluetooth scanner. Its codes arrive as the device event "onEvent". */
export type BluetoothScannerModule = {
  /** iPhones: gives a text to show, or wants the Bluetooth permission requested, or neither. */
  checkPermissions(onMessage: (text: string) => void, onRequest: () => void): void
  /** By the device's id on Android, by its name on an iPhone. */
  connectPage(target: string): void
  closeConnect?(): void
}
