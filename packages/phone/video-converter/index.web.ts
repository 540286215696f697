import {fileSystem} from '../file-system'
import {fileAt} from '../file-system/held.web'
import type {ConvertToMp4} from './types'

/** The browser has no converter, and plays a QuickTime film's own bytes as MP4: it only copies them. */
export const convertToMp4: ConvertToMp4 = async (source, name) => {
  const path = `${fileSystem.directory('cache')}/${name}.mp4`
  await fileSystem.copy(source, path)
  return {path, size: (await fileAt(path)).size}
}
