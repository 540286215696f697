/*
 * Builds the small single-purpose styles that screens combine through `cs`. Groups of entries are
 * written out or generated by `sizes`, then spread into one style sheet. They share one set of
 * names there, so an entry that repeats a name from an earlier group would replace it without a
 * warning.
 */
import {colors} from '@tamo/theme/constants'
import {type ImageStyle, StyleSheet, type TextStyle, type ViewStyle} from 'react-native'

/** One entry a size: `sizes('pl', [2, 5], 'paddingLeft')` gives `pl2` and `pl5`. */
const sizes = <Name extends string, Size extends number, Style extends keyof TextStyle>(
  name: Name,
  values: Size[],
  style: Style,
) =>
  Object.fromEntries(values.map(value => [name + value, {[style]: value}])) as unknown as Record<
    `${Name}${Size}`,
    Style extends keyof ImageStyle ? TextStyle & ImageStyle : TextStyle
  >

/**
 * `satisfies` checks the values but keeps the exact keys, so `cs` offers these names and rejects
 * others.
 */
const layout = {
  wrap: {flexWrap: 'wrap'},
  row: {flexDirection: 'row'},
  rowReverse: {flexDirection: 'row-reverse'},
  c: {alignItems: 'center', justifyContent: 'center'},
  ac: {alignItems: 'center'},
  jc: {justifyContent: 'center'},
  js: {justifyContent: 'space-between'},
} satisfies Record<string, ViewStyle>

/**
 * Adding a number to a list is enough for a new entry: 16 in the `pl` list would give `pl16`,
 * typed as well.
 */
const paddings = {
  ...sizes('p', [10], 'padding'),
  ...sizes('pv', [0, 8], 'paddingVertical'),
  ...sizes('ph', [15], 'paddingHorizontal'),
  ...sizes('pr', [5], 'paddingRight'),
  ...sizes('pl', [2, 5, 14, 28, 30, 40, 42, 44, 46, 70], 'paddingLeft'),
  ...sizes('pt', [0, 5, 10, 20], 'paddingTop'),
  ...sizes('pb', [5, 12, 24], 'paddingBottom'),
}

/**
 * In React Native a narrower margin beats `margin` whatever the order of the styles: `[cs.mh8,
 * cs.m0]` still leaves 8 at the left and right.
 */
const margins = {
  ...sizes('m', [0, 5, 6, 10], 'margin'),
  ...sizes('mh', [8, 10], 'marginHorizontal'),
  // Unlike its siblings it clears all four sides; screens rely on it.
  mh0: {margin: 0},
  ...sizes('mv', [0, 5, 10], 'marginVertical'),
  ...sizes('mt', [0, 3, 4, 5, 8, 10, 20], 'marginTop'),
  ...sizes('mb', [0, 4, 5, 8, 10], 'marginBottom'),
  ...sizes('ml', [5, 10, 20], 'marginLeft'),
  ...sizes('mr', [5, 10, 16, 18], 'marginRight'),
}

/**
 * `bold` and `bolder` equal `fw500` and `fw600`; neither reaches the weight 700 that React Native
 * means by 'bold'.
 */
const texts = {
  fw400: {fontWeight: '400'},
  fw500: {fontWeight: '500'},
  fw600: {fontWeight: '600'},
  bold: {fontWeight: '500'},
  bolder: {fontWeight: '600'},
  ...sizes('fz', [10, 12, 13, 14, 15, 16, 17, 18], 'fontSize'),
  first: {color: colors.first},
  primary: {color: '#1A6AFF'},
  second: {color: colors.second},
  black: {color: colors.black},
  white: {color: colors.white},
  info: {color: '#1D2129'},
  red: {color: 'rgba(245, 63, 63, 1)'},
} satisfies Record<string, TextStyle>

/**
 * Backgrounds carry the prefix `bg` because the plain colour names, such as `first` and `white`,
 * already set the colour of text.
 */
const boxes = {
  bgFirst: {backgroundColor: colors.first},
  bgWhite: {backgroundColor: colors.white},
  bgInput: {backgroundColor: 'rgba(242, 243, 245, 1)'},
  btnGrey: {backgroundColor: colors.btnGrey},
  radius: {borderRadius: 20},
  loadingBox: {width: 100, height: 100},
  cardItem: {
    flexDirection: 'column',
    justifyContent: 'space-around',
    marginHorizontal: 8,
    marginBottom: 8,
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
} satisfies Record<string, ViewStyle>

/** One style decision an entry, named by what it sets. */
export const cs = StyleSheet.create({
  ...layout,
  ...paddings,
  ...margins,
  ...sizes('f', [1, 2, 3, 4, 5], 'flex'),
  ...texts,
  ...boxes,
})
