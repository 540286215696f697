/*
 * Runs the patch noting of patches.mjs as a command.
 */
import {notePatches} from './patches.mjs'

notePatches()
