import dayjs, {type PluginFunc} from 'dayjs'
import 'dayjs/locale/zh-cn'

type Parser = {parse(given: {date: unknown}): void}

/** Not every phone reads a zone without its colon, or of hours alone. */
const zoned = /^(\d{4}-\d\d-\d\d)[T ](\d\d:\d\d\S*?) ?([+-]\d\d):?(\d\d)?$/

function readable(date: unknown) {
  if (typeof date !== 'string') return date
  // Milliseconds; the library takes their first four digits for a year.
  if (/^\d{13}$/.test(date)) return Number(date)
  return date.replace(zoned, (_, day, time, hours, minutes = '00') => `${day}T${time}${hours}:${minutes}`)
}

const readingServices: PluginFunc = (_, {prototype}) => {
  const parser = prototype as unknown as Parser
  const {parse} = parser
  parser.parse = function (given) {
    parse.call(this, {...given, date: readable(given.date)})
  }
}

dayjs.extend(readingServices)
// Weeks run from Monday.
dayjs.locale('zh-cn')

export {dayjs}
