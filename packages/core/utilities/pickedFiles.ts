import type {Given} from '@tamo/theme/entries'
import {deepCopy} from './records'

export type PickedFile = {path: string; filename?: string}

type Picked = {path?: string; uri?: string; mime?: string; type?: string; url?: string}

/** What an image or file picker gives, in the form that uploads and picture lists take. */
export function handleTransImage<T extends Given<Picked>>(picked: T) {
  const ending = (picked.mime || picked.type)?.split('/')[1]
  return {
    ...deepCopy(picked),
    filename: ending ? `${Date.now()}.${ending}` : String(Date.now()),
    path: picked.path || picked.uri,
    url: picked.url || '',
  }
}
