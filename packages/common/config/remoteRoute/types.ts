import type {PictureReference} from '@tamo/common/assets'
import type {HasAuthSpec} from '@tamo/core/permissions'

/** One screen of a remote application. Every entry is a screen; those without `hiddenMenu` are also a tile. */
export type ApplicationEntry = {
  /** Title of the workbench group that the entry belongs to. */
  moduleName: string
  name: string
  /** "RemoteApp" + application + "." + screen. */
  route: string
  /** An address when `source` is "remote". */
  image?: PictureReference | string
  /** Who sees the tile; nobody does without it. */
  isHasAuth?: HasAuthSpec
  hiddenMenu?: boolean
  /** System whose application serves the screen, where that is another one. */
  RemoteAppKey?: string
  /** System that the rights of `isHasAuth` and `hide` have to belong to. */
  appType?: string
  /** Holders of this right see a newer tile instead. */
  hide?: HasAuthSpec
  /** Another entry registers the same screen. */
  hiddenStack?: boolean
  createTime?: string
  source?: 'remote'
}

export type ApplicationFields = Record<string, ApplicationEntry[]>

/** Groups of one system in the workbench; an entry belongs to the group whose title is its `moduleName`. */
export type TabGroups = {application: {key: string; title: string}[]}

export type SystemEntry = {name: string; value: string; image?: PictureReference | string; source?: 'remote'}

/** A titled card of a home tab's menu, built in or from the bundle store. */
export type RemoteTabGroup<Entry> = {title: string; children: Entry[]}

export type HrsTabEntry = {
  moduleName: string
  name: string
  image?: PictureReference | string
  route?: string
  /** Key of a web page, in place of a route. */
  routeKey?: string
  params?: Record<string, unknown>
  isHasAuth?: HasAuthSpec
  source?: 'remote'
}

export type BiTabEntry = {
  title: string
  subTitle?: string
  icon?: PictureReference | string
  route?: string
  isHasAuth?: HasAuthSpec
  /** System that the right has to belong to; heeded in the built-in menu only. */
  appType?: string
  source?: 'remote'
}
