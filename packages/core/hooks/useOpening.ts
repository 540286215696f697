import {useChanges} from './useChanges'

/**
 * Tells apart, as a key, for whom a selection screen is open: a second field, tapped before the screen covers it, only
 * changes the route's parameters, and must not get the first one's picks.
 */
export const useOpening = (params: unknown) => useChanges(params)
