import type {ChangeEvent, ComponentProps, FocusEvent, Ref} from 'react'
import type {TextInput as NativeTextInput} from 'react-native'
import {TextInput as WebTextInput} from 'react-native-web'
import {caretAfter} from './caret'
import {withSystemFont} from './fonts'
import {useContentSize} from './useContentSize'

/** The browser puts it behind the last letter when the app rewrites what was typed. */
function keepCaret({target: field, nativeEvent}: ChangeEvent<HTMLInputElement>) {
  const {value, selectionEnd} = field
  if (selectionEnd === null) return
  queueMicrotask(() => {
    if (field.value === value) return
    const place = caretAfter(value, selectionEnd, field.value, (nativeEvent as InputEvent).inputType)
    field.setSelectionRange(place, place)
  })
}

/** At once, and again after the click that some browsers answer with a caret, unless a quick key has come between. */
function selectAll(field: HTMLInputElement) {
  const {value} = field
  field.select()
  setTimeout(() => document.activeElement === field && field.value === value && field.select())
}

let pressing = false
document.addEventListener('mousedown', ({button}) => (pressing = button === 0), true)
for (const name of ['mouseup', 'dragend']) document.addEventListener(name, () => (pressing = false), true)

/** A press takes the focus as it begins. A message that appeared then would move the button away before it ends. */
function afterPress(tell: () => void) {
  if (pressing) document.addEventListener('mouseup', tell, {capture: true, once: true})
  else tell()
}

/** Tells the end of editing and the size of the text, and has a phone's grey placeholder and no focus ring. */
export function TextInput(props: ComponentProps<typeof NativeTextInput> & {ref?: Ref<HTMLTextAreaElement>}) {
  const {
    onEndEditing,
    onContentSizeChange: _,
    onFocus,
    onBlur,
    onChange,
    selectTextOnFocus,
    style,
    ref: given,
    ...rest
  } = props
  const {ref, measure} = useContentSize(props, given)
  const focus = (event: FocusEvent<HTMLInputElement>) => {
    if (selectTextOnFocus) selectAll(event.target)
    onFocus?.(event as never)
  }
  const endEditing = (event: FocusEvent) => {
    afterPress(() => onEndEditing?.(event as never))
    onBlur?.(event as never)
  }
  const change = (event: ChangeEvent<HTMLInputElement>) => {
    keepCaret(event)
    onChange?.(event as never)
    measure()
  }
  return (
    <WebTextInput
      placeholderTextColor="#A9AEB8"
      {...rest}
      ref={ref}
      style={[webLook, withSystemFont(style)]}
      onFocus={focus}
      onBlur={endEditing}
      onChange={change}
    />
  )
}
TextInput.State = {...WebTextInput.State, currentlyFocusedInput: WebTextInput.State.currentlyFocusedField}

// An iPhone, too, marks a text that is longer than its field.
const webLook = {outlineStyle: 'none', textOverflow: 'ellipsis'}
