/*
 * Gives the signature box its magnifier and the pad the picture of its close button.
 */
import {references} from '@tamo/common/assets/references'

export const pictures = references({magnify: ['icons/icon_magnify', 48, 48], close: ['images/close', 164, 164]})
