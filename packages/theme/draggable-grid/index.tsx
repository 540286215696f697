import {type ReactNode, useEffect, useLayoutEffect, useState} from 'react'
import {Animated, type LayoutRectangle, Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {useDragging} from '../dragging'
import {aside, reordered} from '../dragging/order'
import {dragged, wayBetween} from './places'
import {useTileHeld} from './useTileHeld'

type DraggableGridProps<Item> = {
  data: Item[]
  columns: number
  style?: StyleProp<ViewStyle>
  renderItem(item: Item): ReactNode
  /** After a tile has changed its place. The new order shows once the owner gives it back as `data`. */
  onDragRelease(data: Item[], dragged: Item): void
}

/** Tiles that are held, then dragged to another place. A quick swipe is left to the list around. */
export function DraggableGrid<Item extends {key: string; disabledDrag?: boolean}>({
  data,
  columns,
  style,
  renderItem,
  onDragRelease,
}: DraggableGridProps<Item>) {
  const [offset] = useState(() => new Animated.ValueXY())
  const [lifted, setLifted] = useState<{from: number; to: number; order: string}>()
  const order = data.map(({key}) => key).join('\n')
  // Tiles that come, go or move meanwhile end the drag: its places would name other tiles.
  if (lifted && (lifted.order !== order || data[lifted.from].disabledDrag)) setLifted(undefined)

  const [sizes] = useState(() => new Map<string, LayoutRectangle>())
  const tiles = () => ({
    columns,
    width: sizes.get(data[0].key)?.width || 1,
    heights: data.map(({key}) => sizes.get(key)?.height ?? 0),
  })

  const {handlers, lift} = useDragging({
    onMove(moved) {
      if (!lifted) return
      const place = dragged(tiles(), lifted.from, moved)
      offset.setValue(place.offset)
      setLifted(now => (now && now.to !== place.to ? {...now, to: place.to} : now))
    },
    onDrop(moved, cancelled) {
      setLifted(undefined)
      if (!lifted || cancelled) return
      const {to} = dragged(tiles(), lifted.from, moved)
      if (to !== lifted.from) onDragRelease(reordered(data, lifted.from, to), data[lifted.from])
    },
  })
  const pickUp = (index: number) => {
    if (!lift()) return
    offset.setValue({x: 0, y: 0})
    setLifted({from: index, to: index, order})
  }

  const holds = Boolean(lifted)
  useEffect(() => {
    if (!holds) return
    useTileHeld.setState(true)
    return () => useTileHeld.setState(false)
  }, [holds])

  return (
    <View {...handlers} style={[styles.grid, style]}>
      {data.map((item, index) => (
        <Tile
          key={item.key}
          columns={columns}
          follows={lifted?.from === index ? offset : undefined}
          {...(lifted && wayBetween(tiles(), index, index + aside(index, lifted.from, lifted.to)))}
          onSize={size => sizes.set(item.key, size)}
          onHold={item.disabledDrag ? undefined : () => pickUp(index)}
        >
          {renderItem(item)}
        </Tile>
      ))}
    </View>
  )
}

type TileProps = {
  columns: number
  /** The finger's way, while this tile is the held one. */
  follows?: Animated.ValueXY
  /** How far it steps aside during a drag. */
  x?: number
  y?: number
  onSize(size: LayoutRectangle): void
  onHold?(): void
  children: ReactNode
}

function Tile({columns, follows, x, y, onSize, onHold, children}: TileProps) {
  const [room] = useState(() => new Animated.ValueXY())

  // After a drop the tiles have their new places, so the room closes in the same frame.
  useLayoutEffect(() => {
    if (x === undefined || y === undefined) return room.setValue({x: 0, y: 0})
    const step = Animated.timing(room, {toValue: {x, y}, duration: 150, useNativeDriver: false})
    step.start()
    return () => step.stop()
  }, [room, x, y])

  const transform = (follows ?? room).getTranslateTransform()
  return (
    <Animated.View
      style={[{width: `${100 / columns}%`, transform}, follows && styles.above]}
      onLayout={({nativeEvent}) => onSize(nativeEvent.layout)}
    >
      <Pressable
        accessible={false}
        tabIndex={-1}
        delayLongPress={300}
        onLongPress={onHold}
        style={follows && styles.held}
      >
        {children}
      </Pressable>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
  above: {zIndex: 1},
  held: {borderRadius: 8, backgroundColor: '#fff', boxShadow: '0 2px 10px rgba(29, 33, 41, 0.2)'},
})
