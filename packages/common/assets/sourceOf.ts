import type {ImageURISource} from 'react-native'
import type {PictureReference} from './references'

/** A delivered menu gives its pictures as addresses; what lies at one never changes. */
export const sourceOf = (picture?: PictureReference | string): ImageURISource | undefined =>
  typeof picture === 'string' ? {uri: picture, cache: 'force-cache'} : picture
