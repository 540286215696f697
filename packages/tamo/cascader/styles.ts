/*
 * Sets the looks of a list body, a footer and an overlay with a panel at its lower edge. Three
 * plain fragments, for rows, padding and a bottom line, are spread into the sheet, so a change to
 * one reaches each style that spreads it. Sizes pass through `n` once, when the module loads.
 */
import {normalize as n} from '@tamo/theme/foundation'
import {StyleSheet} from 'react-native'

/**
 * `as const` keeps `'row'` and `'center'` as literal types; widened to `string` they would not fit
 * the style types once spread.
 */
const row = {flexDirection: 'row', alignItems: 'center'} as const
const padded = {paddingHorizontal: n(16), paddingVertical: n(12)}
const lined = {borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#F0F0F0'}

/**
 * In `footer` the sizes hang together: 90 high less 12 above and 34 below leaves 44, the height of
 * `selectAll`, `summary` and `confirm`, so change them together. `confirm` may shrink below its
 * 343 in a narrower row.
 */
export const cascaderStyles = StyleSheet.create({
  body: {flexShrink: 1, overflow: 'hidden', borderRadius: n(12), backgroundColor: '#fff'},
  list: {flex: 1},
  empty: {alignItems: 'center', paddingVertical: n(40)},
  emptyText: {fontSize: n(14), fontWeight: '400'},

  footer: {
    ...row,
    justifyContent: 'center',
    gap: n(12),
    height: n(90),
    paddingHorizontal: n(16),
    paddingTop: n(12),
    paddingBottom: n(34),
    backgroundColor: '#fff',
    shadowColor: '#000',
    shadowOffset: {width: 0, height: -2},
    shadowOpacity: 0.05,
    shadowRadius: 4,
    elevation: 8,
  },
  footerRight: {...row, flex: 1, justifyContent: 'flex-end', gap: n(16)},
  selectAll: {...row, gap: n(8), height: n(44)},
  selectAllText: {fontSize: n(15), lineHeight: n(20), fontWeight: '400'},
  summary: {...row, gap: n(4), height: n(44)},
  summaryText: {fontSize: n(14), lineHeight: n(20), fontWeight: '400'},
  summaryGlyph: {marginLeft: n(2)},
  confirm: {flexShrink: 1, width: n(343), height: n(44), paddingHorizontal: n(24), borderRadius: n(6)},
  confirmBeside: {width: n(160)},
  confirmText: {fontSize: n(16), lineHeight: n(22), fontWeight: '500'},

  overlay: {position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 9999, justifyContent: 'flex-end'},
  mask: {backgroundColor: 'rgba(0,0,0,0.45)'},
  panel: {
    height: '50%',
    overflow: 'hidden',
    borderTopLeftRadius: n(12),
    borderTopRightRadius: n(12),
    backgroundColor: '#fff',
  },
  panelHeader: {...row, ...padded, ...lined, justifyContent: 'space-between'},
  panelTitle: {fontSize: n(16), fontWeight: '600'},
  panelClose: {padding: n(4)},
  panelRow: {...row, ...padded, ...lined, gap: n(12)},
  panelTexts: {flex: 1, gap: n(4)},
  panelName: {fontSize: n(14), fontWeight: '500'},
  panelPath: {fontSize: n(12), fontWeight: '400'},
  panelFooter: {padding: n(16), borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#F0F2F5'},
  panelButton: {height: n(46), borderRadius: n(8)},
  panelButtonText: {fontSize: n(16), fontWeight: '600'},
})
