type Size = {width: number; height: number}

export type WantedSize = Partial<Size> & {
  /** `width` holds for a picture that lies, `height` for one that stands. */
  fitable?: boolean
}

/** The size at which a picture is drawn; until it has loaded, the wanted one. */
export function computeSize({width, height, fitable}: WantedSize, picture?: Size): Size {
  if (picture) {
    const ratio = picture.width ? picture.height / picture.width : 0
    const stands = picture.height > picture.width
    if (width && !(fitable && stands)) return {width, height: ratio * width}
    if (height && (!fitable || stands)) return {width: ratio ? height / ratio : 0, height}
  }
  return {width: width ?? 10, height: height ?? 10}
}
