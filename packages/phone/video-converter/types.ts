/** Writes an MP4 copy of a film under `name` and ".mp4"; nothing when it can't. Paths are without "file://". */
export type ConvertToMp4 = (path: string, name: string) => Promise<{path: string; size: number} | undefined>
