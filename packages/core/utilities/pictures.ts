import {textIn} from './fromOutside'

/** The address of one of the pictures in a goods record: its service writes a text with commas, a list, or file records. */
export function formatImages(pics: unknown, index: number) {
  const list: unknown[] = Array.isArray(pics) ? pics : textIn(pics).split(',')
  const picture = list[index]
  return textIn((picture as {url?: string} | undefined)?.url ?? picture).trim()
}
