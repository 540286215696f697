export type Box = {x: number; y: number; width: number; height: number}
type Size = {width: number; height: number}

const gap = 6
const margin = 12

/** Below the trigger, or above it where only there is room; centred on it as far as the window allows. */
export function place(trigger: Box, card: Size, window: Size) {
  const below = trigger.y + trigger.height + gap
  const above = trigger.y - gap - card.height
  const fits = below + card.height + margin <= window.height || above < margin
  const centred = trigger.x + (trigger.width - card.width) / 2
  return {
    top: fits ? below : above,
    left: Math.max(margin, Math.min(centred, window.width - margin - card.width)),
  }
}
