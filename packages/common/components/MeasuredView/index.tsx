import {useOffscreenStyle} from '@tamo/core/hooks'
import {type ReactNode, useState} from 'react'
import {Dimensions, type LayoutChangeEvent, type LayoutRectangle, StyleSheet, View, type ViewStyle} from 'react-native'

export type MeasuredViewProps = {
  children?: ReactNode
  setMeasuredState: (layout: LayoutRectangle) => void
  /** Until it is true the children are laid out and measured where nobody sees them. */
  show?: boolean
}

export function MeasuredView({children, setMeasuredState, show = false}: MeasuredViewProps) {
  const offscreen = useOffscreenStyle(show)
  const [onLayout] = useState(() => (event: LayoutChangeEvent) => setMeasuredState(event.nativeEvent.layout))
  return (
    <View style={[offscreen, !show && room]}>
      <View style={styles.box} onLayout={onLayout}>
        {children}
      </View>
    </View>
  )
}

/** Out there a browser would leave a text no more than the width of a letter. */
const room: ViewStyle = {width: Dimensions.get('window').width, alignItems: 'flex-start'}

const styles = StyleSheet.create({box: {backgroundColor: 'pink'}})
