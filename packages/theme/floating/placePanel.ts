export type Box = {x: number; y: number; width: number; height: number}
type Size = Pick<Box, 'width' | 'height'>

const edge = 8

/** Under the trigger and in line with its middle, as far as the window leaves room; else above it, or over it. */
export function placePanel(trigger: Box, panel: Size, window: Size, distance: number) {
  const below = trigger.y + trigger.height + distance
  const above = trigger.y - distance - panel.height
  const lowest = window.height - edge - panel.height
  const centred = trigger.x + (trigger.width - panel.width) / 2
  return {
    top: below > lowest && above >= edge ? above : Math.max(edge, Math.min(below, lowest)),
    left: Math.max(edge, Math.min(centred, window.width - edge - panel.width)),
  }
}
