/*
 * Copies text through the native clipboard; null and undefined become an empty text.
 */
import NativeClipboard from '@react-native-clipboard/clipboard'
import type {Clipboard} from './types'

export const clipboard: Clipboard = {copy: text => NativeClipboard.setString(String(text ?? ''))}
