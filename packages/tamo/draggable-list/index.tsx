/*
 * Shows a vertical list whose rows can be lifted by a long press and dropped at another place.
 * `drag` records the lifted row in state, the handlers on the outer view then turn each movement
 * into an offset and a target place through `dragged`, and every `Cell` reads both from the
 * context to move itself. The list never reorders its own data: a drop hands the new order to
 * `onDragEnd`. Rows are counted in `data` while dragging, but reported by their places in the
 * array as given.
 */
import {useDragging} from '@tamo/theme/dragging'
import {reordered} from '@tamo/theme/dragging/order'
import {entriesIn, type GivenList, placesIn} from '@tamo/theme/entries'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {type ReactNode, type Ref, useRef, useState} from 'react'
import {
  Animated,
  FlatList,
  type FlatListProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import {TamoIconfontNew} from '../iconfont'
import {coverWords} from '../text'
import {Cell, DragContext, type Lifted} from './Cell'
import {dragged, type Reach} from './places'

type RowParams<Item> = {item: Item; index: number; drag: () => void; isActive: boolean}

/**
 * Props that the list sets itself, or doesn't offer because the drag reckons with a single column
 * of rows, from top to bottom.
 */
type Own = 'data' | 'renderItem' | 'keyExtractor' | 'CellRendererComponent' | 'horizontal' | 'inverted' | 'numColumns'

type TamoDraggableFlatListProps<Item> = Omit<FlatListProps<Item>, Own> & {
  ref?: Ref<FlatList<Item>>
  data: GivenList<Item>
  keyExtractor: (item: Item, index: number) => string
  renderItem?: (params: RowParams<Item>) => ReactNode
  /** The new order shows once the owner gives it back as `data`. */
  onDragEnd?: (drop: {data: Item[]; from: number; to: number}) => void
  itemStyle?: StyleProp<ViewStyle>
  iconSize?: number
  /** Between the handle and the row's content. */
  gap?: number
  /** `renderItem` draws the whole row, and calls `drag` where it can be taken. */
  ownRows?: boolean
}

export function TamoDraggableFlatList<Item>({
  data: given,
  renderItem,
  onDragEnd,
  itemStyle,
  iconSize = 20,
  gap = 8,
  ownRows,
  ...list
}: TamoDraggableFlatListProps<Item>) {
  const [offset] = useState(() => new Animated.Value(0))
  const [heights] = useState(() => new Map<string, number>())
  const [lifted, setLifted] = useState<Lifted & {order: string}>()
  const data = entriesIn(given)
  const places = placesIn(given)
  // As strings, because `heights` is looked up by them: a key 1 and a key '1' would be two entries
  // in the map.
  const keys = data.map((item, row) => String(list.keyExtractor(item, places[row])))
  // Compared by content, so a redraw with a new array but the same keys in the same order leaves
  // the drag alone.
  const order = keys.join('\n')
  // Rows that come, go or move meanwhile end the drag: its places would name other rows.
  if (lifted && lifted.order !== order) setLifted(undefined)

  // The list stands still, so a row that left it would be dropped unseen.
  const frame = useRef<View>(null)
  // Filled after the lift, once both measurements have answered. Until then only the rows
  // themselves limit the drag.
  const reach = useRef<Reach>(undefined)
  const onLift = (row: View) =>
    row.measureInWindow((_x, y, _width, height) =>
      frame.current?.measureInWindow((_x, top, _width, sight) => {
        // With the frame at 100 and 400 high, a row at 180 that is 40 high can go 80 up and 100 +
        // 400 - 180 - 40 = 280 down.
        reach.current = {up: y - top, down: top + sight - y - height}
      }),
    )

  const spacing = StyleSheet.flatten(list.contentContainerStyle)
  // A gap that is no plain number, such as a percentage, counts as 0.
  const between = Number(spacing?.rowGap ?? spacing?.gap) || 0
  const heightOf = (key: string) => (heights.get(key) ?? 0) + between
  // A row that has not been laid out yet is taken to be as high as the lifted one, whose height
  // already includes the gap.
  const placeAt = ({from, height}: Lifted, dy: number) =>
    dragged(
      keys.map(key => (heights.has(key) ? heightOf(key) : height)),
      from,
      dy,
      reach.current,
    )
  const {handlers, lift} = useDragging({
    onMove({dy}) {
      if (!lifted) return
      const place = placeAt(lifted, dy)
      offset.setValue(place.offset)
      // The same object comes back while the place is unchanged, so most movements shift the row
      // through `offset` without a new state.
      setLifted(now => (now && now.to !== place.to ? {...now, to: place.to} : now))
    },
    onDrop({dy}, cancelled) {
      setLifted(undefined)
      if (!lifted || cancelled) return
      // Reckoned anew from the final `dy`, as the last move may not have reached the state yet.
      const {to} = placeAt(lifted, dy)
      // From rows of `data` to places in `given`: if `places` is [0, 2, 3], a move from row 0 to
      // row 1 is reported as 0 to 2. A drop on the row's own place is reported too.
      const [from, onto] = [places[lifted.from], places[to]]
      onDragEnd?.({data: reordered(given as Item[], from, onto), from, to: onto})
    },
  })

  // A new function at each render, which makes the list redraw its rows when `lifted` changes.
  const renderRow = ({item, index}: {item: Item; index: number}) => {
    const isActive = lifted?.from === index
    const drag = () => {
      if (!lift()) return
      offset.setValue(0)
      // Cleared before the state is set, since the cell measures anew as soon as it becomes
      // active. The old reach belongs to another drag.
      reach.current = undefined
      setLifted({from: index, to: index, height: heightOf(keys[index]), order})
    }
    const row = {item, index: places[index], drag, isActive}
    const content = coverWords(renderItem?.(row))
    if (ownRows) return <>{content}</>
    return (
      // Not disabled while lifted, though it does nothing then: a browser would open its menu under the resting finger.
      <Pressable
        accessibilityRole="button"
        accessibilityHint="长按后拖动排序"
        style={[styles.row, isActive && styles.lifted, itemStyle]}
        onLongPress={drag}
      >
        <TamoIconfontNew
          aria-hidden
          name="tuozhuai"
          size={iconSize}
          color={TOKEN.grey_25}
          allowFontScaling={false}
          style={{width: iconSize, lineHeight: iconSize, flexShrink: 0, marginRight: normalize(gap)}}
        />
        {content}
      </Pressable>
    )
  }

  // The drag state goes through the context because `Cell` must stay the same component: one made
  // here at each render would mount all the rows again.
  return (
    <View ref={frame} {...handlers} style={styles.list}>
      <DragContext value={{lifted, offset, heights, onLift}}>
        <FlatList
          // Android would take away a row that is dragged far from its place.
          removeClippedSubviews={false}
          {...list}
          data={data}
          keyExtractor={(_, row) => keys[row]}
          scrollEnabled={!lifted && list.scrollEnabled !== false}
          CellRendererComponent={Cell}
          renderItem={renderRow}
        />
      </DragContext>
    </View>
  )
}

const styles = StyleSheet.create({
  list: {flexGrow: 1, flexShrink: 1},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: normalize(12),
    paddingVertical: normalize(14),
    backgroundColor: '#fff',
  },
  lifted: {backgroundColor: '#f00', transform: [{scale: 1.03}]},
})
