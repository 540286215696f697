import {hearBack} from '../events/listeners'

/** The listener registered last is asked first; true means the press is dealt with. */
export function onBackPress(listener: () => boolean): () => void {
  const subscription = hearBack('hardwareBackPress', listener)
  return () => subscription.remove()
}
