export {type ListNames, listIn, setListIn} from './model'

export type ChoiceRule<T> = {
  /** The most that may be chosen; none or 0: any number. */
  limit?: number
  /** Whether a press on what is chosen takes it out. */
  clearable?: boolean
  same?: (chosen: T, pressed: T) => boolean
}

const identical = <T>(chosen: T, pressed: T) => chosen === pressed

/**
 * Several choices after a press, in the order in which they were made. Whatever is no list counts as nothing chosen.
 * A press that changes nothing gives back the very list.
 */
export function toggled<T>(
  chosen: readonly T[] | null | undefined,
  pressed: T,
  {limit, clearable = true, same = identical}: ChoiceRule<T> = {},
) {
  const list = (Array.isArray(chosen) ? chosen : []) as T[]
  if (list.some(entry => same(entry, pressed))) return clearable ? list.filter(entry => !same(entry, pressed)) : list
  return limit && limit > 0 && list.length >= limit ? list : [...list, pressed]
}

/** One choice after a press. */
export const picked = <T>(
  chosen: T | undefined,
  pressed: T,
  {clearable = false, same = identical}: Omit<ChoiceRule<T>, 'limit'> = {},
) => (clearable && chosen !== undefined && same(chosen, pressed) ? undefined : pressed)
