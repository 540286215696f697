/*
 * Gives an attachment's icon by the kind that `iconKindOf` finds for its address.
 */
import {filePictures} from '@tamo/common/assets/modulePictures'
import {references} from '@tamo/common/assets/references'
import {iconKindOf} from '@tamo/core/file-kinds'

const icons = references(filePictures)

export const getFileIconPath = (url: string) => icons[iconKindOf(url)]
