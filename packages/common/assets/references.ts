/*
 * Turns tables of file, width and height into pictures with full addresses, all under one folder
 * whose host is read from the settings once, when the module loads.
 */
import {settings} from '@tamo/core/settings'

export interface PictureReference {
  uri: string
  width: number
  height: number
  scale: 1
}

export const folder = `${settings.remoteAssetsUrl}/host-app-tamo/remote-assets/prod/assets/packages/common/src/assets`

type PictureFile = readonly [file: string, width: number, height: number]

export function references<Key extends string>(table: Record<Key, PictureFile>) {
  const entries = Object.entries<PictureFile>(table).map(([key, [file, width, height]]) => {
    return [key, {uri: `${folder}/${file}.png`, width, height, scale: 1}]
  })
  // `Object.fromEntries` forgets the key names; the cast restores them, so that a misspelt picture
  // fails to compile.
  return Object.fromEntries(entries) as Readonly<Record<Key, PictureReference>>
}
