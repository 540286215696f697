/**
 * Computes the home page's widget answers from a few fixed figures, shifted by the store's turn.
 * The table maps each path to a function, which gets the turn and today's date. The turns 0, 1 and
 * 2 leave four, two and no tasks.
 */
const tasks = [
  {fid: 'RW26101', name: '冷柜温度检查并拍照', deadline: '10:00'},
  {fid: 'RW26102', name: '临期商品排查', deadline: '12:00'},
  {fid: 'RW26103', name: '新品端架陈列', deadline: '16:00'},
  {fid: 'RW26104', name: '闭店前卫生自查', deadline: '22:00'},
]
/** The third store has done everything. */
export const storeTasks = (turn: number) => tasks.slice(turn * 2)

const ranked = ['深圳南山科技园店', '深圳福田中心店', '深圳罗湖东门店', '深圳宝安西乡店', '深圳龙华民治店']
/**
 * One figure for each day of a week; the dates below rely on there being seven.
 */
const sales = [8420, 9160, 8730, 10240, 12680, 13950, 11820]

/** The answers to the widgets of the home page. They differ by `turn`, a small number for each store. */
export const widgetAnswers: Record<string, (turn: number, today: Date) => unknown> = {
  '/bi/qel.bi.home.saletrend.find': (turn, today) =>
    sales.map((_, at) => {
      // The last entry is today. A day of 0 or less rolls back into the month before.
      const day = new Date(today.getFullYear(), today.getMonth(), today.getDate() + at - 6)
      // For turn 1 the first day takes the third figure: 8730 - 730 = 8000, which makes 8000 / 32
      // = 250 orders.
      const money = sales[(at + turn * 2) % sales.length] - turn * 730
      return {day: `${day.getMonth() + 1}/${day.getDate()}`, money, orders: Math.round(money / (31 + turn))}
    }),
  '/sms/qel.sms.home.storerank.find': turn =>
    ranked.map((store_name, at) => ({store_name, score: (986 - at * 17 - turn * 3) / 10})),
  '/bms/qel.bms.home.balance.read': turn => ({
    available: 86420.5 - turn * 21306,
    frozen: 3200 + turn * 450,
    credit: 50000,
  }),
  '/tms/qel.tms.home.progress.read': turn => ({total: 24 - turn * 3, loaded: 21 - turn * 4, delivered: 13 - turn * 3}),
  '/sms/qel.sms.home.storetask.find': storeTasks,
  '/ems/qel.ems.home.workorder.read': turn => ({waiting: 1 + turn, repairing: 2, finished: 7 - turn * 2}),
}
