import type {ComponentProps} from 'react'
import type {ImageBackground as NativeImageBackground} from 'react-native'
import {ImageBackground as WebImageBackground} from 'react-native-web'
import {shown} from './Image.web'

const filling = {width: '100%', height: '100%'}

/** On a phone the picture fills the view, whatever size its source names. */
export const ImageBackground = ({source, imageStyle, ...rest}: ComponentProps<typeof NativeImageBackground>) => (
  <WebImageBackground {...rest} source={shown(source)} imageStyle={[filling, imageStyle]} />
)
