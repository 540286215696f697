import type {ComponentProps, FocusEvent} from 'react'
import type {TextInput as NativeTextInput} from 'react-native'
import {TextInput as WebTextInput} from 'react-native-web'
import {withSystemFont} from './fontFallback'

/** Tells the end of editing, and leaves the browser's focus ring away. */
export function TextInput({onEndEditing, onBlur, style, ...rest}: ComponentProps<typeof NativeTextInput>) {
  const endEditing = (event: FocusEvent) => {
    onEndEditing?.(event as never)
    onBlur?.(event as never)
  }
  return <WebTextInput {...rest} style={[{outlineStyle: 'none'}, withSystemFont(style)]} onBlur={endEditing} />
}
TextInput.State = WebTextInput.State
