/*
 * Makes the login pictures' references once, when the module is first loaded.
 */
import {loginPictures} from '@tamo/common/assets/loginPictures'
import {references} from '@tamo/common/assets/references'

export const pictures = references(loginPictures)
