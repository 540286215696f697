/*
 * Shows the children of the chosen first-level category as a sideways row of chips, and the same
 * chips in a panel that folds out below. The choice lives in `GoodsListContext`, so row, panel and
 * sidebar work on one value. `place`, the index of the chosen chip, decides both how far the row
 * scrolls and at which line the panel opens. A tap in either goes through `choose`, which also
 * notes whether the row shall glide or jump.
 */
import {useAnchored} from '@tamo/theme/anchored'
import {colors} from '@tamo/theme/constants'
import {normalize} from '@tamo/theme/foundation'
import {RecyclingList, type RecyclingListHandle} from '@tamo/theme/recycling-list'
import {useContext, useEffect, useRef, useState} from 'react'
import {Pressable, ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {TamoButton} from '../button'
import {DropdownPopup} from '../dropdown/DropdownPopup'
import {TamoIconfont} from '../iconfont'
import {TamoSelector} from '../selector'
import {TamoText} from '../text'
import {useLocale} from '../theme'
import {childrenOf, isSame, labelOf} from './categories'
import {type CategoryValue, GoodsListContext} from './context'
import {defaultSideWidth} from './SideBar'

export type CategoryLevelTwoProps = {
  /** Where the panel begins, from the left. */
  targetPageX?: number
  /**
   * Called when the panel opens or closes, not for its state at the first draw.
   */
  onDropDownOpen?: (open: boolean) => void
}

type Chip = {label: string; value: CategoryValue}

/** The second-level categories: a row of chips, and a panel that shows them all at once. */
export function CategoryLevelTwo({targetPageX = defaultSideWidth, onDropDownOpen}: CategoryLevelTwoProps) {
  const {Theme} = useLocale({})
  const {categoryList, categoryTotal, selectCategoryLevelOne, selectCategoryLevelTwo, setSelectCategoryLevelTwo} =
    useContext(GoodsListContext)
  // The first chip stands for no second-level choice and has the value undefined. A total of 0 is
  // still shown, as "全部(0)"; just an undefined one is left out.
  const chips: Chip[] = [
    {label: categoryTotal === undefined ? '全部' : `全部(${categoryTotal})`, value: undefined},
    ...childrenOf(categoryList, selectCategoryLevelOne).map(child => ({label: labelOf(child), value: child.value})),
  ]
  // `findIndex` gives -1 for a choice that is not among the chips, and this raises it to 0, the
  // place of "全部".
  const place = Math.max(
    0,
    chips.findIndex(({value}) => isSame(value, selectCategoryLevelTwo)),
  )

  const row = useRef<RecyclingListHandle<Chip>>(null)
  // Each tap stores a new object, so the effect below runs even if the same chip is tapped again,
  // and the chip comes back into sight. It also holds back the animation until a tap asks for one.
  const [lastTap, setLastTap] = useState({animated: false})
  // The chosen chip comes into sight, also where the sidebar or new categories have changed it.
  useEffect(() => {
    // 0.5 puts the chip in the middle of the row. Place 0 goes to the very start instead. The
    // first-level category is among the dependencies because `place` can be the same number in two
    // categories.
    if (place) row.current?.scrollToIndex({index: place, viewPosition: 0.5, ...lastTap})
    else row.current?.scrollToOffset({offset: 0, animated: false})
  }, [place, lastTap, selectCategoryLevelOne])
  // The row passes false and the panel true for `animated`.
  function choose(value: CategoryValue, animated: boolean) {
    setLastTap({animated})
    setSelectCategoryLevelTwo(value)
  }

  // `trigger` marks the row to be measured, and `anchor` is missing until there is a position,
  // hence the fallback to 0 for the panel.
  const {trigger, anchor, visible, setVisible, open} = useAnchored()
  // The panel also closes by itself, as when another screen covers this one.
  const reported = useRef(visible)
  // Runs after every draw, but tells the owner only when `visible` differs from what was last
  // seen. Starting the ref at `visible` keeps the first draw silent.
  useEffect(() => {
    if (reported.current !== visible) onDropDownOpen?.(visible)
    reported.current = visible
  })
  const close = () => setVisible(false)

  const panel = useRef<ScrollView>(null)
  const {height} = useWindowDimensions()
  const showChosenLine = () => panel.current?.scrollTo({y: Math.floor(place / 3) * normalize(36), animated: false})

  // `collapsable={false}` keeps Android from dropping this view from the native tree, where it
  // must exist to be measured.
  return (
    <View ref={trigger} collapsable={false} style={styles.row}>
      <View role="radiogroup" style={styles.chips}>
        <RecyclingList
          ref={row}
          horizontal
          showsHorizontalScrollIndicator={false}
          data={chips}
          renderItem={({item: {label, value}}) => {
            const chosen = value === selectCategoryLevelTwo
            return (
              <TamoButton
                accessibilityRole="radio"
                aria-checked={chosen}
                size="xs"
                square
                type={chosen ? 'ghost' : 'default'}
                style={[styles.chip, chosen && {backgroundColor: Theme.primary1, borderColor: Theme.primary4}]}
                textStyle={{fontWeight: chosen ? '500' : 'normal'}}
                onPress={() => choose(value, false)}
              >
                {label}
              </TamoButton>
            )
          }}
        />
      </View>
      {chips.length > 1 && (
        <Pressable role="button" aria-label="展开分类" aria-expanded={visible} style={styles.arrow} onPress={open}>
          <TamoIconfont name="xiajiantou" color={colors.textGrey} />
        </Pressable>
      )}
      <DropdownPopup
        visible={visible}
        downwards
        targetPageX={normalize(targetPageX)}
        targetPageY={anchor?.y ?? 0}
        targetHeight={0}
        zIndex={100}
        contentStyle={styles.panel}
        onPressShade={close}
        onPressOverlay={close}
      >
        <ScrollView key={selectCategoryLevelOne} ref={panel} style={{maxHeight: height / 2}} onLayout={showChosenLine}>
          <TamoSelector
            option={chips}
            value={selectCategoryLevelTwo}
            span={8}
            numberOfLines={1}
            textStyle={styles.small}
            buttonProps={{size: 's'}}
            onChange={value => {
              // The choice also moves the row behind, so the chip is in sight there once the panel
              // has closed.
              choose(value, true)
              close()
            }}
          />
        </ScrollView>
        <Pressable role="button" aria-label="点击收起" style={styles.fold} onPress={close}>
          <TamoText style={[styles.small, styles.grey]}>点击收起</TamoText>
          <TamoIconfont name="shangjiantou" color={colors.textGrey} />
        </Pressable>
      </DropdownPopup>
    </View>
  )
}

/**
 * `chips` takes the width that the arrow leaves, and `maxWidth` stops one long label from filling
 * the row.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingTop: normalize(12), paddingBottom: normalize(7), backgroundColor: colors.white},
  chips: {flex: 1, height: normalize(25)},
  chip: {
    maxWidth: normalize(160),
    marginLeft: normalize(8),
    backgroundColor: colors.greyBg,
    borderColor: colors.greyBg,
  },
  arrow: {justifyContent: 'center', paddingHorizontal: normalize(8)},
  panel: {paddingHorizontal: normalize(8), paddingTop: normalize(12)},
  fold: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2, paddingVertical: normalize(12)},
  small: {fontSize: normalize(12)},
  grey: {color: colors.textGrey},
})
