/*
 * Builds one flat sheet of named styles out of seven groups. Each group is checked against its
 * style type by `satisfies`, which keeps the exact names for whoever uses the sheet. The groups
 * are spread into one object, so a name used in two of them would silently keep only the later
 * style. Sizes are plain numbers that don't follow the window, except the font sizes taken from
 * `fonts`.
 */
import {StyleSheet, type TextStyle, type ViewStyle} from 'react-native'
import {colors} from '../colors'
import {guardedScale, scaledFonts} from '../scaling'

/**
 * Worked out here and not taken from `index.ts`: that loads this module first, so its own `fonts`
 * wouldn't be set yet.
 */
const fonts = scaledFonts(guardedScale)

/**
 * The base of `buttonStyle`, `radiusButton` and `storeButton`: a change here reaches all three.
 * `primaryBtn` and `buttonBox` stand on their own.
 */
const button: ViewStyle = {width: 70, height: 35, borderRadius: 50, alignItems: 'center', justifyContent: 'center'}

/**
 * In names such as `mx1` and `py2` the digit counts steps of 5, while in `ml10` or `mb6` it is the
 * size itself. A narrower side wins over a wider one whatever the order: `p2` with `px1` gives 10
 * above and below, and 5 at the sides.
 */
const spacing = {
  mx1: {marginHorizontal: 5},
  mx2: {marginHorizontal: 10},
  my1: {marginVertical: 5},
  my2: {marginVertical: 10},
  p1: {padding: 5},
  p2: {padding: 10},
  px1: {paddingHorizontal: 5},
  px2: {paddingHorizontal: 10},
  py1: {paddingVertical: 5},
  py2: {paddingVertical: 10},
  ml10: {marginLeft: 10},
  mr10: {marginRight: 10},
  mt10: {marginTop: 10},
  mb10: {marginBottom: 10},
  mt12: {marginTop: 12},
  mb6: {marginBottom: 6},
  ml14: {marginLeft: 14},
  outPadBox: {padding: 8},
  inPadBox: {paddingHorizontal: 14},
} satisfies Record<string, ViewStyle>

/**
 * React Native stacks children in a column unless told otherwise, and only `horBox`,
 * `horBoxSpacebetween` and `row` make a row. The others set just the alignment, so their direction
 * comes from what they are combined with: `horBox` with `horSpBox` lays out like
 * `horBoxSpacebetween`.
 */
const boxes = {
  horBox: {display: 'flex', flexDirection: 'row'},
  verBox: {display: 'flex', flexDirection: 'column'},
  verEndBox: {display: 'flex', alignItems: 'flex-end'},
  horSpBox: {display: 'flex', justifyContent: 'space-between'},
  horEndBox: {display: 'flex', justifyContent: 'flex-end'},
  horCenBox: {display: 'flex', justifyContent: 'center'},
  verCenBox: {display: 'flex', alignItems: 'center'},
  centerBox: {display: 'flex', alignItems: 'center', justifyContent: 'center'},
  horBoxSpacebetween: {display: 'flex', flexDirection: 'row', justifyContent: 'space-between'},
  row: {flexDirection: 'row'},
  f1: {flex: 1},
  cardWidth: {width: '100%'},
} satisfies Record<string, ViewStyle>

/**
 * Heights include the padding: `filterBox` leaves 45 - 12 = 33 for its content, and `searchBox` 50
 * - 11 - 22 = 17. The height of `LinearGradientStyle` equals the line height of `linearGradient`
 * among the texts, so one such line fills it. Change both together.
 */
const bars = {
  tabBar: {backgroundColor: 'white', height: 35, paddingTop: -20},
  filterBox: {
    paddingTop: 0,
    paddingBottom: 12,
    paddingLeft: 15,
    paddingRight: 45,
    height: 45,
    backgroundColor: colors.primary,
  },
  searchBox: {paddingTop: 11, paddingBottom: 22, paddingHorizontal: 10, height: 50, backgroundColor: colors.primary},
  LinearGradientStyle: {width: 90, height: 24, borderTopLeftRadius: 30, borderBottomLeftRadius: 30},
} satisfies Record<string, ViewStyle>

/**
 * Sizes from `fonts` are scaled and plain ones are not, so two texts here may differ more on one
 * phone than on another. `bottom: 6` lifts `tabLabel` from its place without moving its
 * neighbours.
 */
const texts = {
  tabLabel: {color: colors.font999, bottom: 6, fontSize: fonts.size14},
  linearGradient: {textAlign: 'center', color: '#fff', fontSize: 13, lineHeight: 24},
  primaryText: {color: colors.primary},
  fidTitle: {fontSize: 16, color: '#333'},
  grayText: {color: '#999'},
  hometext: {color: colors.primary, fontSize: fonts.size12},
  textSave: {color: colors.white, fontSize: fonts.size16},
  detailTitleText: {fontWeight: 'bold', fontSize: 14, color: '#333'},
  detailMoneyText: {color: colors.danger, fontWeight: '700', fontSize: 14},
  detailTextUnit: {fontWeight: '700', fontSize: 13, color: colors.primary},
  detailTextCenter: {flexDirection: 'row', textAlignVertical: 'center'},
} satisfies Record<string, TextStyle>

/**
 * What follows `...button` wins over it: `radiusButton` is 76 by 36 and keeps the rest. `right:
 * 10` draws `storeButton` 10 further left, while its room in the layout stays where it was.
 * `primaryBtn` doesn't align its content, so that has to come from another style such as
 * `centerBox`.
 */
const buttons = {
  buttonStyle: button,
  radiusButton: {...button, width: 76, height: 36},
  butonStylecolor: {backgroundColor: '#D8D8D8', marginRight: 10},
  storeButton: {...button, backgroundColor: colors.orange, right: 10},
  primaryBtn: {backgroundColor: colors.primary, borderRadius: 20, width: 100, height: 37},
  buttonBox: {
    backgroundColor: colors.primary,
    borderRadius: 50,
    paddingVertical: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
} satisfies Record<string, ViewStyle>

/**
 * `detailBottom` grows to the width left in a row such as `detailFooter` and puts its content at
 * the right end. The border counts into the footer's 55, which leaves 54. In `detailBox` the
 * padding leaves 84 for the rows to share.
 */
const detailRows = {
  detailMemo: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: colors.white,
    width: '100%',
    height: 35,
    marginTop: 5,
    paddingHorizontal: 10,
  },
  detailMemos: {width: '85%'},
  detailFooter: {
    flexDirection: 'row',
    backgroundColor: colors.white,
    height: 55,
    borderTopWidth: 1,
    borderTopColor: '#F0F0F0',
  },
  detailBottom: {flex: 1, flexDirection: 'row', justifyContent: 'flex-end', paddingRight: 10},
  detailBox: {
    backgroundColor: colors.white,
    height: 100,
    justifyContent: 'space-around',
    paddingVertical: 8,
    paddingHorizontal: 10,
  },
} satisfies Record<string, ViewStyle>

/**
 * `bottomBox` lies at the lower edge of its parent and takes no room there, so the content beneath
 * needs space of its own at the end. The lines of 0.5 are one pixel on a screen with two pixels to
 * the point.
 */
const others = {
  basic: {alignItems: 'flex-end', top: 10, width: '70%'},
  smallItemBox: {
    backgroundColor: colors.white,
    height: 16,
    borderRadius: 2,
    paddingHorizontal: 4,
    paddingVertical: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  TabBorder: {borderBottomWidth: 0.5, borderBottomColor: '#E5E6EA', backgroundColor: '#F2F3F5'},
  bottomBox: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    backgroundColor: colors.white,
    paddingHorizontal: 14,
    paddingVertical: 12,
  },
  borderBox: {height: 0.5, backgroundColor: colors.lineGrey},
} satisfies Record<string, ViewStyle>

/** Named pieces of style that screens combine freely. */
export const foundationStyles = StyleSheet.create({
  ...spacing,
  ...boxes,
  ...bars,
  ...texts,
  ...buttons,
  ...detailRows,
  ...others,
})
