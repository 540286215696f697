import {useCallback, useState} from 'react'

type TextLayout = {nativeEvent: {lines: {text: string}[]}}

/** Whether a text needs more than `maxLines`. A text once found too long stays so. */
export function useTextOverflow({maxLines}: {maxLines: number}) {
  const [isOverflowed, setIsOverflowed] = useState(false)
  const handleTextLayout = useCallback(
    ({nativeEvent: {lines}}: TextLayout) => {
      // A text cut to its limit leaves the rest in the last line.
      const [before, last] = lines.slice(-2)
      const isCut = lines.length === maxLines && last && last.text.length > before.text.length
      if (lines.length > maxLines || isCut) setIsOverflowed(true)
    },
    [maxLines],
  )
  return {isOverflowed, handleTextLayout}
}
