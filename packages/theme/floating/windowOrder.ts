/** A window over the app on an iPhone. There each carries one other at most, and can't go before that has gone. */
export type OrderedWindow = {
  id: string
  /** The window that it lies in; none of these: the app itself. */
  under?: string
  /** Whether its owner has it open. */
  wanted: boolean
  stage: 'waiting' | 'opening' | 'open' | 'leaving'
  /** Closed under one that stays: it draws nothing until it can go. */
  empty?: boolean
  /** The system's own, such as a picker. */
  foreign?: boolean
  /** How often it should have come in, and didn't. */
  failures?: number
}

type Windows = OrderedWindow[]

const carrierOf = ({under}: OrderedWindow, windows: Windows) => windows.find(({id}) => id === under)

const isThere = ({stage}: OrderedWindow) => stage !== 'waiting'

const carriedBy = (carrier: OrderedWindow | undefined, windows: Windows) =>
  windows.filter(window => isThere(window) && carrierOf(window, windows) === carrier)

function step(window: OrderedWindow, windows: Windows): OrderedWindow {
  const {wanted, stage} = window
  if (wanted && stage === 'waiting') {
    const carrier = carrierOf(window, windows)
    const canCarry = !carrier || (carrier.wanted && carrier.stage === 'open')
    return canCarry && !carriedBy(carrier, windows).length ? {...window, stage: 'opening'} : window
  }
  if (wanted || stage !== 'open') return window
  const above = carriedBy(window, windows)
  if (!above.length) return {...window, stage: 'leaving'}
  return above.some(({wanted, foreign}) => wanted || foreign) ? {...window, empty: true} : window
}

/** Lets each window come or go as soon as the others allow it. */
export const settle = (windows: Windows) =>
  windows
    .reduce((all, {id}) => all.map(window => (window.id === id ? step(window, all) : window)), windows)
    .filter(window => window.wanted || isThere(window))

/** Its owner opens or closes it. */
export function ask(windows: Windows, id: string, wanted: boolean, under?: string): Windows {
  if (!windows.some(window => window.id === id)) return [...windows, {id, under, wanted, stage: 'waiting'}]
  return windows.map(window => (window.id === id ? {...window, wanted, empty: window.empty && !wanted} : window))
}

/** It has come in, or has gone. The phone may tell so late, twice, or of another one. */
export const ended = (windows: Windows, id: string, stage: 'opening' | 'leaving') =>
  windows.map(
    (window): OrderedWindow =>
      window.id === id && window.stage === stage
        ? {...window, stage: stage === 'opening' ? 'open' : 'waiting'}
        : window,
  )

/** It hasn't come in: the system refuses it while a window lies on top that the app doesn't know of. It has to ask anew. */
export const refused = (windows: Windows, id: string) =>
  windows.map(
    (window): OrderedWindow =>
      window.id === id && window.stage === 'opening'
        ? {...window, stage: 'leaving', failures: (window.failures ?? 0) + 1}
        : window,
  )

/** Its owner is no longer drawn: it goes at once, with all that it carries. */
export function lose(windows: Windows, lost: string) {
  const isLost = (window?: OrderedWindow): boolean =>
    window !== undefined && (window.id === lost || isLost(carrierOf(window, windows)))
  return windows.map(
    (window): OrderedWindow =>
      isLost(window) ? {...window, wanted: false, stage: isThere(window) ? 'leaving' : 'waiting'} : window,
  )
}

/** Whether nothing is on its way in or out. */
export const isQuiet = (windows: Windows) =>
  windows.every(({stage, wanted, empty}) => stage === 'waiting' || (stage === 'open' && (wanted || empty)))

/** Whether a window of the system's lies over one of the app's, which can't go before it. */
export const isPinned = (windows: Windows) => windows.some(({foreign, under}) => foreign && under !== undefined)

/** The one that carries none. */
export const topmost = (windows: Windows) =>
  windows.find(window => isThere(window) && !carriedBy(window, windows).length)
