import BlobUtil from 'react-native-blob-util'
import {fileUrl, pathOf} from '../file-system/address'
import type {ConvertToMp4} from './types'

const {fs} = BlobUtil

export const convertToMp4: ConvertToMp4 = async (source, name) => {
  const {Video} = await import('react-native-compressor')
  const address = fileUrl(source)
  // By itself, the library would shrink the film to 640.
  const written = await Video.compress(address, {compressionMethod: 'manual', maxSize: 1920})
  // It answers a failed export with the film that it was given.
  if (written === address || !written.endsWith('.mp4')) return undefined
  const path = `${fs.dirs.CacheDir}/${name}.mp4`
  await fs.mv(decodeURIComponent(pathOf(written)), path)
  return {path, size: Number((await fs.stat(path)).size)}
}
