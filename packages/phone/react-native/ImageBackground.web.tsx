import type {ComponentProps} from 'react'
import type {ImageBackground as NativeImageBackground} from 'react-native'
import {ImageBackground as WebImageBackground} from 'react-native-web'

const filling = {width: '100%', height: '100%'}

/** On a phone the picture fills the view, whatever size its source names. */
export const ImageBackground = ({imageStyle, ...rest}: ComponentProps<typeof NativeImageBackground>) => (
  <WebImageBackground {...rest} imageStyle={[filling, imageStyle]} />
)
