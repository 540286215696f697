import {type ComponentProps, createContext, type KeyboardEvent, use} from 'react'
import type {NativeSyntheticEvent, Text as NativeText, TextLayoutEventData} from 'react-native'
import {Text as WebText} from 'react-native-web'
import {withSystemFont} from './fonts'

type TextLayoutEvent = NativeSyntheticEvent<TextLayoutEventData & {target: HTMLElement}>

/** On a phone the last line that is shown holds all of the text that was cut off. */
function withRest({nativeEvent, ...event}: TextLayoutEvent) {
  const lines = [...nativeEvent.lines]
  const last = lines.pop()
  if (!last) return {...event, nativeEvent}
  const before = lines.reduce((length, {text}) => length + text.length, 0)
  const text = (nativeEvent.target.textContent ?? '').slice(before)
  return {...event, nativeEvent: {...nativeEvent, lines: [...lines, {...last, text}]}}
}

function pressOnEnter(event: KeyboardEvent<HTMLElement>) {
  if (event.key !== 'Enter' || event.target !== event.currentTarget) return
  event.preventDefault()
  event.stopPropagation()
  event.currentTarget.click()
}

// On a phone nobody selects text by dragging over it, unless it is marked `selectable`.
Object.assign(document.documentElement.style, {userSelect: 'none', webkitUserSelect: 'none'})

/** A text within a text keeps the font of the outer one. */
const InText = createContext(false)

export function Text({style, onTextLayout, ...rest}: ComponentProps<typeof NativeText>) {
  const tellLines = onTextLayout && ((event: TextLayoutEvent) => onTextLayout(withRest(event)))
  // As a phone tells its screen reader.
  const role = rest.onPress && !rest.disabled ? 'link' : undefined
  const nested = use(InText)
  // Tab stops at such a link, but only a real one answers to Enter by itself.
  const onKeyDown = role && pressOnEnter
  return (
    <InText value>
      <WebText
        accessibilityRole={role}
        onKeyDown={onKeyDown}
        {...rest}
        style={withSystemFont(style, nested)}
        onTextLayout={tellLines}
      />
    </InText>
  )
}
