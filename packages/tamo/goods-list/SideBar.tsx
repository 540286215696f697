/*
 * Draws the first-level categories of the goods list context as a list of tabs and writes a
 * pressed one back into that context. The choice isn't held here but read at each draw, so one
 * that is made elsewhere, such as by the provider when categories arrive, shows as well. The
 * loading state of the categories is drawn above the list.
 */
import {normalize} from '@tamo/theme/foundation'
import {RecyclingList, type RecyclingListHandle, type RecyclingListProps} from '@tamo/theme/recycling-list'
import {type ReactNode, useContext, useEffect, useRef} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {OptionsState} from '../options'
import {coverStringAndNodeToNode, TamoText} from '../text'
import {useLocale} from '../theme'
import {labelOf} from './categories'
import {type GoodsCategory, GoodsListContext} from './context'

export type SideBarProps = Partial<Omit<RecyclingListProps<GoodsCategory>, 'ref'>> & {
  /**
   * `list` is the category list of the context, even where a caller's `data` has replaced what is
   * drawn.
   */
  render?(entry: GoodsCategory, index: number, list: GoodsCategory[]): ReactNode
  width?: number
}

/**
 * Goes through `normalize` when drawn, as a caller's width does, so neither should be scaled
 * beforehand.
 */
export const defaultSideWidth = 120

/** The first-level categories. */
export function SideBar({render, width = defaultSideWidth, ...settings}: SideBarProps) {
  const {Theme} = useLocale({})
  const {categoryList, categoryLoad, selectCategoryLevelOne, setSelectCategoryLevelOne, setSelectCategoryLevelTwo} =
    useContext(GoodsListContext)

  const list = useRef<RecyclingListHandle<GoodsCategory>>(null)
  // Of newly fetched categories the first is chosen. What an application writes into them moves nothing.
  useEffect(() => list.current?.scrollToOffset({offset: 0, animated: false}), [categoryLoad.options])

  function renderEntry({item: entry, index}: {item: GoodsCategory; index: number}) {
    const chosen = entry.value === selectCategoryLevelOne
    const text = [styles.text, chosen && {color: Theme.primary6, fontWeight: '500' as const}]
    return (
      <Pressable
        role="tab"
        aria-selected={chosen}
        disabled={entry.disabled}
        style={[styles.item, chosen && styles.chosen, entry.disabled && styles.disabled]}
        onPress={() => {
          // The second level is cleared in the same press, since a sub-category belongs to the
          // category that was left. Pressing the chosen category again therefore also goes back to
          // all of its goods.
          setSelectCategoryLevelOne(entry.value)
          setSelectCategoryLevelTwo(undefined)
        }}
      >
        {chosen && <View style={[styles.bar, {backgroundColor: Theme.primary6}]} />}
        {render ? (
          coverStringAndNodeToNode(render(entry, index, categoryList), text)
        ) : (
          <TamoText numberOfLines={2} style={text}>
            {labelOf(entry)}
          </TamoText>
        )}
      </Pressable>
    )
  }

  // `settings` come last, so a caller can replace even `data` and `renderItem`. The type leaves
  // out `ref`, which the scrolling to the top needs.
  return (
    <View style={[styles.frame, {width: normalize(width)}]}>
      <OptionsState {...categoryLoad} emptyText={categoryList.length ? undefined : '暂无分类'} />
      <RecyclingList
        ref={list}
        role="tablist"
        showsVerticalScrollIndicator={false}
        data={categoryList}
        renderItem={renderEntry}
        {...settings}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {zIndex: 1000, backgroundColor: '#f4f5f7'},
  item: {minHeight: normalize(48), justifyContent: 'center', padding: 8, borderRadius: 4},
  chosen: {backgroundColor: '#fff'},
  disabled: {opacity: 0.3},
  bar: {position: 'absolute', left: 0, width: 3, height: 22, borderRadius: 2},
  text: {fontSize: 13, textAlign: 'center'},
})
