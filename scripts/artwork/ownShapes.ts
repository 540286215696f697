/*
 * Supplies drawings by name to `shape`, which looks here before it looks in the icon package, so a
 * name used here hides the package's own. An entry that starts with a capital `M` is finished path
 * data on the 256 grid; other entries are formulas that `shape` reads again, so they may build on
 * further entries but must not lead back to themselves. The helpers give path data for bars, dots
 * and lines through points. They run once, when the module loads, and they draw their outlines
 * clockwise, so overlapping pieces join, while an inner outline that runs the other way cuts a
 * hole.
 */
import {characters} from './characters'

/**
 * One decimal is kept, which shortens the paths: 89.636 becomes 89.6.
 */
const places = (n: number) => Math.round(n * 10) / 10

/** A bar with round ends between two points. */
function bar(x1: number, y1: number, x2: number, y2: number, width: number) {
  // The two points must differ, because a length of zero would turn the divisions below into NaN.
  const length = Math.hypot(x2 - x1, y2 - y1)
  // Half the width is both the distance from the middle line to a side and the radius of the round
  // ends.
  const r = width / 2
  // `dx` and `dy` are the bar's direction turned by a quarter and stretched to `r`. From 96,160 to
  // 160,96 with a width of 18 the length is 90.5, `dx` is -6.4 and `dy` is 6.4, so the outline
  // starts at 89.6,153.6.
  const dx = ((y2 - y1) / length) * r
  const dy = ((x2 - x1) / length) * r
  // Corners are rounded here, after the sums, so that rounding errors do not add up.
  const at = (x: number, y: number) => `${places(x)} ${places(y)}`
  // Along one side, round the far end, back along the other side and round the near end. The sweep
  // flag of 1 keeps this clockwise whichever way the bar points.
  return (
    `M${at(x1 + dx, y1 - dy)}L${at(x2 + dx, y2 - dy)}A${r} ${r} 0 0 1 ${at(x2 - dx, y2 + dy)}` +
    `L${at(x1 - dx, y1 + dy)}A${r} ${r} 0 0 1 ${at(x1 + dx, y1 - dy)}Z`
  )
}

/**
 * Two half circles, because an arc that ends where it starts draws nothing.
 */
const dot = (x: number, y: number, r: number) =>
  `M${x} ${y - r}A${r} ${r} 0 0 1 ${x} ${y + r}A${r} ${r} 0 0 1 ${x} ${y - r}Z`

/** A raindrop: a slanting bar that ends at this point. */
const drop = (x: number, y: number, height: number) => bar(x + height * 0.58, y - height, x, y, 16)

/** Lines through points on a grid of 100, which is laid over the middle of the package's. */
function strokes(lines: string, width: number) {
  // `|` parts the lines, a space the points and a comma the coordinates. 0 becomes 32, 50 becomes
  // 128 and 100 becomes 224; numbers a little outside are allowed, as -2 gives 28.16. Neighbouring
  // points become one bar each, whose round ends fill the corners. A line of a single point draws
  // nothing, and two equal points in a row are not allowed.
  const pointsOf = (line: string) => line.split(' ').map(point => point.split(',').map(n => 32 + Number(n) * 1.92))
  return lines
    .split('|')
    .map(pointsOf)
    .flatMap(points => points.slice(1).map(([x, y], i) => bar(points[i][0], points[i][1], x, y, width)))
    .join('')
}

/** Drawings that the icon package lacks: put together from its own, or paths on its 256 grid. */
export const ownShapes: Record<string, string> = {
  disc: dot(128, 128, 104),
  ring: 'M128 32A96 96 0 0 1 128 224A96 96 0 0 1 128 32ZM128 46A82 82 0 0 0 128 210A82 82 0 0 0 128 46Z',
  tile: 'M64 20H192A44 44 0 0 1 236 64V192A44 44 0 0 1 192 236H64A44 44 0 0 1 20 192V64A44 44 0 0 1 64 20Z',
  'slash-rising': bar(96, 160, 160, 96, 18),
  'slash-falling': bar(96, 96, 160, 160, 18),

  ...Object.fromEntries(Object.entries(characters).map(([name, lines]) => [`mark-${name}`, strokes(lines, 16)])),

  'scan-line': 'corners-out+minus:bold',
  'yuan-coin': 'circle+currency-jpy:bold*0.6',
  'yuan-bill': 'file+currency-jpy:bold*0.5@0,28',
  'map-pinned': 'map-trifold*0.9@-6,18+map-pin:fill*0.62@60,-58',
  'store-swap': 'storefront*0.8@-18,-20+swap:bold*0.46@74,74',
  'store-pen': 'storefront*0.8@-18,-20+pencil-simple:fill*0.44@74,74',
  'store-gear': 'storefront*0.8@-18,-20+gear-six:fill*0.46@74,74',
  'package-short': 'package*0.8@-18,-20+warning-circle:fill*0.42@80,76',
  'package-back': 'package*0.8@-18,-20+arrow-u-up-left:bold*0.46@74,74',
  'package-none': 'package*0.8@-18,-20+x:bold*0.42@74,74',
  'user-man': 'user-circle*0.84@-14,-14+gender-male:bold*0.46@76,72',
  'user-woman': 'user-circle*0.84@-14,-14+gender-female:bold*0.46@76,72',
  'no-charge': 'currency-jpy*0.9@-28,-16+prohibit:bold*0.46@68,64',
  'no-motorway': 'road-horizon*0.84@-14,-42+prohibit:bold*0.46@68,68',
  'no-jam': 'car*0.8@-20,-40+prohibit:bold*0.46@68,72',
  'rain-and-snow': 'cloud-rain*0.86@-12,-16+snowflake:bold*0.4@72,76',
  'users-add': 'users-three*0.84@-8,16+plus:bold*0.4@84,-74',
  'users-remove': 'users-three*0.84@-8,16+minus:bold*0.4@84,-74',
  'store-yuan': 'storefront*0.8@-18,-20+currency-jpy:bold*0.46@84,70',
  'store-all': 'storefront*0.8@-18,-20+squares-four:fill*0.38@88,76',
  'store-door': 'storefront+door-frame',
  'door-frame': 'M100 152H156V208H140V168H116V208H100Z',
  'seal-back': 'seal+arrow-u-up-left:bold*0.46',
  'user-onward': 'user*0.84@-22,0+arrow-right:bold*0.42@80,0',
  'file-unknown': 'file+question-mark:bold*0.42@-4,26',
  'file-drawing': 'file+pen-nib:bold*0.4@0,28',
  'yuan-varying': 'currency-jpy*0.9@-48,0+arrows-down-up:bold*0.5@64,0',
  /** The package names its two orders the other way round: its "ascending" points down. */
  'order-falling': 'sort-ascending',
  'order-rising': 'sort-descending',
  /** The package's own points to the upper left, like the pointer of a mouse. */
  heading: 'navigation-arrow^90',
  'heading-solid': 'navigation-arrow:fill^90',
  satellite: 'satellite-level^-45',
  'satellite-level': strokes(
    '39,26 61,26 61,66 39,66 39,26|-2,34 24,34 24,58 -2,58 -2,34|76,34 102,34 102,58 76,58 76,34|' +
      '24,46 39,46|61,46 76,46|50,66 50,80|34,92 41,83 50,80 59,83 66,92',
    15,
  ),
  /** A crate on its pallet. */
  pallet:
    'M68 32H188V148H68ZM84 48V132H172V48ZM120 48H136V84H120Z' +
    [164, 216].map(y => bar(32, y, 224, y, 16)).join('') +
    [40, 128, 216].map(x => bar(x, 164, x, 216, 16)).join(''),

  'avatar-shoulders': 'M128 160C172 160 200 184 206 197A104 104 0 0 1 50 197C56 184 84 160 128 160Z',
  'avatar-face':
    'M128 66C150 66 164 82 164 106C164 132 148 154 128 154C108 154 92 132 92 106C92 96 94 90 98 86C112 92 136 88 146 78C138 72 132 68 128 66Z',
  'avatar-short-hair':
    'M128 48C158 48 176 70 172 112C168 118 164 116 162 108H94C92 116 88 118 84 112C80 70 98 48 128 48Z',
  'avatar-long-hair':
    'M128 46C166 46 180 76 180 112C180 140 186 152 190 166C170 180 86 180 66 166C70 152 76 140 76 112C76 76 90 46 128 46Z',

  'cloud-solid': `${dot(70, 156, 46)}${dot(136, 120, 66)}${dot(196, 160, 42)}M70 120H196V202H70Z`,
  'cloud-high': 'cloud-solid*0.92@0,-42',
  'cloud-low': 'cloud-solid*0.92@-8,14',
  'sun-behind': 'sun:fill*0.74@44,-44',
  'drops-light': [60, 104, 148, 192].map((x, i) => drop(x, i % 2 ? 222 : 206, 22)).join(''),
  'drops-heavy': [56, 100, 144, 188].map((x, i) => drop(x, i % 2 ? 216 : 238, i % 2 ? 26 : 48)).join(''),
  'drops-aside': [48, 186].map(x => drop(x, 222, 38)).join(''),
  bolt: 'M138 142L92 198H122L110 244L162 184H130L146 142Z',
  'snow-heavy': 'snowflake:bold*0.3@-68,78+snowflake:bold*0.3@0,92+snowflake:bold*0.3@68,78',
  'snow-light': 'snowflake:bold*0.36@0,84',
  sleet: `${drop(64, 224, 38)}${drop(110, 224, 38)}${dot(160, 196, 12)}${dot(188, 226, 12)}`,
  'fog-lines': 'tilde:bold*0.9@0,62+tilde:bold*0.9@0,96',
  'wind-curve': 'wind:bold*0.9@0,-26',
  'sand-dots':
    [48, 88, 128, 168, 208].map(x => dot(x, 206, 10)).join('') + [68, 128, 188].map(x => dot(x, 236, 10)).join(''),
}
