let count = 0

/** Unique within one run of the app; never stored. */
export const uId = () => `uId${++count}`

/** The lines of a list, each with an id of its own. */
export const generateUidList = <T extends {uId?: string}>(lines: readonly T[]) =>
  lines.map(line => ({...line, uId: line.uId || uId()}))
