import * as files from './pictures'
import {references} from './references'

export type {PictureReference} from './references'

/** Pictures on the remote-asset host, by key. */
export const images = references(files.images)
export const icons = references(files.icons)
