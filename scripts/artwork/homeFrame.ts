/*
 * Draws the backgrounds of the home tabs and the pictures that float over the home, all as SVG.
 * `street` takes colours and gives back a function that draws at a given size, so one skyline
 * serves four colour schemes. The bell and the service button take one size for both sides, the
 * payment picture a width and a height. Shapes are painted in the order of the arguments, later
 * ones on top.
 */
import {box, disc, fall, picture, slope, symbol} from './svg'

/** Left edge, width and height of each house of the street, as shares of the picture. */
const houses = [
  [0.5, 0.06, 0.7],
  [0.57, 0.08, 0.8],
  [0.66, 0.05, 0.73],
  [0.72, 0.09, 0.88],
  [0.82, 0.06, 0.77],
  [0.89, 0.09, 0.84],
]

/** A skyline under a low sun, faint enough to write on. Cards cover all but its top and its edges. */
const street =
  (deep: string, light: string, ink = '#FFFFFF', strength = 1) =>
  (width: number, height: number) => {
    const house = ([x, w, h]: number[]) => {
      // A house stands on the bottom edge, so its top is what its height leaves free: a share of
      // 0.7 starts at 30 per cent from above.
      const [left, top] = [x * width, (1 - h) * height]
      // Each column takes 16, of which the window is 8, and at least 10 in all stay free at the
      // sides. A house 45 wide gets 2 columns.
      const columns = Math.floor((w * width - 10) / 16)
      // The last column needs no gap after it, hence the 8 given back. At 45 wide, 2 columns fill
      // 24, which leaves 10.5 on each side.
      const margin = (w * width - columns * 16 + 8) / 2
      // Six rows, counted from left to right and then down. Every fifth window from the fourth on
      // is left out, which looks irregular because the columns seldom number five.
      const windows = Array.from({length: columns * 6}, (_, n) =>
        n % 5 === 3
          ? ''
          : box(left + margin + (n % columns) * 16, top + 14 + Math.floor(n / columns) * 20, 8, 10, 2, ink),
      )
      return `${box(left, top, w * width, h * height, 6, 'url(#house)')}<g opacity="${0.16 * strength}">${windows.join('')}</g>`
    }
    // A wave from the left edge to the right, filled down to the bottom. As y grows downwards, a
    // positive `rise` swells first and then dips, and a negative one does the reverse, so the two
    // hills don't run side by side.
    const hill = (y: number, rise: number) =>
      `<path fill="${ink}" opacity="${0.09 * strength}" d="M0 ${y}C${width * 0.3} ${y - rise} ${width * 0.6} ${y + rise} ${width} ${y - rise / 2}V${height}H0Z"/>`
    // The three discs of the sun share a centre, so their faint white adds up towards the middle.
    // The hills come last and cover the feet of the houses.
    return picture(
      width,
      height,
      `<defs>${slope('sky', deep, light)}<linearGradient id="house" x2="0" y2="1"><stop stop-color="${ink}" stop-opacity="${0.17 * strength}"/><stop offset="1" stop-color="${ink}" stop-opacity="0"/></linearGradient></defs>`,
      box(0, 0, width, height, 0, 'url(#sky)'),
      ...[0.62, 0.42, 0.24].map(radius => disc(width * 0.86, height * 0.1, height * radius, '#FFFFFF', 0.06)),
      ...houses.map(house),
      hill(height * 0.58, height * 0.22),
      hill(height * 0.8, -height * 0.18),
    )
  }

/**
 * All measures are shares of `size`, so the bell looks the same at any size. The pale disc under
 * the red one is larger by 0.03 of it, which leaves a thin rim around the badge.
 */
const taskBell = (size: number) =>
  picture(
    size,
    size,
    `<defs>${slope('bell', '#FFB13D', '#FF6F00')}</defs>`,
    disc(size / 2, size / 2, size / 2, '#FFE0C4'),
    `<g transform="rotate(-12 ${size / 2} ${size / 2})">${symbol('bell-ringing:fill', size / 2, size / 2, size * 0.66, 'url(#bell)')}</g>`,
    disc(size * 0.8, size * 0.2, size * 0.17, '#FFF3EB'),
    disc(size * 0.8, size * 0.2, size * 0.14, '#FF2121'),
    symbol('exclamation-mark:bold', size * 0.8, size * 0.2, size * 0.21),
  )

/** The button rests half in the screen's edge, so either half has to look whole. */
const customerService = (size: number) =>
  picture(
    size,
    size,
    `<defs>${slope('disc', '#5C9DFF', '#1A62F5')}<filter id="soft"><feGaussianBlur stdDeviation="${size * 0.025}"/></filter></defs>`,
    `<g filter="url(#soft)">${disc(size / 2, size * 0.52, size * 0.42, '#0B3A99', 0.3)}</g>`,
    disc(size / 2, size / 2, size * 0.43, '#FFFFFF'),
    disc(size / 2, size / 2, size * 0.39, 'url(#disc)'),
    symbol('headset:fill', size / 2, size * 0.49, size * 0.5),
  )

/** A shield before a bank card and a payment code. */
function paymentShield(width: number, height: number) {
  // Parts are placed from this centre but keep their own sizes, so a small picture would crop
  // them.
  const [x, y] = [width / 2, height / 2]
  // Uses the gradient "coin", so it only works within the picture below, which defines it.
  const coin = (left: number, top: number, radius: number) =>
    disc(left, top, radius, 'url(#coin)') + symbol('currency-jpy:bold', left, top, radius * 1.2)
  // Card and code come before the shield, which hides their inner edges. The first shield is
  // larger than the second and shows as a rim around it.
  return picture(
    width,
    height,
    `<defs>${slope('shield', '#6FA8FF', '#1257EE')}${slope('card', '#BBD6FF', '#7FB0FF')}${fall('coin', '#FFD65C', '#FF9F1A')}</defs>`,
    `<ellipse cx="${x}" cy="${height - 34}" rx="190" ry="16" fill="#E3EDFF"/>`,
    `<g transform="rotate(-14 ${x - 150} ${y})">`,
    box(x - 250, y - 60, 210, 138, 18, 'url(#card)'),
    box(x - 250, y - 32, 210, 24, 0, '#4F8DFA'),
    box(x - 230, y + 36, 70, 14, 7, '#FFFFFF'),
    `</g><g transform="rotate(12 ${x + 160} ${y})">`,
    box(x + 76, y - 66, 152, 152, 22, '#E3EDFF'),
    symbol('qr-code:fill', x + 156, y + 10, 124, '#4F8DFA'),
    '</g>',
    symbol('shield:fill', x, y - 10, 350),
    symbol('shield:fill', x, y - 11, 312, 'url(#shield)'),
    symbol('check:bold', x, y - 20, 140),
    coin(x - 130, y + 104, 32),
    coin(x + 178, y - 122, 24),
    symbol('star-four:fill', x - 176, y - 126, 38, '#FFD65C'),
  )
}

/** What the frame of the home tabs shows, and what floats over the home. */
export const homeFrame = {
  paleStreet: street('#DCE8FB', '#EEF3FB', '#5C8FE6', 0.8),
  blueStreet: street('#1560F5', '#4D9BFF'),
  greenStreet: street('#05935A', '#35C58C'),
  orangeStreet: street('#F05A0A', '#FF9F40'),
  taskBell,
  customerService,
  paymentShield,
}
