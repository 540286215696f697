import {Children, cloneElement, Fragment, isValidElement, type ReactElement, type ReactNode} from 'react'
import {Text} from 'react-native'

export const isFragment = (content: ReactNode): content is ReactElement<{children?: ReactNode}> =>
  isValidElement(content) && content.type === Fragment

/** What there is to draw, without lists and fragments around it. An element keeps its key while others come and go. */
export const partsIn = (content: ReactNode): ReactNode[] =>
  Children.toArray(content).flatMap(part => {
    if (part === '') return []
    if (!isFragment(part)) return part
    return partsIn(part.props.children).map(inner =>
      isValidElement(inner) ? cloneElement(inner, {key: `${part.key}${inner.key}`}) : inner,
    )
  })

export const isWord = (part: ReactNode) => typeof part === 'string' || typeof part === 'number'

export const isBlank = (part: ReactNode) => typeof part === 'string' && !part.trim()

/** A phone draws no bare text, be it in a list or a fragment. */
export const hasWords = (content: ReactNode) => partsIn(content).some(part => isWord(part) && !isBlank(part))

/** The kits' texts say so themselves, by `isText`. */
export const isText = (part: ReactNode): part is ReactElement<{children?: ReactNode}> =>
  isValidElement(part) && (part.type === Text || (part.type as {isText?: boolean}).isText === true)

/** Whether a part would lose something, such as what was typed, by moving into a text or out of it. */
export const isLasting = (part: ReactNode): part is ReactElement =>
  !isWord(part) && !(isText(part) && !partsIn(part.props.children).some(isLasting))
