/** Opens the system's sheet that hands a text to another app. */
export type ShareText = (message: string) => Promise<unknown>
