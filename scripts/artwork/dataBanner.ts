/*
 * Draws a wide banner as SVG, with words on the left and a chart on a white sheet on the right.
 * The sheet and its bars are placed from the right and bottom edges, the words from the left and
 * top, so a change of size moves them apart or together.
 */
import {box, disc, fall, picture, slope, symbol, words} from './svg'

/** Words on the left; on the right a sheet with rising bars and their trend. */
export function dataBanner(width: number, height: number) {
  // The sheet ends 44 above the bottom edge, so the bars stand 22 above its end.
  const [left, floor] = [width - 400, height - 66]
  const bars = [46, 74, 62, 104, 132].map((tall, i) => ({x: left + 36 + i * 54, y: floor - tall, tall}))
  // 16 is half a bar's width, so each point lies over the middle of its bar.
  const trend = bars.map(({x, y}) => `${x + 16},${y - 24}`).join(' ')
  return picture(
    width,
    height,
    `<defs>${slope('ground', '#2B3FD6', '#4FA8FF')}${fall('bar', '#7DB4FF', '#2F62F0')}</defs>`,
    box(0, 0, width, height, 0, 'url(#ground)'),
    disc(left + 160, height / 2, 330, '#FFFFFF', 0.08),
    disc(left + 160, height / 2, 235, '#FFFFFF', 0.12),
    box(left, 56, 320, height - 88, 28, '#2B3FD6', 'opacity="0.28"'),
    box(left, 44, 320, height - 88, 28, '#FFFFFF'),
    ...bars.map(({x, y, tall}) => box(x, y, 32, tall, 8, 'url(#bar)')),
    `<polyline points="${trend}" fill="none" stroke="#FFB13D" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>`,
    disc(left - 14, 92, 50, '#FFE28A'),
    symbol('chart-pie-slice:fill', left - 14, 92, 62, '#F5821F'),
    symbol('sparkle:fill', left + 352, 52, 44, '#FFE28A'),
    words('经营数据看板', 296, 146, 72),
    words('销售 · 商品 · 会员 一屏掌握', 296, 214, 33, '#DCE9FF'),
  )
}
