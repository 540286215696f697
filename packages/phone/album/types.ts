/** Copies a picture or film of the phone into its photo album. Fails on any other file. */
export type SaveToAlbum = (file: string) => Promise<unknown>
