/*
 * Records the patches now in the folder, for `arePatchesLaid` to compare with later.
 */
import {notePatches} from './laid.mjs'

notePatches()
