/*
 * Draws the picture dialog, finding its picture in two steps: `type` gives a key through
 * `modalTopImage`, and that key gives the image.
 */
import {images} from '@tamo/common/assets'
import {modalTopImage} from '@tamo/core/enums'
import {PictureModal, type PictureModalProps} from '../XModal/PictureModal'

type XNewModalProps = PictureModalProps & {type?: keyof typeof modalTopImage}

export function XNewModal({type = 'tip', ...modal}: XNewModalProps) {
  return <PictureModal {...modal} picture={images[modalTopImage[type]]} />
}
