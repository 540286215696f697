import {
  Children,
  cloneElement,
  isValidElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import {coverWords} from '../text'
import type {TabKey} from './types'
import {usePlace} from './usePlace'

type ItemProps = {
  /** The key of its tab. */
  id: TabKey
  onChilrenLayout?: (id: TabKey, event: LayoutChangeEvent) => void
  children?: ReactNode
}

export function Item({id, onChilrenLayout, children}: ItemProps) {
  // Under another id it is another section, and has to be laid out as such.
  return (
    <Placed key={id} onPlace={event => onChilrenLayout?.(id, event)}>
      {children}
    </Placed>
  )
}

function Placed({onPlace, children}: {onPlace: (event: LayoutChangeEvent) => void; children?: ReactNode}) {
  return <View {...usePlace(onPlace)}>{coverWords(children)}</View>
}

export type SectionsHandle = {scrollTo(key: TabKey): void}

type SectionsProps = {
  ref: Ref<SectionsHandle>
  keys: TabKey[]
  /** The person has scrolled, and this section has come to rest at the top. */
  onReach: (key: TabKey) => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** So far above its start a section counts as reached. */
const NEAR = 10

export function Sections({ref, keys, onReach, style, children}: SectionsProps) {
  const area = useRef<ScrollView>(null)
  const [extents] = useState(() => new Map<TabKey, {start: number; end: number}>())
  const [, redraw] = useState({})
  // The last sections may be too short to reach the top: where a press has led says nothing about the tab.
  const ledByPress = useRef(false)

  useImperativeHandle(ref, () => ({
    scrollTo(key) {
      ledByPress.current = true
      const extent = extents.get(key)
      if (extent) area.current?.scrollTo({y: extent.start, animated: true})
    },
  }))

  const onChilrenLayout = (id: TabKey, {nativeEvent: {layout}}: LayoutChangeEvent) => {
    extents.set(id, {start: layout.y, end: layout.y + layout.height})
    redraw({})
  }
  const onRest = ({nativeEvent: {contentOffset}}: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (ledByPress.current) return
    const reached = keys.find(key => {
      const extent = extents.get(key)
      return extent && extent.start - NEAR <= contentOffset.y && contentOffset.y < extent.end
    })
    if (reached !== undefined) onReach(reached)
  }

  return (
    <ScrollView
      ref={area}
      style={[styles.area, style]}
      onScrollBeginDrag={() => {
        ledByPress.current = false
      }}
      // An iPhone tells no momentum after a finger that had stopped.
      onScrollEndDrag={event => event.nativeEvent.velocity?.y === 0 && onRest(event)}
      onMomentumScrollEnd={onRest}
      // A tap on an iPhone's status bar tells neither a drag nor a momentum.
      onScrollToTop={event => {
        ledByPress.current = false
        onRest(event)
      }}
    >
      {/* What grows moves the sections below it, which find that out when they are drawn. */}
      <View onLayout={() => redraw({})}>
        {Children.map(children, child =>
          isValidElement<ItemProps>(child) ? cloneElement(child, {onChilrenLayout}) : null,
        )}
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  area: {flex: 1, paddingHorizontal: 8, paddingTop: 8, backgroundColor: '#EEEEEE'},
})
