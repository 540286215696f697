/** In ms. */
export const DOUBLE_TAP = 300

let lastAct = -DOUBLE_TAP

/** For what other tiles or rows move up to: the second tap of a double one, which would hit the next, does nothing. */
export function atFirstTap(act: () => void) {
  // Unlike the clock, never set back.
  const now = performance.now()
  if (now - lastAct < DOUBLE_TAP) return
  lastAct = now
  act()
}
