import {entriesIn, type GivenList} from '@tamo/theme/entries'

let count = 0

/** Unique within one run of the app; never stored. */
export const uId = () => `uId${++count}`

/** The lines of a list, each with an id of its own. */
export const generateUidList = <T extends object>(lines: GivenList<T>) =>
  entriesIn(lines).map(line => ({...line, uId: (line as {uId?: string}).uId || uId()}))
