export const pickFailure = (code: string) => Object.assign(new Error(code), {code})

export const cancelled = () => pickFailure('E_PICKER_CANCELLED')

export const isCancelled = (failure: unknown) => (failure as {code?: unknown} | null)?.code === 'E_PICKER_CANCELLED'

/** The library's own limit where none is named. */
export const usualMaxFiles = 5

export const unknownType = 'application/octet-stream'

/** A picker turns "IMG_1.HEIC" into a JPEG and "IMG_2.MOV" into an MP4: the name has to tell what is in the file. */
export function nameFor(mime: string, name: string) {
  const base = name.replace(/\.[^.]*$/, '')
  if (mime === 'image/jpeg' && !/\.jpe?g$/i.test(name)) return `${base}.jpg`
  if (mime === 'video/mp4' && !/\.mp4$/i.test(name)) return `${base}.mp4`
  return name
}
