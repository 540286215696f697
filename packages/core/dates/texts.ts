import {dayjs} from './dayjs'

type DateInput = string | number | Date | null | undefined

/** Without a value: now. What is no date gives the empty text. */
export function dateFormat(value?: DateInput, format = 'YYYY-MM-DD') {
  const date = dayjs(value ?? undefined)
  return date.isValid() ? date.format(format) : ''
}

export const formatDate = (value?: DateInput) => (value && dateFormat(value)) || '--'

export const formatDateRange = (start?: DateInput, end?: DateInput) =>
  start && end ? `${formatDate(start)} 至 ${formatDate(end)}` : '--'

/** Some services write milliseconds, zones or fractions of a second. Any other text stays as it is. */
const inLocalTime = (text: string) =>
  /^(\d{13}|\/Date.+|[\d-]{10}(T| [\d:]{8}[.+]).+)$/.test(text) ? dateFormat(text, 'YYYY-MM-DD HH:mm:ss') || text : text

/** The short date and time of list cards: a date of this year goes without its year. */
export function dateManipulation(
  text?: string | null,
  dateOnly = false,
  keepYear = false,
  timeFormat: 'HH:mm:ss' | 'HH:mm' = 'HH:mm:ss',
) {
  if (!text) return ''
  const [date, time = ''] = inLocalTime(text).split(' ')
  const thisYear = date.startsWith(`${dayjs().year()}-`)
  const shown = thisYear && !keepYear ? date.slice(5) : date
  return dateOnly ? shown : `${shown} ${timeFormat === 'HH:mm:ss' ? time : time.slice(0, 5)}`
}

/** The date of a date-time text. */
export const formatterTime = (value?: unknown) =>
  typeof value === 'string' && value ? inLocalTime(value).slice(0, 10) : undefined

export const monthList = Array.from({length: 12}, (_, month) => ({label: `${month + 1}月`, value: month + 1}))
