export type Offset = {x: number; y: number}
type Space = {width: number; height: number; statusBar: number}

export const BUTTON = {width: 100, height: 128, margin: 12}

/** What stays free above and below the lowest place. */
const FREE = 220

/** Where the button comes to rest after a drag, as offset from its first place: on the nearer side, within the screen. */
export function landing({x, y}: Offset, {width, height, statusBar}: Space): Offset {
  return {
    x: x <= width / 2 - BUTTON.width / 2 ? 0 : width - BUTTON.width - 2 * BUTTON.margin,
    y: Math.max(0, Math.min(y, height - statusBar - FREE)),
  }
}
