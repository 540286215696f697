import type {PhoneKind} from '@tamo/phone/device'
import {normalize} from '@tamo/theme/foundation'

/** Room for the status bar, or for the safe area's inset where the phone tells no such bar, and the row under it. */
export function barSize(phone: PhoneKind, statusBar: number, inset: number) {
  const top = normalize(statusBar || inset)
  const height = normalize(44) + top
  return phone === 'ios' ? {paddingTop: statusBar || inset + 8, minHeight: height} : {paddingTop: top, height}
}
