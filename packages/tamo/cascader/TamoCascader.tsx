/*
 * Puts the cascader together in a popup: search field, path, hits, options of one level, footer
 * and the panel of selected items. Data flows through three hooks in order: `useCascaderData`
 * gives the tree and the current level, `useCascaderSearch` filters and searches these, and
 * `useCascaderSelection` works out what is selected. Presses in the child components go back into
 * the data and selection hooks, while search text and panel state live here. Effects tie the level
 * shown to the single pick and report visibility to the owner.
 */
import type {TreeValue} from '@tamo/core/trees'
import {swallowSecondTap} from '@tamo/theme/floating'
import {type ReactNode, useEffect, useLayoutEffect, useRef, useState} from 'react'
import {type StyleProp, useWindowDimensions, View, type ViewStyle} from 'react-native'
import {useLatest} from '../held'
import {OptionsState} from '../options'
import {TamoPopup} from '../popup'
import {Breadcrumb} from './Breadcrumb'
import {CASCADER_CONSTANTS} from './constants'
import {Footer} from './Footer'
import {OptionItem, type OptionLook, optionHeight} from './OptionItem'
import type {CascaderOption} from './options'
import {placeOf} from './places'
import {Rows} from './Rows'
import {SearchBar} from './SearchBar'
import {SearchResults} from './SearchResults'
import {SelectedItems} from './SelectedItems'
import {cascaderStyles as styles} from './styles'
import {type CascaderDataProps, useCascaderData} from './useCascaderData'
import {type CascaderSearchProps, useCascaderSearch} from './useCascaderSearch'
import {type CascaderSelectionProps, type CascaderValue, useCascaderSelection} from './useCascaderSelection'

export type TamoCascaderProps<
  Value extends CascaderValue = CascaderValue,
  Option = object,
> = CascaderDataProps<Option> &
  CascaderSearchProps<Option> &
  CascaderSelectionProps<Value> &
  OptionLook<Option> & {
    /** The owner's alone: "确定" doesn't hide the popup. */
    visible?: boolean
    /**
     * The default stands in for undefined alone; null reaches the header as it is.
     */
    title?: string | null
    showSearch?: boolean
    placeholder?: string
    /** The search field and closing still work. */
    disabled?: boolean
    /** Of the body. */
    style?: StyleProp<ViewStyle>
    onClose?: () => void
    /**
     * Also called on mount, with the initial state.
     */
    onOpenChange?: (open: boolean) => void
    /** Follows a press on a search hit. */
    onSelect?(value: TreeValue, node: NoInfer<Option> & CascaderOption): void
    /** Without effect. */
    returnAllChildren?: boolean
    /** Without effect. */
    allowClear?: boolean
  }

/** A tree that is walked one level at a time. Search text, level and selection outlast its closing. */
export default function TamoCascader<Value extends CascaderValue, Option extends object = object>(
  props: TamoCascaderProps<Value, Option>,
): ReactNode
export default function TamoCascader<Value extends CascaderValue>(props: TamoCascaderProps<Value>) {
  const {title = CASCADER_CONSTANTS.DEFAULT_TITLE, showSearch = true, multiple = false, disabled = false} = props
  const {options, onClose, onOpenChange, onSearch, onSelect} = props
  const visible = Boolean(props.visible)
  const height = useWindowDimensions().height * CASCADER_CONSTANTS.SCREEN_HEIGHT_RATIO
  const [searchText, setSearchText] = useState('')
  const [panelOpen, setPanelOpen] = useState(false)
  // Set during render, so React renders again with the panel closed before it draws the children.
  // The check on `panelOpen` ends this after one pass. The panel thus doesn't come back by itself
  // when the popup is shown or enabled again.
  if (panelOpen && (!visible || !multiple || disabled)) setPanelOpen(false)

  const data = useCascaderData(props)
  const {optionsState, currentOptions, currentPath} = data
  const {filteredOptions, searchResults} = useCascaderSearch({...props, searchText, currentOptions, optionsState})
  const selection = useCascaderSelection({...props, currentOptions, optionsState})

  // The wrapper lets the effect depend on `visible` alone and still reach the newest callback. An
  // owner that passes a new function at each render is therefore not told again.
  const tellOpen = useLatest(onOpenChange)
  useEffect(() => {
    tellOpen(visible)
  }, [visible])

  // Undefined with several choices, which turns off the jump to the level of a value and the
  // scrolling to it below.
  const picked = multiple ? undefined : selection.innerValue.at(0)
  const stay = useLatest(data.stayOnLevel)
  // Runs on mount and when one of these four changes. `options` is left out, so fresh options by
  // themselves don't call it and a node still being loaded can open afterwards.
  useEffect(() => stay(), [visible, searchText, panelOpen, picked])

  const showLevelOf = useLatest(data.navigateToValue)
  // Having `options` among the dependencies covers a value that is there before its options.
  // Walking to another level by hand changes none of the three, so it isn't undone. As a layout
  // effect it moves to the level before the screen is painted.
  useLayoutEffect(() => {
    if (visible && options && picked !== undefined) showLevelOf(picked)
  }, [visible, options, picked])
  // Gives -1 when the pick isn't on this level, which fails the scroll test below. With rows of 48
  // and a height of 600, index 6 lies at 288 and the list starts at the top; index 7 lies at 336,
  // past the middle, and the list starts there.
  const pickedAt = filteredOptions.findIndex(({value}) => value === picked)

  // Other rows now lie under the finger.
  const place = placeOf(currentPath)
  // Starts equal to `place`, so mounting doesn't swallow a tap. It is updated while hidden too, so
  // a level changed then doesn't count as a change on the next opening.
  const placeBefore = useRef(place)
  useLayoutEffect(() => {
    if (visible && placeBefore.current !== place) swallowSecondTap()
    placeBefore.current = place
  }, [visible, place])

  function search(text: string) {
    setSearchText(text)
    onSearch?.(text)
  }
  const closePanel = () => setPanelOpen(false)
  const choosing = {selection, multiple, disabled}

  // While the panel is open, the popup's own `onClose` closes just the panel; overlay and header
  // still call the owner. The list's key makes it a new list for each level, so
  // `initialScrollIndex` applies again. `onSelect` follows only if `handleOptionPress` returns
  // something truthy, so a refused pick isn't reported.
  return (
    <TamoPopup visible={visible} onPressOverlay={() => onClose?.()} onClose={panelOpen ? closePanel : onClose}>
      <TamoPopup.Header title={title} onClose={onClose} />
      <View aria-hidden={panelOpen} style={[{height}, styles.body, props.style]}>
        {showSearch ? <SearchBar placeholder={props.placeholder} searchText={searchText} onChange={search} /> : null}
        <Breadcrumb currentPath={currentPath} onBreadcrumbPress={data.handleBreadcrumbPress} disabled={disabled} />
        <SearchResults
          {...choosing}
          searchText={searchText}
          searchResults={searchResults}
          onSearchResultPress={node => selection.handleOptionPress(node) && onSelect?.(node.value, node)}
        />
        <View style={styles.list}>
          <Rows
            key={place}
            // What the owner draws may hold state.
            stateless={!props.renderOption}
            searchText={searchText}
            data={filteredOptions}
            keyExtractor={props.renderOption && (option => placeOf([option]))}
            initialScrollIndex={pickedAt * optionHeight > height / 2 ? pickedAt : undefined}
            ListEmptyComponent={searchText ? null : <OptionsState options={[]} loading={false} emptyText="暂无选项" />}
            renderItem={({item, index}) => (
              <OptionItem
                {...choosing}
                option={item}
                last={index === filteredOptions.length - 1}
                labelClickAction={props.labelClickAction}
                renderOption={props.renderOption}
                loadData={props.loadData}
                onArrowPress={data.handleArrowPress}
              />
            )}
          />
        </View>
        <Footer {...choosing} panelOpen={panelOpen} onSummaryPress={() => setPanelOpen(!panelOpen)} />
      </View>
      {panelOpen ? (
        <SelectedItems
          tree={optionsState}
          values={selection.innerValue}
          onConfirm={selection.setInnerValue}
          onClose={closePanel}
        />
      ) : null}
    </TamoPopup>
  )
}
TamoCascader.displayName = 'TamoCascader'
