import {create} from '../stores'

/** Whether a tile is held. A list around a grid turns its `scrollEnabled` off meanwhile: iOS would scroll under it. */
export const useTileHeld = create(() => false)
