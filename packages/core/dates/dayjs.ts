import dayjs from 'dayjs'
import 'dayjs/locale/zh-cn'

// Weeks run from Monday.
dayjs.locale('zh-cn')

export {dayjs}
