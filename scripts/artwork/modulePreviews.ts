import {box, disc, picture, slope, symbol} from './svg'

const [width, black, grey, blue, red] = [366, '#1D2129', '#86909C', '#1A6AFF', '#F53F3F']

const text = (words: string, x: number, y: number, size: number, fill = black, more = '') =>
  `<text x="${x}" y="${y}" font-family="Noto Sans CJK SC" font-size="${size}" fill="${fill}" ${more}>${words}</text>`
const [bold, middle] = ['font-weight="700"', 'text-anchor="middle"']
const card = (height: number, ...parts: string[]) =>
  picture(width, height, box(0, 0, width, height, 0, '#fff'), ...parts)
const tag = (words: string, x: number, color: string) =>
  box(x, 41, words.length * 11 + 10, 18, 3, 'none', `stroke="${color}" stroke-width="0.6"`) +
  text(words, x + 5, 54, 11, color)

const counters = [
  ['待办', 6],
  ['工单', 3],
  ['公告', 2],
  ['审批', 4],
]
const news = [
  ['线索管理', '您有一条新的加盟线索待跟进'],
  ['工单管理', '冷柜维修工单已完成，请验收'],
]
const applications = [
  ['门店补货', 'shopping-cart', blue],
  ['收货单', 'package', '#FF7D01'],
  ['库存盘点', 'clipboard-text', '#00B42B'],
  ['销售分析', 'chart-bar', '#7B61FF'],
  ['任务待办', 'list-checks', '#14B8C4'],
  ['价签申请', 'tag', red],
  ['排班', 'calendar-dots', blue],
  ['工单管理', 'wrench', '#FF7D01'],
]

/** The modules that the host draws itself, by their keys. */
export const modulePreviews = {
  globalNews: card(
    118,
    text('最新消息', 12, 29, 16, black, bold),
    text('全部消息', 262, 28, 13, grey),
    disc(327, 23, 8, red),
    text('5', 327, 27, 11, '#fff', middle),
    symbol('caret-right', 347, 23, 13, grey),
    box(12, 45, 342, 0.5, 0, '#E5E6EA'),
    ...news.flatMap(([module, words], at) => [
      symbol('chat-circle-dots:fill', 20, 67 + at * 30, 16, blue),
      text(module, 34, 72 + at * 30, 14),
      text(words, 98, 72 + at * 30, 14, grey),
    ]),
  ),
  globalAnnounce: card(
    78,
    `<defs>${slope('badge', '#CCEEFF', '#E0EBFF')}</defs>`,
    disc(26, 36, 14, 'url(#badge)'),
    symbol('megaphone:fill', 26, 36, 18, blue),
    text('关于门店食品安全检查的通知', 50, 31, 15, black, bold),
    tag('通知', 50, blue),
    tag('置顶', 88, red),
    disc(330, 36, 4, red),
    symbol('caret-right', 347, 36, 16, grey),
    box(170, 68, 8, 4, 2, blue),
    disc(185, 70, 2, '#D3E4FF'),
    disc(194, 70, 2, '#D3E4FF'),
  ),
  globalFastEntrance: card(
    88,
    ...counters.flatMap(([label, count], at) => [
      text(String(count), (at + 0.5) * 91.5, 42, 24, black, `${bold} ${middle}`),
      text(String(label), (at + 0.5) * 91.5, 66, 14, black, middle),
      at ? box(at * 91.5, 24, 0.5, 40, 0, '#E5E5E5') : '',
    ]),
  ),
  globalApplicationList: card(
    204,
    text('我的常用', 12, 29, 16, black, bold),
    symbol('pencil-simple-line', 345, 23, 18, grey),
    ...applications.flatMap(([name, drawing, color], at) => {
      const [x, y] = [((at % 4) + 0.5) * 91.5, at < 4 ? 70 : 148]
      return [
        box(x - 20, y - 20, 40, 40, 10, color),
        symbol(`${drawing}:fill`, x, y, 24),
        text(name, x, y + 39, 12, black, middle),
      ]
    }),
  ),
  globalSwiper: card(
    180,
    `<defs>${slope('banner', '#5AA2FF', blue)}</defs>`,
    box(0, 0, width, 180, 0, 'url(#banner)'),
    disc(286, 90, 84, '#fff', 0.1),
    disc(286, 90, 58, '#fff', 0.16),
    symbol('storefront:fill', 286, 90, 72),
    text('用心经营每一家店', 22, 84, 22, '#fff', bold),
    text('新品 · 活动 · 培训，一站掌握', 22, 112, 13, '#fff'),
    box(168, 166, 12, 4, 2, '#fff'),
    disc(187, 168, 2, '#fff', 0.6),
    disc(196, 168, 2, '#fff', 0.6),
  ),
}
