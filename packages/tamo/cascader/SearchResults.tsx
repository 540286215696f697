/*
 * Lists the hits of a search above the options, or a notice when there are none. The parent passes
 * in the text and the finished results, and the header counts them. The remaining props travel
 * unchanged to each `Hit`, which asks `selection` for its state and sends presses either there or
 * to `onSearchResultPress`. Two heights are tied together: the list is sized from the number of
 * hits times the fixed height of a row.
 */
import {textIn} from '@tamo/core/utilities'
import {normalize} from '@tamo/theme/foundation'
import {Pressable, StyleSheet, View} from 'react-native'
import {TamoIconfont} from '../iconfont'
import {TamoText} from '../text'
import {useLocale} from '../theme'
import type {CascaderOption} from './options'
import {Rows} from './Rows'
import {Radio, Selector} from './Selectors'
import type {CascaderSearchResult} from './useCascaderSearch'
import type {Selection} from './useCascaderSelection'

type Choosing = {
  selection: Selection
  multiple: boolean
  disabled: boolean
  /**
   * A press on a hit's texts arrives here; one on its checkbox goes straight to `selection`
   * through `Selector`.
   */
  onSearchResultPress: (node: CascaderOption) => void
}

type SearchResultsProps = Choosing & {searchText: string; searchResults: CascaderSearchResult[]}

export function SearchResults({searchText, searchResults, ...choosing}: SearchResultsProps) {
  const {Theme} = useLocale({})
  // Without search text nothing is drawn, even if `searchResults` has entries.
  if (!searchText) return null
  // The explicit height keeps a short list from taking more room than its rows, and `maxHeight`
  // makes a long one scroll. If `normalize` left the numbers as they are, two hits would take 124,
  // while four would come to 248 and be held at 200.
  return (
    <View role="group" aria-label="搜索结果" style={styles.panel}>
      <View style={styles.header}>
        <TamoText style={[styles.title, {color: Theme.text2}]}>搜索结果</TamoText>
        <TamoText style={[styles.small, {color: Theme.text3}]}>{searchResults.length}项</TamoText>
      </View>
      {searchResults.length ? (
        <View style={[styles.list, {height: searchResults.length * rowHeight}]}>
          <Rows
            stateless
            searchText={searchText}
            data={searchResults}
            showsVerticalScrollIndicator={false}
            renderItem={({item}) => <Hit {...item} {...choosing} />}
          />
        </View>
      ) : (
        <View style={styles.nothing}>
          <TamoIconfont name="sousuo" size={48} color={Theme.text4} />
          <TamoText style={[styles.nothingText, {color: Theme.text3}]}>未找到相关结果</TamoText>
          <TamoText style={[styles.small, {color: Theme.text4}]}>请尝试其他关键词</TamoText>
        </View>
      )}
    </View>
  )
}

/**
 * With several choices the box and the texts are separate press targets. With a single choice the
 * radio is just a picture inside the one target, which therefore carries the radio role and the
 * checked state itself.
 */
function Hit({node, pathLabels, selection, multiple, disabled, onSearchResultPress}: CascaderSearchResult & Choosing) {
  const {Theme} = useLocale({})
  const label = textIn(node.label)
  const selected = selection.isSelected(node)
  // Concerns this node alone and also changes its look. The `disabled` of the whole cascader is
  // added at the press targets, so it blocks presses without dimming the hit.
  const barred = Boolean(node.disabled) || !selection.isSelectable(node)
  // Barred goes before selected: a selected hit that is barred keeps the selected background but
  // has the pale text.
  const color = barred ? Theme.text4 : selected ? Theme.primary6 : Theme.text1
  return (
    <View style={[styles.row, selected && styles.selected, barred && styles.dim]}>
      {multiple ? (
        <Selector
          multiple
          node={node}
          selection={selection}
          disabled={disabled || barred}
          accessibilityLabel={label}
          style={styles.selector}
        />
      ) : null}
      <Pressable
        role={multiple ? 'button' : 'radio'}
        aria-checked={multiple ? undefined : selected}
        disabled={disabled || barred}
        onPress={() => onSearchResultPress(node)}
        style={styles.press}
      >
        {multiple ? null : (
          <View style={styles.selector}>
            <Radio selected={selected} />
          </View>
        )}
        <View style={styles.texts}>
          <TamoText numberOfLines={1} style={[styles.label, {color}]}>
            {label}
          </TamoText>
          <TamoText numberOfLines={1} style={[styles.small, styles.path, {color: barred ? Theme.text4 : Theme.text3}]}>
            {pathLabels.join(' > ')}
          </TamoText>
        </View>
      </Pressable>
    </View>
  )
}

/**
 * Both the row style and the height of the list use this, so a row of another height would leave a
 * gap or cut off the last hit. Each text is held to one line to fit in it. Rounding makes the
 * product a whole number.
 */
const rowHeight = Math.round(normalize(62))
const hairline = StyleSheet.hairlineWidth

const styles = StyleSheet.create({
  panel: {
    flexShrink: 1,
    maxHeight: normalize(300),
    overflow: 'hidden',
    borderTopWidth: hairline,
    borderTopColor: '#E5E6EB',
    backgroundColor: '#F8F9FA',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: normalize(16),
    paddingVertical: normalize(12),
    borderBottomWidth: hairline,
    borderBottomColor: '#E5E6EB',
  },
  title: {fontSize: normalize(14), fontWeight: '500'},
  small: {fontSize: normalize(12)},
  list: {flexShrink: 1, maxHeight: normalize(200)},
  row: {flexDirection: 'row', height: rowHeight, borderBottomWidth: hairline, borderBottomColor: '#F0F0F0'},
  selected: {backgroundColor: '#F0F8FF'},
  dim: {opacity: 0.5},
  selector: {justifyContent: 'center', paddingLeft: normalize(20), paddingRight: normalize(16)},
  press: {flex: 1, flexDirection: 'row', paddingRight: normalize(16)},
  texts: {flex: 1, justifyContent: 'center', gap: normalize(2)},
  label: {fontSize: normalize(16), fontWeight: '500'},
  path: {opacity: 0.7},
  nothing: {alignItems: 'center', paddingHorizontal: normalize(16), paddingVertical: normalize(40)},
  nothingText: {marginTop: normalize(12), marginBottom: normalize(4), fontSize: normalize(14)},
})
