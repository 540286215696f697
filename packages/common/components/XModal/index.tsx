/*
 * Draws the picture dialog with the entry of `images` that `type` names, 'modalTip' by default.
 */
import {images} from '@tamo/common/assets'
import {PictureModal, type PictureModalProps} from './PictureModal'

type XModalProps = PictureModalProps & {type?: keyof typeof images}

export function XModal({type = 'modalTip', ...modal}: XModalProps) {
  return <PictureModal {...modal} picture={images[type]} />
}
