export type PhoneKind = 'android' | 'ios'

export type DeviceFacts = {
  /** Hardware model identifier, the same on all phones of one model. */
  deviceId: string
  systemName: string
  systemVersion: string
  model: string
  brand: string
  uniqueId(): Promise<string>
  deviceName(): Promise<string>
}
