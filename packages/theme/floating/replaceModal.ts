import type {ComponentType} from 'react'
import type {ModalProps} from 'react-native'

/** Remote applications import `Modal` from React Native, and get the app's own window in its place. */
export const replaceModal = (window: ComponentType<ModalProps>) =>
  // biome-ignore lint/style/noCommonJs: what an import gives can't be changed.
  Object.defineProperty(require('react-native'), 'Modal', {value: window})
