import type {ComponentProps} from 'react'
import type {Text as NativeText} from 'react-native'
import {Text as WebText} from 'react-native-web'
import {withSystemFont} from './fontFallback'

export function Text({style, ...rest}: ComponentProps<typeof NativeText>) {
  return <WebText {...rest} style={withSystemFont(style)} />
}
