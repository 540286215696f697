/*
 * Shows rows that can be searched and hands the chosen ones to the caller. The owner keeps the
 * keyword and the load; a search goes up through `onSearch` and comes back as new rows, which are
 * merged with the ticks. With `isMultiple` a tap ticks a row and "确定" ends the choice, otherwise
 * the tap itself ends it. Both ways go through `finish`.
 */
import {CountedBar} from '@tamo/common/blocks/CountedBar'
import {XFilterIcon} from '@tamo/common/blocks/XFilterIcon'
import {CheckMark} from '@tamo/common/components/CheckBox'
import {LazyLoad} from '@tamo/common/components/LazyLoad'
import {PageBody} from '@tamo/common/components/PageBody'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {XBottomFixed} from '@tamo/common/components/XBottomFixed'
import {XLoading} from '@tamo/common/components/XLoading'
import {XSearchBar} from '@tamo/common/components/XSearchBar'
import {commonStyles} from '@tamo/common/styles'
import {useProRoute} from '@tamo/core/hooks'
import {returnTo} from '@tamo/core/navigation'
import type {Load} from '@tamo/core/requests'
import {useSteps} from '@tamo/tamo/held'
import {CheckPress} from '@tamo/theme/check-press'
import {colors, fonts} from '@tamo/theme/constants'
import {showToast} from '@tamo/theme/floating'
import {RecyclingList, type RecyclingListHandle} from '@tamo/theme/recycling-list'
import {useEffect, useRef, useState} from 'react'
import {Pressable, StyleSheet, Text, View} from 'react-native'
import {
  allTicked,
  asPick,
  isAll,
  keyOf,
  listed,
  nameOf,
  opened,
  type PickedRow,
  picksOf,
  type Row,
  ticked,
} from './ticks'

/** What the screen that opened the list has to do with it. */
export type Caller = {
  /** Ticked at first. */
  picks: Row[]
  isMultiple?: boolean
  /**
   * Called before the screen is left. The list may be empty unless `required` is set.
   */
  take: (picks: PickedRow[]) => void
  backRoute?: string
}

type SelectionListProps = {
  /** What is chosen here and the word that counts it: "门店" and "家". */
  noun: string
  unit: string
  placeholder: string
  empty?: string
  /** "确定" needs a tick. */
  required?: boolean
  caller: Caller
  load: Load<Row[]>
  keyword: string
  /** Only with another word. */
  onSearch: (keyword: string) => void
  onFilter?: () => void
  footerHidden?: boolean
  /** Hears of the rows and counters, from the empty list on. */
  onChange?: (shown: {list: Row[]; total: number; all: boolean}) => void
}

/** The screen on which stores, their areas or their labels are searched and chosen. */
export function SelectionList(props: SelectionListProps) {
  const {noun, unit, placeholder, empty, required, caller, load, onFilter, footerHidden, onChange} = props
  const page = useProRoute()
  // The caller's picks are read on mount only, so another opening needs another `key` on this
  // component.
  const [ticks, setTicks] = useState(() => opened(caller.picks))
  const [latest, tick] = useSteps(ticks, setTicks)
  const [rows, setRows] = useState<Row[]>()
  // Setting state while rendering makes React render again before it paints, so new rows don't
  // appear with the marks of the old ones. The comparison is by identity and ends the repetition;
  // a load has to bring a new array to count as new.
  if (load.data && load.data !== rows) {
    setRows(load.data)
    setTicks(listed(ticks, load.data))
  }

  const {list} = ticks
  const total = ticks.picks.length
  // Until the first rows arrive there is nothing to be all of, so this stays false.
  const all = Boolean(rows) && isAll(ticks)
  // `onChange` is a dependency, so it should be a stable function: one made on each render would
  // be called after each render.
  useEffect(() => onChange?.({list, total, all}), [onChange, list, total, all])

  const scroller = useRef<RecyclingListHandle<Row>>(null)
  // New rows start at the top. Ticking changes `list` but not `rows`, so it leaves the scroll
  // position alone.
  useEffect(() => {
    if (rows) scroller.current?.scrollToOffset({offset: 0, animated: false})
  }, [rows])

  // The word in force is not asked for again, except after a failure, where it serves as a retry.
  // Cancelling comes here as '', so with no search in force it loads nothing.
  function search(word: string) {
    if (word !== props.keyword) props.onSearch(word)
    else if (load.failed) load.again()
  }

  function finish(picks: PickedRow[]) {
    // A second tap, while the screen slides away, would close its caller too.
    if (!page.navigation.isFocused()) return
    if (required && !picks.length) return showToast(`请选择${noun}`)
    caller.take(picks)
    returnTo(page, caller.backRoute)
  }

  // A single choice hands over just the pressed row, whatever was ticked at first. Ticking works
  // on the state passed in as `now`, not on the one this render saw.
  const renderItem = ({item}: {item: Row}) => {
    const name = (
      <Text numberOfLines={2} style={[styles.text, styles.name]}>
        {nameOf(item)}
      </Text>
    )
    return caller.isMultiple ? (
      <CheckPress checked={item.checked} style={styles.row} onPress={() => tick(now => ticked(now, item))}>
        <CheckMark checked={item.checked} />
        {name}
      </CheckPress>
    ) : (
      <Pressable role="button" style={styles.row} onPress={() => finish([asPick(item)])}>
        {name}
      </Pressable>
    )
  }

  // The count reads "已选门店：3家" for three picks. "确定" takes the picks from `latest` when it is
  // pressed, not from the `ticks` of this render.
  const footer = (
    <CountedBar
      all={all}
      onAll={() => tick(allTicked)}
      count={`已选${noun}：${total}${unit}`}
      onConfirm={() => finish(picksOf(latest.current))}
      confirmStyle={styles.confirm}
    />
  )

  // The search bar stands outside `LazyLoad` and `PageBody`, so it doesn't depend on what they
  // show for the load.
  return (
    <PageWrapper title={`选择${noun}`}>
      <View style={[commonStyles.horBox, commonStyles.filterBox, {paddingRight: onFilter ? 5 : 15}]}>
        <XSearchBar
          fillOpacity
          placeholder={placeholder}
          viewStyle={styles.search}
          onSubmit={search}
          onCancel={() => search('')}
        />
        {onFilter ? <XFilterIcon color={colors.white} onPress={onFilter} /> : null}
      </View>
      <XBottomFixed footer={caller.isMultiple && !footerHidden ? footer : null}>
        <View style={styles.body}>
          <LazyLoad>
            <PageBody load={load} empty={empty}>
              {() => (
                <>
                  <RecyclingList ref={scroller} stateless data={list} keyExtractor={keyOf} renderItem={renderItem} />
                  {/* Only over the rows: who waits for a late reply can still search again, or leave. */}
                  <XLoading loading={load.loading} />
                </>
              )}
            </PageBody>
          </LazyLoad>
        </View>
      </XBottomFixed>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  search: {flex: 1},
  body: {flex: 1, backgroundColor: colors.white},
  row: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderColor: '#F4F4F4',
  },
  text: {color: colors.font333, fontSize: fonts.size14},
  name: {flex: 1, lineHeight: 18, textAlign: 'left'},
  confirm: {width: 70, backgroundColor: colors.blue},
})
