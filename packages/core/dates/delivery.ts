import type {Given} from '@tamo/theme/entries'
import {dayjs} from './dayjs'

export type DeliveryTerms = {
  /** Time of day until which an order leaves the next day, "15:30". */
  delivery_day?: string
  /** -1: one day later. */
  delivery_rule?: number | string
}

export function expectedDelivery(terms?: Given<DeliveryTerms> | null) {
  const now = dayjs()
  const cutOff = /^(\d{1,2}):(\d{1,2})/.exec(terms?.delivery_day ?? '')
  const late = cutOff !== null && now.hour() * 60 + now.minute() > Number(cutOff[1]) * 60 + Number(cutOff[2])
  const days = (late ? 2 : 1) + (String(terms?.delivery_rule) === '-1' ? 1 : 0)
  return now.add(days * 24, 'hour').format('YYYY-MM-DD')
}
