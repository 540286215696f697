import {pickers} from '@tamo/phone/pickers'
import {getMimeType, getUrlMineType, isImage, isVideo} from './kinds'

function filterOf(entry: string) {
  const named = pickers.documentTypes
  const suffix = getUrlMineType(entry).toLowerCase()
  if (isImage(suffix)) return named.images
  if (isVideo(suffix)) return named.video
  const name = suffix.slice(1)
  return (Object.hasOwn(named, name) && named[name]) || getMimeType(suffix)
}

/** The document picker's filters for these suffixes; one that it has no filter for is left out. */
export const getDocmentTypes = (allowed: string[]) => [...new Set(allowed.flatMap(entry => filterOf(entry) ?? []))]
