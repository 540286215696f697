import {useState} from 'react'

/** How often a property has been replaced since the first draw, be it by an equal record. */
export function useChanges(value: unknown) {
  const [seen, setSeen] = useState({value, changes: 0})
  if (Object.is(seen.value, value)) return seen.changes
  setSeen({value, changes: seen.changes + 1})
  return seen.changes + 1
}
