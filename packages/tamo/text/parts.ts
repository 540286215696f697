import {Children, Fragment, isValidElement, type ReactElement, type ReactNode} from 'react'
import {Image, Text, View} from 'react-native'

export const isFragment = (content: ReactNode): content is ReactElement<{children?: ReactNode}> =>
  isValidElement(content) && content.type === Fragment

/** What there is to draw, without lists and fragments around it. An element keeps its key while others come and go. */
export const partsIn = (content: ReactNode): ReactNode[] =>
  // Unlike `cloneElement`, it keeps the properties, so that nothing is drawn again for a new key.
  Children.map(content, part => (isFragment(part) ? partsIn(part.props.children) : part === '' ? null : part)) ?? []

export const isWord = (part: ReactNode) => typeof part === 'string' || typeof part === 'number'

export const isBlank = (part: ReactNode) => typeof part === 'string' && !part.trim()

type Holder = ReactElement<{children?: ReactNode}>

/** The kits' texts say so themselves, by `isText`. */
export const isText = (part: ReactNode): part is Holder =>
  isValidElement(part) && (part.type === Text || (part.type as {isText?: boolean}).isText === true)

/** A phone draws no bare text, be it in a list or a fragment. A blank beside a text belongs to it. */
export const hasWords = (content: ReactNode) =>
  partsIn(content).some((part, place, parts) =>
    isBlank(part) ? isText(parts[place - 1]) || isText(parts[place + 1]) : isWord(part),
  )

/** Drawn elsewhere, it would tell its size or its loading once more, and nothing of a touch that has begun. */
const hasHandlers = ({props}: ReactElement<object>) => Object.values(props).some(value => typeof value === 'function')

/** The kits' icons and tags say so themselves, by `isMovable`. */
const isMovable = (part: ReactNode): part is Holder =>
  isText(part) ||
  (isValidElement<object>(part) &&
    ((part.type as {isMovable?: boolean}).isMovable === true ||
      ((part.type === View || part.type === Image) && !hasHandlers(part))))

/** Whether a part would lose something, such as what was typed, by moving into a text or out of it. */
export const isLasting = (part: ReactNode): part is ReactElement =>
  !isWord(part) && !(isMovable(part) && !partsIn(part.props.children).some(isLasting))
