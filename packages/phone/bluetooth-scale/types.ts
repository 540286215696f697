/** The native module of the Bluetooth scale, Android only. It answers by the device event "saidConnectStatus". */
export type BluetoothScaleModule = {
  initDataListener(): void
  scanSaid(): void
  connectSaid(id: string): void
  disconnectSaid(id?: string): void
}
