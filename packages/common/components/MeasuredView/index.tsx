import {useOffscreenStyle} from '@tamo/core/hooks'
import {type ReactNode, useState} from 'react'
import {Dimensions, type LayoutChangeEvent, type LayoutRectangle, StyleSheet, View, type ViewStyle} from 'react-native'

type MeasuredViewProps = {
  children?: ReactNode
  setMeasuredState: (layout: LayoutRectangle) => void
  /** Until it is true the children are laid out and measured where nobody sees them. */
  show?: boolean
}

export function MeasuredView({children, setMeasuredState, show = false}: MeasuredViewProps) {
  const offscreen = useOffscreenStyle(show)
  const [onLayout] = useState(() => (event: LayoutChangeEvent) => setMeasuredState(event.nativeEvent.layout))
  return (
    <View style={!show && styles.shut}>
      <View style={[offscreen, !show && room]}>
        <View style={styles.box} onLayout={onLayout}>
          {children}
        </View>
      </View>
    </View>
  )
}

/** Out there a browser would leave a text no more than the width of a letter. */
const room: ViewStyle = {width: Dimensions.get('window').width, alignItems: 'flex-start'}

const styles = StyleSheet.create({
  // A browser would let a page scroll as far as the hidden place.
  shut: {position: 'absolute', width: 0, height: 0, overflow: 'hidden'},
  box: {backgroundColor: 'pink'},
})
