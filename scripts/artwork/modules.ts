/*
 * Turns short descriptions (words, two colours, names of symbols) into vector pictures for
 * banners, notices and file types. `poster` and `sign` take the content first and give back a
 * function that still waits for a width and a height. The table of drawings keeps such functions
 * under the keys of the two imported picture tables; `moduleDrawings` then calls them with the
 * sizes from those tables and pairs the results with file paths. A poster that is in neither table
 * is added there with its own path and size.
 */
import {filePictures, modulePictures} from '../../packages/common/assets/modulePictures'
import {dataBanner} from './dataBanner'
import {box, disc, type Picture, picture, slope, symbol} from './svg'

/**
 * The size comes last, so one drawing can serve pictures of different sizes.
 */
type Draw = (width: number, height: number) => Picture

/**
 * `y` is the baseline of the text and `x` its left end. The text goes into the markup as it is, so
 * it must not hold `&` or `<`.
 */
const line = (text: string, x: number, y: number, size: number, weight: number, fill = '#FFFFFF') =>
  `<text x="${x}" y="${y}" font-family="Noto Sans CJK SC" font-weight="${weight}" font-size="${size}" letter-spacing="${size * 0.05}" fill="${fill}">${text}</text>`

/**
 * `colors` runs from deep to light, and the deep one also colours the tag's words and the shadows.
 * `drawings` are the main, the upper and the lower emblem, in that order.
 */
type Poster = {tag: string; title: string; more: string; colors: [string, string]; drawings: [string, string, string]}

/** Words on the left; on the right a large emblem with two small ones floating beside it. */
const poster =
  ({tag, title, more, colors: [deep, light], drawings: [main, upper, lower]}: Poster): Draw =>
  (width, height) => {
    // The middle of the large emblem; the words on the left hang from the same `y`.
    const [x, y] = [width * 0.78, height * 0.5]
    // Emblems, rings and sparkle are measured in `r`. At a height of 440 it is 140.8; from about
    // 469 on it stays at 150, so a taller banner gets no larger emblem.
    const r = Math.min(height * 0.32, 150)
    // Shadow, paper and symbol lie in one group that turns about the chip's own middle, so they
    // stay aligned. The shadow is the same box, 7% of the side lower.
    const chip = (drawing: string, cx: number, cy: number, side: number, turn: number) =>
      `<g transform="rotate(${turn} ${cx} ${cy})">${box(cx - side / 2, cy - side / 2 + side * 0.07, side, side, side * 0.28, deep, 'opacity="0.28"')}${box(cx - side / 2, cy - side / 2, side, side, side * 0.28, 'url(#paper)')}${symbol(drawing, cx, cy, side * 0.64, 'url(#ground)')}</g>`
    // Parts go from back to front. The tag's box allows 31.5 for a character, which is the font
    // size of 30 plus its spacing of 1.5, and 46 for both ends: four characters make 172.
    return picture(
      width,
      height,
      `<defs>${slope('ground', deep, light)}${slope('paper', '#FFFFFF', '#F1F5FF')}</defs>`,
      box(0, 0, width, height, 0, 'url(#ground)'),
      disc(x, y, r * 2.1, '#FFFFFF', 0.08),
      disc(x, y, r * 1.5, '#FFFFFF', 0.12),
      `<path fill="#FFFFFF" opacity="0.09" d="M0 ${height * 0.84}C${width * 0.25} ${height * 0.72} ${width * 0.5} ${height * 1.04} ${width} ${height * 0.8}V${height}H0Z"/>`,
      chip(main, x, y, r * 1.7, 6),
      chip(upper, x + r * 1.02, y - r * 0.88, r * 0.66, 14),
      chip(lower, x - r * 1.0, y + r * 0.82, r * 0.72, -12),
      symbol('sparkle:fill', x - r * 1.15, y - r * 0.85, r * 0.36, '#FFE28A'),
      disc(x + r * 1.2, y + r * 0.75, 10, '#FFE28A'),
      box(66, y - 140, tag.length * 31.5 + 46, 54, 27, '#FFFFFF'),
      line(tag, 90, y - 102, 30, 700, deep),
      line(title, 62, y + 20, 78, 700),
      line(more, 66, y + 92, 34, 400),
    )
  }

/**
 * Two keys of the table below share this poster.
 */
const academy = poster({
  tag: '在线课程',
  title: '每天学一点',
  more: '业务技能 · 服务规范 · 店长成长',
  colors: ['#4A4FE8', '#8FA6FF'],
  drawings: ['graduation-cap:fill', 'medal:fill', 'book-open-text:fill'],
})

/**
 * The symbol is as large as the picture is high, so the width should be no less than the height.
 */
const sign =
  (drawing: string, light: string, deep: string): Draw =>
  (width, height) =>
    picture(
      width,
      height,
      `<defs>${slope('ink', light, deep)}</defs>`,
      symbol(drawing, width / 2, height / 2, height, 'url(#ink)'),
    )

/**
 * The white disc of 148 under the blue one of 128 leaves a rim of 20.
 */
const noticeHead: Draw = (width, height) => {
  // Offsets from this middle are fixed and do not shrink with the picture; the right cloud has its
  // middle 236 away from it.
  const [x, y] = [width / 2, height / 2]
  return picture(
    width,
    height,
    `<defs>${slope('emblem', '#6FA8FF', '#1A6AFF')}</defs>`,
    symbol('cloud-solid', x - 230, y + 60, 130, '#E3EEFF'),
    symbol('cloud-solid', x + 236, y + 72, 104, '#E3EEFF'),
    disc(x, y, 148, '#FFFFFF'),
    disc(x, y, 128, 'url(#emblem)'),
    symbol('megaphone:fill', x, y, 150),
    symbol('sparkle:fill', x + 190, y - 84, 64, '#FFD67A'),
    symbol('sparkle:fill', x - 186, y - 62, 40, '#FFFFFF'),
  )
}

/**
 * The key type ties this table to both picture tables: a key added there without a drawing here
 * fails the type check.
 */
const drawings: Record<keyof typeof modulePictures | keyof typeof filePictures, Draw> = {
  'banner-2': poster({
    tag: '用心经营',
    title: '好店每一天',
    more: '货架丰满 · 环境整洁 · 微笑服务',
    colors: ['#1A62F5', '#62B4FF'],
    drawings: ['storefront:fill', 'heart:fill', 'basket:fill'],
  }),
  banner: poster({
    tag: '食品安全',
    title: '新鲜看得见',
    more: '每日查效期，顾客更放心',
    colors: ['#0C9A6A', '#6FDCA4'],
    drawings: ['shield-check:fill', 'leaf:fill', 'carrot:fill'],
  }),
  'banner-3': poster({
    tag: '高效配送',
    title: '今日订明日达',
    more: '16:00 前提交补货单，次日到店',
    colors: ['#F0621F', '#FFBC5C'],
    drawings: ['truck:fill', 'clock:fill', 'package:fill'],
  }),
  'banner-data': dataBanner,
  banner1: academy,
  academyBanner: academy,
  notice: sign('bell:fill', '#6FA8FF', '#1A6AFF'),
  noticeUnread: sign('bell-ringing:fill', '#6FA8FF', '#1A6AFF'),
  noticeHead,
  news: sign('chat-circle-dots:fill', '#FFB45C', '#F5821F'),
  word: sign('file-doc:fill', '#5C9AFF', '#1A6AFF'),
  pdf: sign('file-pdf:fill', '#FF8A80', '#F53F3F'),
  ppt: sign('file-ppt:fill', '#FFB070', '#EE7426'),
  image: sign('file-image:fill', '#5ED6F2', '#1C9FD6'),
  excel: sign('file-xls:fill', '#4AD9A6', '#17AE7B'),
  audio: sign('file-audio:fill', '#FF9ED3', '#E2539F'),
  video: sign('file-video:fill', '#AE95FF', '#7453EC'),
  default: sign('file:fill', '#B8C2D1', '#86909C'),
}

/**
 * Not in the table above, since it has no key there.
 */
const winterDriving = poster({
  tag: '安全提示',
  title: '冬季慢一点',
  more: '查车况 · 控车速 · 保车距',
  colors: ['#1F5FB8', '#6CC4F0'],
  drawings: ['truck:fill', 'snowflake:bold', 'traffic-cone:fill'],
})

/** The pictures of the home page's own modules and of a stand-in announcement, by their paths. */
export const moduleDrawings = (): [string, Picture][] => [
  ...Object.entries({...modulePictures, ...filePictures}).map(([key, [file, width, height]]): [string, Picture] => [
    `packages/common/src/assets/${file}`,
    drawings[key as keyof typeof drawings](width, height),
  ]),
  ['announcements/winter-driving', winterDriving(1098, 440)],
]
