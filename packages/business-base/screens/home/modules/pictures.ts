/*
 * Passes the module pictures through `references` once, on import, for the modules to share.
 */
import {modulePictures} from '@tamo/common/assets/modulePictures'
import {references} from '@tamo/common/assets/references'

export const pictures = references(modulePictures)
