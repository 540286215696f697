import {BackHandler} from 'react-native'

/** The listener registered last is asked first; true means the press is dealt with. */
export function onBackPress(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener)
  return () => subscription.remove()
}
