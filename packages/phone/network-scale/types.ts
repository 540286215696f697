/** Weights in kilograms, `weight` without the tare. `status` is one of the scale's codes; 0 is a good weight. */
export type Weight = {status: number; weight: number; tare: number; unitPrice: number; totalPrice: number}

export type ScanReport = {type?: string; ipAddress?: string; deviceName?: string; rawData?: string; message?: string}

export type ScaleEvents = {
  /** 1 is connected. */
  onScaleConnectionChanged: {status: number}
  onWeightUpdate: Weight
  onScaleScanResult: ScanReport
  /** "started", or how the scan has ended. */
  onScaleScanStatus: {status: string}
  ERRORLOG: unknown
}

/** The native module of the Ariva-S scale, on Android. It holds one connection for the whole app. */
export type ScaleModule = {
  /** May be called again and again; each time the events tell how the connection stands. */
  initializeScale(): Promise<void>
  /** Completes when the scan has begun. */
  startScan(seconds: number): Promise<void>
  stopScan(): Promise<void>
  /** Gives up an earlier connection without an event. Fails at once, or the connection event tells the outcome. */
  connectToScale(ipAddress: string): Promise<void>
  disconnectScale(): Promise<void>
  setPrice(price: number): Promise<void>
  setTare(tare: number): Promise<void>
  zeroScale(): Promise<void>
  tareScale(): Promise<void>
  clearTare(): Promise<void>
  getWeightInfo(): Promise<Weight>
  getConnectionStatus(): Promise<{isConnected: boolean; ipAddress?: string}>
  getScanStatus(): Promise<{isScanning: boolean}>
}

/** Returns the operation that ends the subscription. */
export type OnScaleEvent = <Name extends keyof ScaleEvents>(
  name: Name,
  listener: (payload: ScaleEvents[Name] | undefined) => void,
) => () => void
