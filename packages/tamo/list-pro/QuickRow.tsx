import {normalize} from '@tamo/theme/foundation'
import {Gradient} from '@tamo/theme/gradient'
import {type ReactNode, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'

type QuickRowProps = {
  /** What scrolls sideways. */
  children: ReactNode
  /** What stays at the right end. */
  fixed: ReactNode
  /** A shade parts the two while the row is away from its start. */
  shaded: boolean
}

/** Both parts come as finished elements, so scrolling redraws neither. */
export function QuickRow({children, fixed, shaded}: QuickRowProps) {
  const [moved, setMoved] = useState(false)
  return (
    <View style={styles.row}>
      <ScrollView
        horizontal
        testID="quick-row"
        style={styles.scrolling}
        contentContainerStyle={styles.content}
        showsHorizontalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={({nativeEvent}) => setMoved(nativeEvent.contentOffset.x !== 0)}
      >
        {children}
      </ScrollView>
      <View style={styles.fixed}>
        {shaded && moved && <Gradient testID="edge-shade" pointerEvents="none" {...shade} style={styles.shade} />}
        {fixed}
      </View>
    </View>
  )
}

const shade = {colors: ['#000', '#000'], opacities: [2 / 255, 12 / 255], end: {x: 1, y: 0}}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', width: '100%', paddingHorizontal: normalize(16), backgroundColor: '#fff'},
  scrolling: {flex: 2},
  content: {flexGrow: 1, alignItems: 'center', justifyContent: 'center'},
  fixed: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end'},
  // Over the scrolling part, which would otherwise jump as it comes.
  shade: {width: 6, height: 40, marginLeft: -6},
})
