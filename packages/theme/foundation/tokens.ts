/*
 * Builds the table of colors and sizes that styles pick from by name. Colors are put together as
 * `rgba` texts from the base hues and an opacity, and the numbered sizes pass through `normalize`.
 */
import {guardedScale as normalize} from '../scaling'

/**
 * Red, green and blue, from 0 to 255. The keys also type `shade` and `accent`, so a hue that isn't
 * listed here doesn't compile.
 */
const hues = {
  primary: [26, 106, 255],
  green: [0, 191, 64],
  yellow: [255, 128, 0],
  red: [250, 50, 50],
  grey: [31, 33, 38],
  purple: [159, 64, 255],
} as const

/**
 * `shade('primary', '0.50')` gives `rgba(26, 106, 255, 0.50)`. The opacity is a text and appears
 * just as written.
 */
const shade = (hue: keyof typeof hues, opacity: string) => `rgba(${hues[hue].join(', ')}, ${opacity})`

/**
 * The number in a name is the opacity in tenths: `green_3` is 0.30 and `green_10` is 1. Names with
 * two other digits, such as `grey_45` or `primary_05`, count hundredths. TypeScript widens
 * computed keys to any string, and the cast brings the four names back, so a new step has to be
 * added to the object and to the cast.
 */
const accent = <H extends keyof typeof hues>(hue: H) =>
  ({
    [`${hue}_10`]: shade(hue, '1'),
    [`${hue}_5`]: shade(hue, '0.50'),
    [`${hue}_3`]: shade(hue, '0.30'),
    [`${hue}_1`]: shade(hue, '0.10'),
  }) as Record<`${H}_${10 | 5 | 3 | 1}`, string>

/** Computed once: the window at the start decides the sizes for the whole run. */
export const TOKEN = {
  ...accent('primary'),
  primary_7: shade('primary', '0.70'),
  primary_05: shade('primary', '0.05'),
  ...accent('green'),
  ...accent('yellow'),
  ...accent('red'),
  grey_10: shade('grey', '1'),
  grey_7: shade('grey', '0.70'),
  grey_45: shade('grey', '0.45'),
  grey_25: shade('grey', '0.25'),
  grey_15: shade('grey', '0.15'),
  grey_1: shade('grey', '0.1'),
  grey_05: shade('grey', '0.05'),
  ...accent('purple'),
  bg: '#F4F5F7',
  low_bg: '#F9FAFC',
  font_size_1: normalize(11),
  font_size_2: normalize(12),
  font_size_3: normalize(13),
  font_size_4: normalize(14),
  font_size_5: normalize(15),
  font_size_6: normalize(16),
  font_size_7: normalize(17),
  font_size_8: normalize(18),
  font_size_9: normalize(19),
  space_1: normalize(4),
  space_2: normalize(8),
  space_3: normalize(12),
  space_4: normalize(16),
  space_5: normalize(20),
  space_6: normalize(24),
  space_7: normalize(28),
  space_8: normalize(32),
  border_radius_xxs: normalize(0),
  border_radius_xs: normalize(2),
  border_radius_s: normalize(4),
  border_radius_m: normalize(8),
  border_radius_l: normalize(12),
  border_radius_xl: normalize(16),
  border_radius_max: normalize(9999),
}
