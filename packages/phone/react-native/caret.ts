/**
 * Where the caret stands once the app has rewritten what was typed: behind what was put in, though the end may have been
 * cut, or else before as many letters. The blanks that group them come and go, and a key that deletes one goes on beyond it.
 */
export function caretAfter(typed: string, caret: number, rewritten: string, inputType = 'insertText') {
  let same = 0
  while (same < caret && typed[same] === rewritten[same]) same++
  // At the end it stays there, also behind what the app has added.
  if (same === caret && caret < typed.length && inputType.startsWith('insert')) return caret
  const behind = typed.slice(caret)
  let letters = behind.replaceAll(' ', '').length
  let place = rewritten.length
  while (place > same && letters > 0) if (rewritten[--place] !== ' ') letters--
  const isBeforeBlank = inputType.endsWith('Backward') || behind.startsWith(' ')
  return isBeforeBlank && rewritten[place - 1] === ' ' ? place - 1 : place
}
