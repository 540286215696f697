import type {Locator, Page} from 'playwright-core'

/** The uppermost of this name: pages and windows that lie beneath keep theirs. */
export const button = (within: Page | Locator, name: string | RegExp) =>
  within.getByRole('button', {name, exact: true}).last()

export const press = (within: Page | Locator, name: string | RegExp) => button(within, name).click()

/** Completes when the page shows the words, or a text that has them in it. */
export const sees = (page: Page, words: string | RegExp) =>
  page.getByText(words).filter({visible: true}).last().waitFor()

export type Point = {x: number; y: number}
export type Hand = {down(at: Point): Promise<unknown>; move(to: Point): Promise<unknown>; up(): Promise<unknown>}

/** What has just opened or closed takes a second tap along, and any hand that is as quick. */
const ready = (page: Page) => page.getByTestId('second-tap').first().waitFor({state: 'detached'})

export const mouseOf = (page: Page): Hand => ({
  async down({x, y}) {
    await ready(page)
    await page.mouse.move(x, y)
    await page.mouse.down()
  },
  move: ({x, y}) => page.mouse.move(x, y),
  up: () => page.mouse.up(),
})

export async function fingerOf(page: Page): Promise<Hand> {
  const session = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) =>
    session.send('Input.dispatchTouchEvent', {type, touchPoints})
  return {
    down: at => ready(page).then(() => touch('touchStart', at)),
    move: to => touch('touchMove', to),
    up: () => touch('touchEnd'),
  }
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
