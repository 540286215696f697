import {useSyncScroll} from '@tamo/phone/sync-scroll'
import {use, useEffect, useMemo, useState} from 'react'
import {ScrollView, StyleSheet, View, type ViewStyle} from 'react-native'
import {headerHeight, ROW_HEIGHT, rowsToDraw, shownColumns} from './layout'
import {TableContext} from './TableContext'
import {TableHeader} from './TableHeader'
import {TableRow} from './TableRow'
import type {SmartTableColumn, TableProps, Touches} from './types'

// Otherwise a browser scrolls along with a row that sorting moves.
const unanchored = {overflowAnchor: 'none'} as ViewStyle

const list = {stickyHeaderIndices: [0], scrollEventThrottle: 16, nestedScrollEnabled: true, style: unanchored}

/** More than a phone's screen. */
const BATCH_HEIGHT = 30 * ROW_HEIGHT

/** In a scrolling page a table is as high as all its rows. They come batch by batch, or the app would stand still. */
function useGrowing(height: number) {
  const [reached, setReached] = useState(BATCH_HEIGHT)
  useEffect(() => {
    if (reached >= height) return
    const timer = setTimeout(() => setReached(reached + BATCH_HEIGHT), 16)
    return () => clearTimeout(timer)
  }, [reached, height])
  return Math.min(reached, height)
}

/** Two lists of the same rows: all columns in one that also moves sideways, and over it the locked ones. */
export function Table({
  keys,
  totalData,
  onRowPress,
  fixColScroll = true,
  rowDifferentColor = true,
  styles: containerStyle,
  headerContainerStyle,
  headerCellStyle,
  headerTitleStyle,
  rowCellStyle,
  lastCellContainerStyle,
}: TableProps & {keys: string[]}) {
  const {dataSource, places, columns} = use(TableContext)
  const {all, locked} = useMemo(() => shownColumns(columns), [columns])
  const [top, setTop] = useState(0)
  const [height, setHeight] = useState(0)
  // Nothing is drawn for a touch itself: it may begin a throw.
  const [touches] = useState<Touches>(() => ({rows: new Set(), scrolled: false}))
  const beginTouch = () => {
    touches.scrolled = false
  }
  const sync = useSyncScroll(offset => {
    touches.scrolled = true
    setTop(Math.floor(offset / ROW_HEIGHT))
  })
  const {from, to} = rowsToDraw(dataSource.length, top, useGrowing(height))
  const placeOf = useMemo(() => new Map(keys.map((key, place) => [key, place])), [keys])
  const near = Array.from({length: to - from}, (_, at) => from + at)
  // They stay mounted, with what was typed into them. A caller may have shortened its own list.
  const touched = [...touches.rows].flatMap(key => placeOf.get(key) ?? []).filter(place => place < dataSource.length)
  const drawn = [...new Set([...near, ...touched])].sort((one, other) => one - other)

  const head = (shown: SmartTableColumn[], showStatic: boolean) => (
    <View>
      <TableHeader
        columns={shown}
        showStatic={showStatic}
        itemHeader={headerHeight(columns)}
        cellStyle={headerCellStyle}
        titleStyle={headerTitleStyle}
        headerContainerStyle={headerContainerStyle}
      />
      {totalData ? <TableRow data={totalData} rowIndex={0} columns={shown} cellStyle={rowCellStyle} /> : null}
    </View>
  )
  const body = (shown: SmartTableColumn[], showStatic: boolean) => (
    <View style={{paddingTop: from * ROW_HEIGHT, paddingBottom: (dataSource.length - to) * ROW_HEIGHT}}>
      {drawn.map(place => (
        <TableRow
          key={keys[place]}
          name={keys[place]}
          touches={touches}
          top={place < from || place >= to ? place * ROW_HEIGHT : undefined}
          data={dataSource[place]}
          rowIndex={places?.[place] ?? place}
          columns={shown}
          showStatic={showStatic}
          striped={rowDifferentColor && place % 2 === 1}
          onRowPress={onRowPress}
          cellStyle={rowCellStyle}
          isLastRow={place === dataSource.length - 1}
          lastCellContainerStyle={lastCellContainerStyle}
        />
      ))}
    </View>
  )

  return (
    <>
      {sync.view}
      <View style={[styles.table, {minHeight: headerHeight(columns)}, containerStyle]} onTouchStart={beginTouch}>
        <ScrollView horizontal alwaysBounceHorizontal style={styles.main} contentContainerStyle={styles.wide}>
          <ScrollView
            {...list}
            {...sync.main}
            // A page that another has covered has no height for that time.
            onLayout={({nativeEvent}) => nativeEvent.layout.height && setHeight(nativeEvent.layout.height)}
          >
            {head(all, false)}
            {body(all, false)}
          </ScrollView>
        </ScrollView>
        {/* It ends above a scroll bar, as the main list does. Without columns it still follows: some may come. */}
        <View style={[styles.overlay, {maxHeight: height || undefined}, locked.length ? styles.shadow : styles.unseen]}>
          <ScrollView {...list} {...sync.slide} scrollEnabled={fixColScroll} showsVerticalScrollIndicator={false}>
            {head(locked, true)}
            {body(locked, true)}
          </ScrollView>
        </View>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  table: {width: '100%', flexShrink: 1},
  main: {minHeight: ROW_HEIGHT},
  wide: {flexGrow: 1},
  overlay: {position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: '#fff'},
  shadow: {boxShadow: '2px 0 5px rgba(153, 153, 153, 0.3)'},
  unseen: {width: 0},
})
