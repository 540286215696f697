/** Copies a picture file of the phone into its photo album. */
export type SaveToAlbum = (file: string) => Promise<unknown>
