/** What the native map screens are opened with. Besides these fields it has one flag for each right on the map. */
export type NativeMapLaunchParams = {
  pointId?: number | string
  appproveParams?: object
  token?: string
  baseUrl: string
  companyId?: number | string
  userName?: string
  userId?: number | string
  environment: string
  /** Only for the site map itself. */
  queryHouseDoor?: boolean
}

/** The native screens of site development. */
export type SiteMap = {
  LookAMapPoint(point: object): void
  /** Plays the record's `url`. */
  NativeVideoPlayer(video: object): void
  OpenPointDetail(record: NativeMapLaunchParams): void
  OpenBusinessDetail(record: NativeMapLaunchParams): void
  OpenAMap(record: NativeMapLaunchParams): void
}

/** The native site map's end of the follow-up records that it asks the app for. */
export type FlagPlantModule = {
  /** Returns to the map with the record that it had sent. */
  goBack(action: string, record: object): void
}
