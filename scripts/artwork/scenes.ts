/*
 * Draws the pictures that belong to one place on a screen, such as emblems, badges, dialog
 * ribbons, page heads and placeholders. Small makers take a symbol and colours and give back a
 * function of width and height; larger scenes are such functions themselves. `scenes` collects
 * them by name for a caller that chooses the sizes. The frame pictures are spread into the middle
 * of that table, so a name they share with a later entry yields to it, while an earlier one is
 * replaced.
 */
import {homeFrame} from './homeFrame'
import {box, disc, fall, type Picture, picture, slope, symbol, words} from './svg'

const primary = '#1A6AFF'
const sky = '#EAF2FF'
const pale = '#D3E4FF'
const grey = '#86909C'

/**
 * Sizes inside a drawing are mostly fractions of these two numbers; where fixed numbers are used,
 * the drawing suits a certain size and does not scale.
 */
type Draw = (width: number, height: number) => Picture

/** An emblem on a disc with soft rings round it. */
const emblem =
  (drawing: string, light: string, deep: string): Draw =>
  (width, height) => {
    // All radii come from the height and the width only centres them, so a picture narrower than
    // it is high would lose the sides of its rings. The soft discs overlap: between 0.64 and 0.82
    // of `r` the colour covers 1 - 0.84 * 0.74, about 38%, and outside that 16%.
    const r = height / 2
    return picture(
      width,
      height,
      `<defs>${slope('emblem', light, deep)}</defs>`,
      disc(width / 2, r, r * 0.98, light, 0.16),
      disc(width / 2, r, r * 0.82, light, 0.26),
      disc(width / 2, r, r * 0.64, 'url(#emblem)'),
      symbol(drawing, width / 2, r, r * 0.76),
    )
  }

/**
 * At a height of 100 the white disc has a radius of 48 and the coloured one 42, which leaves a rim
 * of 6. The 2 at the edge is fixed while the 8% shrinks with the height, so at 25 or less no rim
 * is left.
 */
const badge =
  (drawing: string, color: string): Draw =>
  (width, height) =>
    picture(
      width,
      height,
      disc(width / 2, height / 2, height / 2 - 2, '#FFFFFF'),
      disc(width / 2, height / 2, height / 2 - height * 0.08, color),
      symbol(drawing, width / 2, height / 2, height * 0.62),
    )

/** The title of a dialog on a ribbon that stands half out of the dialog's upper edge. */
const ribbon =
  (title: string, drawing: string): Draw =>
  (width, height) => {
    // The band itself; the rest of the picture is room for the two tails.
    const [w, h] = [width * 0.82, height * 0.68]
    // The band is centred across, with 9% of the width free on either side, and starts 10% down.
    const [x, y] = [(width - w) / 2, height * 0.1]
    // `drop` is how much lower the tails hang. 0.1 + 0.22 + 0.68 makes 1, so their lower edge
    // meets the picture's lower edge; raising one of these shares cuts them off.
    const [fold, drop] = [width * 0.09, height * 0.22]
    const size = height * 0.32
    // An estimate for full-width characters, at 1.08 of the font size each: four of them at a
    // height of 100 give 4 * 32 * 1.08, about 138. It places the symbol to the left of the title;
    // narrow letters would leave a gap there.
    const text = title.length * size * 1.08
    // `from` is the end behind the band and `to` the free end. The notch lies 30% of the way back
    // from `to`, and as the difference carries its sign, the same formula serves the left and the
    // right tail.
    const tail = (from: number, to: number) =>
      `<path fill="#0B4FCB" d="M${from} ${y + drop}H${to}L${to + (from - to) * 0.3} ${y + drop + h / 2}L${to} ${y + drop + h}H${from}Z"/>`
    // The tails and the dark folds come first, so the band covers their inner ends. The folds
    // start 1 above the band's lower edge, which leaves no seam between them.
    return picture(
      width,
      height,
      `<defs>${fall('ribbon', '#5C9AFF', primary)}</defs>`,
      tail(x + fold * 0.9, x - fold * 0.9),
      tail(x + w - fold * 0.9, x + w + fold * 0.9),
      `<path fill="#083A99" d="M${x} ${y + h - 1}H${x + fold * 0.9}V${y + h + drop}ZM${x + w} ${y + h - 1}H${x + w - fold * 0.9}V${y + h + drop}Z"/>`,
      box(x, y, w, h, height * 0.1, 'url(#ribbon)'),
      symbol(drawing, width / 2 - text / 2 - size * 0.25, y + h / 2, size * 1.25),
      words(title, width / 2 + size * 0.62, y + h / 2 + size * 0.36, size),
    )
  }

/**
 * The head reaches from 23% to 57% of the height. The shoulders are an ellipse that starts at 63%
 * and would end at 125%, so the picture's lower edge cuts it.
 */
const avatar =
  (light: string, deep: string): Draw =>
  (width, height) =>
    picture(
      width,
      height,
      `<defs>${fall('back', light, deep)}</defs>`,
      box(0, 0, width, height, 0, 'url(#back)'),
      disc(width / 2, height * 0.4, height * 0.17, '#FFFFFF', 0.8),
      `<ellipse cx="${width / 2}" cy="${height * 0.94}" rx="${width * 0.32}" ry="${height * 0.31}" fill="#FFFFFF" opacity="0.8"/>`,
    )

/**
 * Margin, corners and symbols are all fractions, so the logo can be drawn at any size; it is meant
 * to be square, as the corner radius follows the width alone.
 */
const logo: Draw = (width, height) =>
  picture(
    width,
    height,
    `<defs>${slope('logo', '#4F93FF', '#0A55E6')}</defs>`,
    box(width * 0.03, height * 0.03, width * 0.94, height * 0.94, width * 0.23, 'url(#logo)'),
    disc(width * 0.76, height * 0.22, width * 0.1, '#FFC227'),
    symbol('storefront:fill', width / 2, height * 0.54, width * 0.7),
  )

/** A coloured sky with soft discs, for the head of a page. */
const pageHead: Draw = (width, height) =>
  picture(
    width,
    height,
    `<defs>${slope('sky', '#5C9DFF', '#1A62F5')}</defs>`,
    box(0, 0, width, height, 0, 'url(#sky)'),
    disc(width * 0.9, height * 0.1, height * 0.52, '#FFFFFF', 0.09),
    disc(width * 0.98, height * 0.34, height * 0.36, '#FFFFFF', 0.09),
    disc(width * 0.08, height * 0.96, height * 0.4, '#FFFFFF', 0.07),
  )

/**
 * The hill comes before the store and the truck, so that they stand on it. Their places follow the
 * height but their sizes follow the width: with other proportions their feet move against the hill
 * and need new numbers.
 */
const loginBackground: Draw = (width, height) =>
  picture(
    width,
    height,
    `<defs>${fall('day', '#CFE2FF', '#F7FAFF')}${slope('hill', '#B9D4FF', '#E3EEFF')}</defs>`,
    box(0, 0, width, height, 0, 'url(#day)'),
    disc(width * 0.92, height * 0.05, width * 0.42, '#FFFFFF', 0.34),
    disc(width * 0.02, height * 0.2, width * 0.26, '#FFFFFF', 0.3),
    symbol('cloud-solid', width * 0.78, height * 0.2, width * 0.2, '#FFFFFF', 'opacity="0.6"'),
    `<path fill="url(#hill)" d="M0 ${height * 0.88}C${width * 0.3} ${height * 0.82} ${width * 0.56} ${height * 0.95} ${width} ${height * 0.86}V${height}H0Z"/>`,
    symbol('storefront:fill', width * 0.26, height * 0.855, width * 0.17, '#9CC0FA'),
    symbol('truck:fill', width * 0.72, height * 0.877, width * 0.13, '#9CC0FA'),
  )

/** A morning sky over a street of stores, which fades into the white page below. */
const signInHead: Draw = (width, height) => {
  // The line on which the houses stand, and the upper edge of the pale ground below them.
  const street = height * 0.47
  // `x` and `size` are fractions of the width. The middle of the symbol is 0.36 of its size above
  // the street, so the lowest 0.14 of its square hangs below the line. At a width of 1000 a size
  // of 0.16 puts the middle 57.6 above it.
  const house = (drawing: string, x: number, size: number) =>
    symbol(drawing, width * x, street - width * size * 0.36, width * size, '#FFFFFF', 'opacity="0.62"')
  // Clear down to 30% of the height, half white at 56% and fully white from 96%, so that the lower
  // edge has no visible border with a white page.
  const mist = `<linearGradient id="mist" x2="0" y2="1"><stop offset="0.3" stop-color="#FFF" stop-opacity="0"/><stop offset="0.56" stop-color="#FFF" stop-opacity="0.5"/><stop offset="0.96" stop-color="#FFF"/></linearGradient>`
  // The ground and the mist come after the houses because they must fade them too.
  return picture(
    width,
    height,
    `<defs>${slope('sky', '#A3C6FF', '#D5ECFF')}${mist}</defs>`,
    box(0, 0, width, height, 0, 'url(#sky)'),
    disc(width * 0.94, height * 0.04, width * 0.32, '#FFFFFF', 0.18),
    disc(width * 0.94, height * 0.04, width * 0.2, '#FFFFFF', 0.22),
    symbol('cloud-solid', width * 0.27, height * 0.1, width * 0.1, '#FFFFFF', 'opacity="0.55"'),
    symbol('cloud-solid', width * 0.72, height * 0.21, width * 0.08, '#FFFFFF', 'opacity="0.7"'),
    house('buildings:fill', 0.08, 0.16),
    house('storefront:fill', 0.215, 0.12),
    house('tree:fill', 0.31, 0.07),
    house('truck:fill', 0.72, 0.1),
    house('warehouse:fill', 0.86, 0.16),
    house('tree:fill', 0.975, 0.08),
    box(0, street, width, height - street, 0, '#FFFFFF', 'opacity="0.5"'),
    box(0, 0, width, height, 0, 'url(#mist)'),
  )
}

/**
 * Unlike `badge` this has no white rim: the disc touches the upper and lower edges.
 */
const socialIcon =
  (drawing: string, light: string, deep: string): Draw =>
  (width, height) =>
    picture(
      width,
      height,
      `<defs>${slope('ground', light, deep)}</defs>`,
      disc(width / 2, height / 2, height / 2, 'url(#ground)'),
      symbol(drawing, width / 2, height / 2, height * 0.62),
    )

/**
 * The clipping box is 60 higher than the picture, so its lower corners, with their radius of 48,
 * fall outside and just the upper corners look round. The group is opened and closed by separate
 * parts: what has to be clipped must stand between them.
 */
const updateBackground: Draw = (width, height) =>
  picture(
    width,
    height,
    `<defs>${slope('sky', '#69A6FF', '#1A62F5')}<clipPath id="edge">${box(0, 0, width, height + 60, 48, '#000')}</clipPath></defs>`,
    '<g clip-path="url(#edge)">',
    box(0, 0, width, height, 0, 'url(#sky)'),
    disc(width * 0.8, height * 0.4, height * 0.56, '#FFFFFF', 0.1),
    disc(width * 0.8, height * 0.4, height * 0.38, '#FFFFFF', 0.12),
    symbol('rocket-launch:fill', width * 0.8, height * 0.4, height * 0.5),
    symbol('cloud-solid', width * 0.6, height * 0.88, height * 0.5, '#FFFFFF', 'opacity="0.35"'),
    symbol('cloud-solid', width * 0.95, height * 0.92, height * 0.6, '#FFFFFF', 'opacity="0.55"'),
    '</g>',
  )

const searchNone: Draw = (width, height) => {
  // Places across are counted from the middle, so extra width becomes empty space on both sides.
  const x = width / 2
  // The lines of text on the sheet share one left edge, which is also that of the small tile above
  // them.
  const line = (y: number, w: number) => box(x - 92, y, w, 14, 7, pale)
  // The sheet ends at 328 whatever the height, while the shadow lies at 90% of it; the two meet at
  // a height of about 364. The white disc comes after the lines and hides the ends that run under
  // the glass. The glass itself is set 14 further right and down, because its handle points that
  // way and its lens is off the symbol's middle.
  return picture(
    width,
    height,
    `<defs>${fall('sheet', '#FFFFFF', '#F3F7FF')}${slope('glass', '#8DB8FF', '#3D80F7')}</defs>`,
    `<ellipse cx="${x}" cy="${height * 0.9}" rx="${width * 0.36}" ry="22" fill="#E6EEFB"/>`,
    symbol('cloud-solid', x - 232, 128, 124, '#E3ECFB'),
    symbol('cloud-solid', x + 226, 92, 96, '#E3ECFB'),
    symbol('sparkle:fill', x + 196, 206, 40, '#FFD67A'),
    symbol('sparkle:fill', x - 176, 232, 28, '#BFD6FF'),
    box(x - 128, 36, 256, 292, 24, 'url(#sheet)', `stroke="${pale}" stroke-width="5"`),
    box(x - 92, 74, 64, 64, 14, sky),
    symbol('package:fill', x - 60, 106, 48, '#A9C8FF'),
    box(x - 10, 84, 100, 14, 7, pale),
    box(x - 10, 114, 66, 14, 7, sky),
    line(170, 184),
    line(204, 130),
    line(238, 90),
    disc(x + 84, 236, 62, '#FFFFFF'),
    symbol('magnifying-glass:bold', x + 98, 250, 176, 'url(#glass)'),
  )
}

/**
 * Measured by the shorter side, so that at a scale of 1 the symbol's square fits: 40 by 20 gives a
 * symbol of 20.
 */
const plain =
  (drawing: string, color: string, scale = 1): Draw =>
  (width, height) =>
    picture(width, height, symbol(drawing, width / 2, height / 2, Math.min(width, height) * scale, color))

/**
 * The symbol follows the width alone, which suits a square or a tall picture.
 */
const goodsPlaceholder: Draw = (width, height) =>
  picture(
    width,
    height,
    box(0, 0, width, height, 0, '#F2F4F8'),
    symbol('package:fill', width / 2, height / 2, width * 0.52, '#C5CEDC'),
  )

/**
 * A stroke lies half on each side of its outline. With an inset of 4 and a width of 4 it covers 2
 * to 6 from the edge, so nothing of the dashes is cut.
 */
const upload: Draw = (width, height) =>
  picture(
    width,
    height,
    box(4, 4, width - 8, height - 8, 20, '#F7F8FA', 'stroke="#C9CDD4" stroke-width="4" stroke-dasharray="14 10"'),
    symbol('camera-plus', width / 2, height / 2, width * 0.42, grey),
  )

/**
 * The common ground of the papers below. `parts` are laid on top of it in the order given.
 */
const card = (width: number, height: number, ...parts: string[]) =>
  picture(
    width,
    height,
    `<defs>${slope('card', '#F1F6FF', '#D8E7FF')}</defs>`,
    box(3, 3, width - 6, height - 6, 28, 'url(#card)', 'stroke="#B7D0FB" stroke-width="4"'),
    ...parts,
  )

/**
 * `gap` runs from top to top, not between the bars: 84 with the usual 54 gives bars at 84, 138 and
 * 192, with 34 free between them. The result is one string, so it counts as a single part of a
 * card.
 */
const rows = (x: number, y: number, widths: number[], gap = 54) =>
  widths.map((width, i) => box(x, y + i * gap, width, 20, 10, '#B7D0FB')).join('')

/**
 * The lines keep to the left edge and the photo to the right: its box ends 60 before the edge, and
 * width - 149 is the middle of that box. A narrower card brings the two closer together.
 */
const idCardFront: Draw = (width, height) =>
  card(
    width,
    height,
    rows(56, 84, [190, 130, 250]),
    rows(56, 318, [420]),
    box(width - 238, 72, 178, 214, 18, '#FFFFFF'),
    symbol('user:fill', width - 149, 184, 196, '#A9C8FF'),
  )

/**
 * Everything is placed from the upper left corner. The longest line ends at 244 + 340 = 584, so
 * the card must be wider than that.
 */
const idCardBack: Draw = (width, height) =>
  card(
    width,
    height,
    disc(134, 126, 66, '#FFFFFF'),
    symbol('star:fill', 134, 126, 92, '#F7A9A0'),
    rows(244, 92, [340, 240], 52),
    rows(150, 270, [420, 420], 54),
  )

/**
 * The seal is placed from the lower right corner and drawn last, so it lies over any line that
 * reaches it.
 */
const licence: Draw = (width, height) =>
  card(
    width,
    height,
    box(width / 2 - 130, 58, 260, 28, 14, '#8DB4F7'),
    rows(70, 140, [420, 470, 360, 260], 50),
    symbol('seal-check:fill', width - 136, height - 110, 132, '#F7A9A0'),
  )

/** Quiet enough for two lines of text over it. */
const certificationCard: Draw = (width, height) =>
  picture(
    width,
    height,
    `<defs>${slope('card', '#F1F6FF', '#D3E4FF')}</defs>`,
    box(0, 0, width, height, 0, 'url(#card)'),
    disc(width * 0.94, height * 0.9, height * 0.78, '#FFFFFF', 0.26),
    symbol('seal-check:fill', width * 0.92, height * 0.84, height * 0.8, '#FFFFFF', 'opacity="0.5"'),
  )

/**
 * The path joins the upper right, lower right and lower left corners. At 70% both ways the tick
 * sits well inside that half.
 */
const cornerTick: Draw = (width, height) =>
  picture(
    width,
    height,
    `<path fill="${primary}" d="M${width} 0V${height}H0Z"/>`,
    symbol('check:bold', width * 0.7, height * 0.7, width * 0.46),
  )

/**
 * The line ends at width - 12, which is 8 past the middle of the caret, so the two join without a
 * gap.
 */
const pathArrow: Draw = (width, height) =>
  picture(
    width,
    height,
    box(6, height / 2 - 2, width - 18, 4, 2, '#A9B4C4'),
    symbol('caret-right:bold', width - 20, height / 2, height * 0.72, '#A9B4C4'),
  )

/**
 * Used for the three trade pictures, which can thus be changed without touching the other badges.
 */
const small = (drawing: string, color: string): Draw => badge(drawing, color)

/** Pictures that are no tiles: each is drawn for its place on a screen. */
export const scenes = {
  addBadge: badge('plus:bold', primary),
  alertNotify: emblem('bell-ringing:fill', '#6FA8FF', primary),
  alertWarning: emblem('warning:fill', '#FFC266', '#F58A1F'),
  arrowRight: plain('caret-right', grey),
  avatar: avatar('#8DBBFF', '#3D80F7'),
  avatarPlain: avatar('#D5DCE6', '#AEB8C6'),
  // The parameters need no types here: `satisfies` gives them those of `Draw`, and still leaves
  // the exact names of the table known to its users.
  camera: (width, height) =>
    picture(
      width,
      height,
      disc(width / 2, height / 2, height / 2, primary),
      symbol('camera:fill', width / 2, height / 2, height * 0.6),
    ),
  certification: emblem('shield-check:fill', '#6FA8FF', primary),
  certificationCard,
  closeDisc: plain('x-circle:fill', '#A9B4C4'),
  closeRing: plain('x-circle', '#FFFFFF'),
  cornerTick,
  failed: emblem('x:bold', '#FF9A94', '#F53F3F'),
  feishu: socialIcon('bird:fill', '#3CC8F0', '#2F63FF'),
  finish: emblem('flag-checkered:fill', '#6FA8FF', primary),
  goodsPlaceholder,
  idCardBack,
  ...homeFrame,
  idCardFront,
  licence,
  loginBackground,
  logo,
  magnify: plain('arrows-out-simple', grey),
  messageNotify: emblem('chat-dots:fill', '#6FA8FF', primary),
  modalBatch: ribbon('选择批次', 'stack:fill'),
  modalCalendar: ribbon('选择日期', 'calendar-dots:fill'),
  modalInventory: ribbon('选择库存', 'warehouse:fill'),
  modalMobile: ribbon('手机验证', 'device-mobile:fill'),
  modalNotice: ribbon('通知公告', 'megaphone:fill'),
  modalTip: ribbon('提示', 'lightbulb:fill'),
  modalUnit: ribbon('选择单位', 'package:fill'),
  pageHead,
  pathArrow,
  qrCode: plain('qr-code', '#1D2129'),
  tipsBadge: badge('exclamation-mark:bold', '#FF7D01'),
  removeBadge: badge('minus:bold', '#F53F3F'),
  searchNone,
  shiftRight: plain('caret-double-right', grey),
  signInHead,
  success: emblem('check:bold', '#6EDFA0', '#00B42B'),
  tick: plain('check:bold', primary),
  tradeAbnormal: small('exclamation-mark:bold', '#F58A1F'),
  tradeCollection: small('currency-jpy:bold', '#17AE7B'),
  tradeRefund: small('arrow-u-up-left:bold', '#F53F3F'),
  updateBackground,
  upload,
  weChat: socialIcon('wechat-logo:fill', '#3DDB7F', '#07B257'),
} satisfies Record<string, Draw>
