/** In ms, from the first tap. */
const DOUBLE_TAP = 300

/** In ms. A slow phone draws what the first tap did, and hands the second one over only then. */
const AFTER_FRAME = 150

/** Acts once the second tap of a double one has come. Returns the operation that cancels it. */
export function afterDoubleTap(act: () => void) {
  // Unlike the clock, never set back.
  const began = performance.now()
  let timer: ReturnType<typeof setTimeout> | undefined
  const frame = requestAnimationFrame(() => {
    timer = setTimeout(act, Math.max(DOUBLE_TAP - (performance.now() - began), AFTER_FRAME))
  })
  return () => {
    cancelAnimationFrame(frame)
    clearTimeout(timer)
  }
}
