/*
 * Draws images with react-native-web, after their addresses have gone through `browserUrl`.
 */
import type {ComponentProps} from 'react'
import type {Image as NativeImage} from 'react-native'
import {Image as WebImage} from 'react-native-web'
import {browserUrl} from '../file-system/held.web'

type Props = ComponentProps<typeof NativeImage>
type Source = Props['source'] | string

/** A phone also draws its own files, such as a photo that was just picked. */
export function shown(source: Source) {
  if (typeof source === 'string') return browserUrl(source)
  const uri = source && typeof source === 'object' && 'uri' in source && source.uri
  // Only an object with a textual `uri` is copied; numbers, lists and a missing source pass
  // unchanged.
  return typeof uri === 'string' ? {...(source as object), uri: browserUrl(uri)} : source
}

const OwnImage = ({source, src, ...rest}: Props) => <WebImage {...rest} source={shown(src ?? source)} />

/**
 * The later argument wins, so this `getSize` replaces the one of `WebImage`.
 */
export const Image = Object.assign(OwnImage, WebImage, {
  getSize: (uri: string, ...answers: unknown[]) => WebImage.getSize(browserUrl(uri), ...answers),
})
