import type {KeepKeysIn} from './types'

/** A phone moves the focus by itself. */
export const keepKeysIn: KeepKeysIn = () => () => {}
