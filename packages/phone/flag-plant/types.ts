/** The native site map's end of the follow-up records that it asks the app for. */
export type FlagPlantModule = {
  /** Returns to the map with the record that it had sent. */
  goBack(action: string, record: object): void
}
