import {useWindowDimensions} from 'react-native'

/** Size of the window; the screen is drawn again when the phone is turned. */
export function useScreenDimensions() {
  const {width, height} = useWindowDimensions()
  return {width, height}
}
