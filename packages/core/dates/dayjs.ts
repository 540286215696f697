import dayjs, {type PluginFunc} from 'dayjs'
import 'dayjs/locale/zh-cn'

type Parser = {parse(given: {date: unknown}): void}

/** Not every phone reads a zone without its colon, or of hours alone. */
const zoned = /^(\d{4}-\d\d-\d\d)[T ](\d\d:\d\d\S*?) ?([+-]\d\d):?(\d\d)?$/

function readable(date: unknown) {
  if (typeof date !== 'string') return date
  // Milliseconds, also as .NET writes them; the library takes their first four digits for a year.
  const [, milliseconds] = /^\/Date\((\d+)/.exec(date) ?? /^(\d{13})$/.exec(date) ?? []
  if (milliseconds) return Number(milliseconds)
  return date
    .replace(/\[.+\]$/, '') // Java's name of the zone
    .replace(zoned, (_, day, time, hours, minutes = '00') => `${day}T${time}${hours}:${minutes}`)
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
