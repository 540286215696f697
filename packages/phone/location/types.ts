/** The map provider's location service. Both operations answer with JSON texts, and either may fail. */
export type LocationSdk = {
  /** On Android a record with one-letter keys. */
  getLocation(): Promise<string | undefined>
  reverseGeocode(longitude: number, latitude: number): Promise<string | undefined>
}
