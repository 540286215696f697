export type FloatConfig = {
  /** From the lower end of the scroll view up to the column. */
  safeDistance?: number
  /** How far the column slides into the edge. */
  hiddenDistance?: number
  gap?: number
  nodeWidth?: number
  /** The column starts so much higher. */
  defaultY?: number
}

export type Side = 'left' | 'right'

type Surroundings = {width: number; height: number; statusBar: number; newStyle: boolean; hasButtons: boolean}

const headerHeight = 56

/** Where the floating column stands in a window. */
export function placesOf(config: FloatConfig | undefined, around: Surroundings) {
  const {safeDistance = 100, hiddenDistance = 27, gap = 3, nodeWidth = 54, defaultY} = config ?? {}
  const {width, height, statusBar, newStyle, hasButtons} = around
  const inSight = (side: Side) => (side === 'left' ? gap : width - nodeWidth + (newStyle ? -gap : gap))
  const halfHidden = (side: Side) => (side === 'left' ? 0 : width) - nodeWidth / 2
  return {
    inSight,
    halfHidden,
    start: (side: Side, scrollHeight: number) => ({
      x: newStyle ? halfHidden(side) : inSight(side),
      y: scrollHeight - safeDistance - (defaultY || 0),
    }),
    sideAt: (pageX: number): Side => (pageX > width / 2 ? 'right' : 'left'),
    boundedY: (y: number, columnHeight: number) =>
      Math.min(y <= statusBar ? 0 : y, height - statusBar - headerHeight - columnHeight - safeDistance),
    /** The way into the edge when the content begins to scroll. */
    slide(side: Side) {
      const extra = hasButtons ? 0 : newStyle ? 3 * gap : gap
      if (side === 'left') return -(hiddenDistance + extra)
      return hiddenDistance + (newStyle ? extra : -extra)
    },
  }
}
