/*
 * Puts a search row, tabs and a filter popup under the title row of TitleHeader. The typed text,
 * the current tab and the popup's visibility are state of this component; the page hears of
 * changes through callbacks and can't set them later. Filter values stay in the popup's form,
 * which is reached through a ref when the popup submits.
 */
import {TamoScanCode} from '@tamo/common/widgets/TamoScanCode'
import {deepCopy} from '@tamo/core/utilities'
import {TamoIconfont, TamoIconfontNew} from '@tamo/tamo/iconfont'
import {TamoTabs} from '@tamo/tamo/tabs'
import type {TabKey, TabRecord} from '@tamo/tamo/tabs/types'
import {coverStringAndNodeToNode, TamoText} from '@tamo/tamo/text'
import type {GivenList, GivenValue} from '@tamo/theme/entries'
import {TOKEN} from '@tamo/theme/foundation'
import {type ReactNode, useRef, useState} from 'react'
import {StyleSheet, TextInput, TouchableOpacity, View} from 'react-native'
import {Filter, type FilterInstance} from '../Filter/Filter'
import {headerSearchStyles} from './headerSearchStyles'
import {TitleHeader, type TitleHeaderProps} from './TitleHeader'

type SearchFilterHeaderProps<Tab> = TitleHeaderProps & {
  /** Shows the search row. */
  hasInputFilter?: boolean
  inputFilterPlaceholder?: string
  /**
   * For "ab" typed and submitted, the page gets "a" and "ab" with `inputChangeInstantly`, and
   * otherwise a single "ab" at the submit key. The text is passed on untrimmed.
   */
  onInputChange?: (text: string) => void
  /** Tells the text at every change, and not at the submit key. */
  inputChangeInstantly?: boolean
  /** Shows the scan button; the page hears its codes as the device event "onEvent". */
  canmeraScan?: boolean
  hasFilter?: boolean
  /** The field groups of the filter popup. */
  filterContent?: ReactNode
  /**
   * Called on submit, not on closing. The values are a deep copy, so later edits in the form don't
   * alter what the page holds.
   */
  onFilterChange?: (values: GivenValue) => void
  searchRightContent?: ReactNode
  tab?: GivenList<Tab>
  /** The tab that is current at first; later only presses move it. */
  tabValue?: TabKey | null
  onTabChange?: (tab: Tab) => void
}

/** The header of list and detail pages: title, search with scan and filter, tabs. */
export function SearchFilterHeader<Tab extends TabRecord>({
  hasInputFilter = true,
  inputFilterPlaceholder,
  onInputChange,
  inputChangeInstantly = false,
  canmeraScan = false,
  hasFilter = false,
  filterContent,
  onFilterChange,
  searchRightContent,
  tab,
  tabValue,
  onTabChange,
  ...titleRow
}: SearchFilterHeaderProps<Tab>) {
  const [tabKey, setTabKey] = useState(tabValue)
  const [text, setText] = useState('')
  // The filter button turns this on and `onClose` turns it off. The submit handler only reports
  // the values.
  const [filtering, setFiltering] = useState(false)
  // Filled by Filter through `instanceRef`. While it is empty, a submit reports nothing.
  const filter = useRef<FilterInstance>(null)

  // The state is set in both modes, as the input is controlled and would otherwise drop the key.
  // The submit handler reads the event's text instead, since the state can be behind by the last
  // keys.
  const type = (typed: string) => {
    setText(typed)
    if (inputChangeInstantly) onInputChange?.(typed)
  }
  // The mark moves at once, before the page is told, so the page can't hold a tab back by ignoring
  // the call.
  const pressTab = (pressed: Tab) => {
    setTabKey(pressed.key)
    onTabChange?.(pressed)
  }

  // The scan button, filter button and `searchRightContent` sit inside the search row, so without
  // `hasInputFilter` they go too, while the tabs stay. The row gets its bottom margin only when no
  // tabs follow. With `detailPage` the search box turns white, as the page's own background lies
  // behind it.
  return (
    <TitleHeader {...titleRow}>
      {hasInputFilter ? (
        <View style={[headerSearchStyles.header_search, !tab?.length && styles.lastRow]}>
          <View style={[headerSearchStyles.header_search_input, styles.box, titleRow.detailPage && styles.white]}>
            <TamoIconfont name="sousuo" size={18} color={TOKEN.grey_45} />
            <TextInput
              style={[headerSearchStyles.header_search_input__textInput, styles.input]}
              accessibilityLabel="搜索"
              placeholder={inputFilterPlaceholder}
              placeholderTextColor={TOKEN.grey_25}
              returnKeyType="search"
              value={text}
              onChangeText={type}
              onSubmitEditing={({nativeEvent}) => inputChangeInstantly || onInputChange?.(nativeEvent.text)}
            />
            {canmeraScan ? <TamoScanCode isEvent color="#1D2129" size={18} style={styles.button} /> : null}
          </View>
          {hasFilter ? (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel="筛选"
              style={[headerSearchStyles.header_search_RightContent, styles.button]}
              onPress={() => setFiltering(true)}
            >
              <TamoIconfontNew name="shaixuan" size={18} color={TOKEN.grey_10} />
              <TamoText font_size_4>{' 筛选'}</TamoText>
            </TouchableOpacity>
          ) : null}
          {coverStringAndNodeToNode(searchRightContent)}
        </View>
      ) : null}
      {tab ? <TamoTabs data={tab} value={tabKey} defaultTheme={false} onPress={pressTab} /> : null}
      <Filter
        visible={filtering}
        instanceRef={filter}
        onSubmit={() => filter.current && onFilterChange?.(deepCopy(filter.current.form.getValues()))}
        onClose={() => setFiltering(false)}
      >
        {filterContent}
      </Filter>
    </TitleHeader>
  )
}

/**
 * `minWidth: 0` lets the input shrink in a browser, where a text field otherwise keeps its natural
 * width and pushes the scan button out of the box.
 */
const styles = StyleSheet.create({
  lastRow: {marginBottom: TOKEN.space_2},
  box: {gap: TOKEN.space_2},
  white: {backgroundColor: '#fff'},
  input: {minWidth: 0},
  // As high as the row.
  button: {alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center'},
})
