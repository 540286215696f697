/** A device as a search reports it: plain fields only, so that it can be stored. Either may be missing. */
export type BluetoothDevice = {id?: string | null; name?: string | null}

export type ScanError = Error & {errorCode?: number}

/** The LE client's code for it: Android may refuse to scan while the phone's location is switched off. */
export const isLocationOff = (error: ScanError) => error.errorCode === 601

export type Bluetooth = {
  isPoweredOff(): Promise<boolean>
  /** Android asks the person; answers whether Bluetooth is on afterwards. */
  switchOn(): Promise<boolean>
  /** Bluetooth LE: reports every advertisement, until what it returns is called. */
  scan(report: (error: ScanError | null, device: BluetoothDevice | null) => void): () => void
  /** Classic discovery, Android only: the devices heard until it ends or is cancelled. Needs the permission. */
  discover(): Promise<BluetoothDevice[]>
  cancelDiscovery(): Promise<void>
}
