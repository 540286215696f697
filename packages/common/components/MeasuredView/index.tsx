import {useOffscreenStyle} from '@tamo/core/hooks'
import type {ReactNode} from 'react'
import {Dimensions, type LayoutChangeEvent, type LayoutRectangle, StyleSheet, View, type ViewStyle} from 'react-native'

type MeasuredViewProps = {
  children?: ReactNode
  setMeasuredState: (layout: LayoutRectangle) => void
  /** Until it is true the children are laid out and measured where nobody sees them. */
  show?: boolean
}

export function MeasuredView({children, setMeasuredState, show = false}: MeasuredViewProps) {
  const offscreen = useOffscreenStyle(show)
  const report = ({nativeEvent}: LayoutChangeEvent) => setMeasuredState(nativeEvent.layout)
  // Only the outermost view has the place on the page. Both are listened to from the start: a browser begins no later.
  const [ofPage, ofBox] = show ? [report, ignore] : [ignore, report]
  return (
    <View style={!show && styles.shut} onLayout={ofPage}>
      <View style={[offscreen, !show && room]}>
        <View style={styles.box} onLayout={ofBox}>
          {children}
        </View>
      </View>
    </View>
  )
}

const ignore = () => {}

/** Out there a browser would leave a text no more than the width of a letter. */
const room: ViewStyle = {width: Dimensions.get('window').width, alignItems: 'flex-start'}

const styles = StyleSheet.create({
  // A browser would let a page scroll as far as the hidden place.
  shut: {position: 'absolute', width: 0, height: 0, overflow: 'hidden'},
  box: {backgroundColor: 'pink'},
})
