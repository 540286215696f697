/*
 * Draws a bar of equally wide tabs and, under it, optional sort tags, the caller's content for the
 * selected tab and an optional total. The selection lives in useSelectedKey: a press sets it and
 * then tells the caller, while changed props can move it without a call. The selected key decides
 * which tab is marked, where the underline stands, what renderTab receives and when the sort tags
 * start anew.
 */
import {colors} from '@tamo/theme/constants'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {UNDERLINE_WIDTH, Underline} from '@tamo/theme/underline'
import type {ReactNode} from 'react'
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import {ListBottom} from '../ListBottom'
import {OrderTag, type OrderTagProps} from '../OrderTag'
import {type TabKey, useSelectedKey} from './useSelectedKey'

type TabProps<Entry> = {
  data?: GivenList<Entry>
  defaultKey?: TabKey | null
  /**
   * Called on each press, also on the tab that is already selected, but not when new props move
   * the selection.
   */
  onPress?: (tab: Entry) => void
  /** The dark bar; false gives the light one. */
  defaultTheme?: boolean
  /** Gets no tab while `defaultKey` names none of them. */
  renderTab?(tab?: NoInfer<Entry>): ReactNode
  /** Sort tags under the bar, which start anew on each tab. */
  orders?: OrderTagProps['data']
  defaultTag?: OrderTagProps['defaultTag']
  onTagPress?: OrderTagProps['onPress']
  /** At the right end of the sort tags. */
  TagCheck?: ReactNode
  /**
   * A total of 0 is shown; undefined or null leaves its row out.
   */
  total?: number | string | null
  totalName?: string | null
  moneyStyle?: boolean
  buttonRightElement?: ReactNode
  textStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** The bar is this share of the window wide, less `paddingWidth`, as far as its own margins leave room. */
  widthPercent?: number
  paddingWidth?: number
}

const dark = {bar: colors.primary, selected: colors.white, other: 'rgba(255, 255, 255, 0.5)'}
const light = {bar: colors.btnGrey, selected: colors.primary, other: colors.textGrey}

/** Tabs of equal width over the caller's content, with sort tags between and totals below. */
export function Tab<Entry extends {key: TabKey; title: string}>({
  data: given,
  defaultKey,
  onPress,
  defaultTheme = true,
  renderTab,
  orders,
  defaultTag,
  onTagPress,
  TagCheck,
  total,
  totalName,
  moneyStyle,
  buttonRightElement,
  textStyle,
  containerStyle,
  widthPercent = 1,
  paddingWidth = 0,
}: TabProps<Entry>) {
  const window = useWindowDimensions()
  const data = entriesIn(given)
  const keys = data.map(tab => tab.key)
  const [selectedKey, select] = useSelectedKey(keys, defaultKey)
  // Stands after the hooks, which must run in the same order on each render, also while the tabs
  // are still to come.
  if (!data.length) return null

  // This is -1 while the selected key names no tab: no tab is then marked, renderTab gets
  // undefined, and the underline stays under the first.
  const index = data.findIndex(tab => tab.key === selectedKey)
  const theme = defaultTheme ? dark : light
  // The smaller limit counts, so margins already covered by paddingWidth aren't taken off twice:
  // in a window of 390, a paddingWidth of 40 and margins of 20 on both sides give 350 either way.
  const barWidth = Math.min(
    window.width * widthPercent - paddingWidth,
    window.width - marginsOf(containerStyle, window.width),
  )
  // The underline's places follow from this too: 3 tabs in a bar of 360 are 120 wide each, with
  // centres at 60, 180 and 300, less half the underline.
  const width = barWidth / data.length
  return (
    <>
      <View role="tablist" style={[styles.bar, {width: barWidth, backgroundColor: theme.bar}, containerStyle]}>
        {data.map((tab, place) => (
          <Pressable
            key={tab.key}
            role="tab"
            aria-selected={place === index}
            style={[styles.tab, {width}]}
            onPress={() => {
              select(tab.key)
              onPress?.(tab)
            }}
          >
            <Text
              numberOfLines={1}
              style={[
                styles.title,
                place === index ? {color: theme.selected, fontWeight: '500'} : {color: theme.other},
                textStyle,
              ]}
            >
              {tab.title}
            </Text>
          </Pressable>
        ))}
        <Underline
          from={0}
          index={Math.max(0, index)}
          places={data.map((_, place) => (place + 0.5) * width - UNDERLINE_WIDTH / 2)}
          style={[styles.indicator, {backgroundColor: theme.selected}]}
        />
      </View>
      {entriesIn(orders).length ? (
        <View style={styles.sorting}>
          <View style={{width: TagCheck ? '65%' : '100%'}}>
            <OrderTag key={selectedKey} data={orders} defaultTag={defaultTag} onPress={onTagPress} />
          </View>
          {TagCheck ? <View style={styles.check}>{TagCheck}</View> : null}
        </View>
      ) : null}
      {renderTab?.(data[index])}
      {total === undefined || total === null ? null : (
        <ListBottom total={total} totalName={totalName} moneyStyle={moneyStyle} rightElement={buttonRightElement} />
      )}
    </>
  )
}

function marginsOf(style: StyleProp<ViewStyle>, whole: number) {
  // Each default falls back to a more general margin, so the most specific one wins: a
  // marginHorizontal of 20 with a marginLeft of 10 gives 10 and 20.
  const {
    margin,
    marginHorizontal = margin,
    marginLeft = marginHorizontal,
    marginRight = marginHorizontal,
    marginStart = marginLeft,
    marginEnd = marginRight,
  } = StyleSheet.flatten(style) ?? {}
  // A missing side or "auto" parses to NaN and counts as 0; "5%" in a window of 390 is 19.5.
  const sizeOf = (side: unknown) =>
    (Number.parseFloat(String(side)) || 0) * (String(side).endsWith('%') ? whole / 100 : 1)
  return sizeOf(marginStart) + sizeOf(marginEnd)
}

const styles = StyleSheet.create({
  bar: {maxWidth: '100%', flexDirection: 'row'},
  tab: {height: 40, paddingBottom: 5, paddingHorizontal: 2, alignItems: 'center', justifyContent: 'center'},
  title: {fontSize: 14, fontWeight: 'normal'},
  indicator: {bottom: 5},
  sorting: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 12},
  check: {flexShrink: 1, marginTop: 8},
})
