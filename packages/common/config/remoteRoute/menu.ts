import type {images, PictureReference} from '@tamo/common/assets'
import type {HasAuthSpec} from '@tamo/core/permissions'
import type {ApplicationEntry} from './types'

/** Key of a picture, or one that is not among the `images`. */
type MenuPicture = keyof typeof images | PictureReference

type Row = Omit<ApplicationEntry, 'moduleName' | 'image' | 'source'> & {image?: MenuPicture}
type More = Partial<Omit<Row, 'route' | 'name' | 'isHasAuth'>>

/** What `RemoteAppKey` and `appType` say here holds for every entry of the group that says nothing else. */
export type MenuGroup = Pick<ApplicationEntry, 'moduleName' | 'RemoteAppKey' | 'appType'> & {entries: Row[]}

/** Without a right nobody sees it. */
export const tile = (
  route: string,
  name: string,
  image: MenuPicture | undefined,
  isHasAuth: HasAuthSpec | undefined,
  more?: More,
): Row => ({
  route,
  name,
  image,
  isHasAuth,
  ...more,
})

/** A screen without a tile; it shows the picture of the entry before it, unless it brings its own. */
export const page = (route: string, name: string, isHasAuth?: HasAuthSpec, more?: More): Row => ({
  route,
  name,
  isHasAuth,
  hiddenMenu: true,
  ...more,
})

export const anyOf = (...children: HasAuthSpec[]): HasAuthSpec => ({op: 'or', children})
