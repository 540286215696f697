import {images} from '@tamo/common/assets'
import {sourceOf} from '@tamo/common/assets/sourceOf'
import type {ApplicationEntry} from '@tamo/common/config/remoteRoute'
import {Image, type ImageStyle} from 'react-native'

type ApplicationPictureProps = Pick<ApplicationEntry, 'image' | 'source'> & {style: ImageStyle}

/** A general picture stands in where an application has none, and while a delivered one loads. */
export const ApplicationPicture = ({image, source, style}: ApplicationPictureProps) => (
  <Image
    source={sourceOf(image) ?? images.suppplierManage}
    defaultSource={source === 'remote' ? images.suppplierManage : undefined}
    resizeMode="contain"
    style={style}
  />
)
