/** What the end of a call tells of the window that it opened: that it has gone, that it leaves now, or nothing. */
export type End = 'gone' | 'leaving' | 'unknown'

/**
 * Opens a window of the system's own, such as a picker. On an iPhone these and the app's take turns; whoever orders the
 * app's puts that in here.
 */
export const systemWindows = {
  /** Whether one that was opened hasn't answered yet. Only Android's are told: they are apps of their own. */
  isOpen: false,
  async open<Result>(show: () => Promise<Result>, _end: End): Promise<Result> {
    // Not counted: a second picker leaves the first without an answer.
    systemWindows.isOpen = true
    try {
      return await show()
    } finally {
      systemWindows.isOpen = false
    }
  },
  /** For what takes pages away: an iPhone would keep their open sheet for good while the camera lies over it. */
  afterwards: (act: () => void) => act(),
}
