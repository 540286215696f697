import type {Page} from 'playwright-core'

export type Point = {x: number; y: number}
export type Hand = {down(at: Point): Promise<unknown>; move(to: Point): Promise<unknown>; up(): Promise<unknown>}

export const mouseOf = ({mouse}: Page): Hand => ({
  down: ({x, y}) => mouse.move(x, y).then(() => mouse.down()),
  move: ({x, y}) => mouse.move(x, y),
  up: () => mouse.up(),
})

export async function fingerOf(page: Page): Promise<Hand> {
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    session.send('Input.dispatchTouchEvent', {type, touchPoints})
  return {down: at => touch('touchStart', at), move: to => touch('touchMove', to), up: () => touch('touchEnd')}
}

/** Moves a hand that is down at the point. Fewer steps make it faster. */
export async function slide(hand: Hand, {x, y}: Point, dx: number, dy: number, steps = 8) {
  for (let step = 1; step <= steps; step++) await hand.move({x: x + (dx * step) / steps, y: y + (dy * step) / steps})
}

/** Down, along, and up without a rest. */
export async function drag(hand: Hand, from: Point, dx: number, dy: number, steps?: number) {
  await hand.down(from)
  await slide(hand, from, dx, dy, steps)
  await hand.up()
}
