/** Between two sections. */
export const GAP = 8
/** Above the first section. */
export const LEAD = 10
export const BAR_HEIGHT = 45

/**
 * For each section, the scroll offset that brings it under the tab bar and the one at which it has gone by. `above` is
 * the height of what scrolls away before the sections. The first one takes the page back to its top.
 */
export function rangesOf(heights: number[], above: number) {
  let top = above + LEAD - GAP
  return heights.map((height, at) => {
    const range = {start: at ? top : 0, end: top + height}
    top += height + GAP
    return range
  })
}

/** What the last section needs below it to come up to the tab bar. */
export const freeSpace = (window: number, last: number) => Math.max(0, window - BAR_HEIGHT - last - 2 * GAP)
