export type Box = {x: number; y: number; width: number; height: number}
type Size = Pick<Box, 'width' | 'height'>

const edge = 8

/** Under the trigger and in line with its middle, as far as the window leaves room; else above it. */
export function placePopover(trigger: Box, popover: Size, window: Size, distance: number) {
  const below = trigger.y + trigger.height + distance
  const above = trigger.y - distance - popover.height
  const isBelow = below + popover.height <= window.height - edge || above < edge
  const middle = trigger.x + trigger.width / 2
  const left = Math.max(edge, Math.min(middle - popover.width / 2, window.width - edge - popover.width))
  return {left, top: isBelow ? below : above, isBelow, pointerLeft: middle - left}
}
