import {type OrderedLine, orderedLines, sameGoods} from './lines'

type Content = {request: string; store?: {id: number | string}; lines: OrderedLine[]}

export type Sent = Content & {at: number}

/** In ms. After this long, the same goods are a new order. */
const SOON = 3_600_000

export const newRequest = () => String(Math.random())

/** For the same store, and with some of the same goods. */
const isSameOrder = (one: Content, other: Content) =>
  String(one.store?.id) === String(other.store?.id) &&
  orderedLines(one).some(line => sameGoods(orderedLines(other), line))

type Written = Content & {unanswered: Sent[]; corrected?: Sent}

/** The service keeps one order for each: one that is sent again or corrected keeps its own, any other gets a new one. */
export function requestFor({unanswered, corrected, ...order}: Written) {
  const out = corrected ? [corrected, ...unanswered] : unanswered
  const isOpen = ({request, at}: Sent) => request === order.request || Date.now() - at < SOON
  const earlier = out.find(sent => isSameOrder(sent, order) && isOpen(sent))
  const isUsed = out.some(({request}) => request === order.request)
  return earlier?.request ?? (isUsed ? newRequest() : order.request)
}

/** What changes once the service has taken an order, and with it all that went out before under the same request. */
export function whenTaken(order: Written, sent: Sent): Partial<Written> {
  const at = order.unanswered.indexOf(sent)
  // Another one under the same request has been answered before.
  if (at < 0) return {}
  const staysOpen = (other: Sent, place: number) =>
    other.request !== sent.request || (place < at && other.lines !== sent.lines)
  const unanswered = order.unanswered.filter(staysOpen)
  if (isSameOrder(sent, order)) return {unanswered, corrected: sent}
  // What is written by now is another order.
  return {unanswered, request: order.request === sent.request ? newRequest() : order.request}
}
