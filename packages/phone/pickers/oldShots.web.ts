import type {Pickers} from './types'

/** A browser keeps no shot beyond the page. */
export const removeOldShots: Pickers['removeOldShots'] = async () => {}
