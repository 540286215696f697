/** The map provider's location service. Both operations answer with JSON texts, and either may fail. */
export type LocationSdk = {
  /** On Android a record with one-letter keys. */
  getLocation(): Promise<string | undefined>
  reverseGeocode(longitude: number, latitude: number): Promise<string | undefined>
}

export type LocationPermission = {
  isGranted(): Promise<boolean>
  /** Has Android ask for whatever is missing; an iPhone asks by itself. */
  request(): Promise<void>
}
