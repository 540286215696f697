const lettersIn = (text: string) => text.replaceAll(' ', '').length

/**
 * Where the caret stands once the app has rewritten what was typed: behind the same text, or else before as many letters.
 * The blanks that group them come and go, and a key that deletes one, to the left or `forwards`, goes on beyond it.
 */
export function caretAfter(typed: string, caret: number, rewritten: string, forwards = false) {
  let same = 0
  while (same < caret && typed[same] === rewritten[same]) same++
  if (caret && same === caret && !forwards) return caret
  const behind = lettersIn(typed.slice(caret))
  let place = rewritten.length
  while (place > same && lettersIn(rewritten.slice(place)) < behind) place--
  return place
}
