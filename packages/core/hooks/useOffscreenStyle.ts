import {Dimensions, type ViewStyle} from 'react-native'

/** Lets a view be measured without being seen. */
export function useOffscreenStyle(visible: boolean): ViewStyle {
  if (visible) return {}
  const {width, height} = Dimensions.get('window')
  return {position: 'absolute', top: width + height, left: width + height}
}
