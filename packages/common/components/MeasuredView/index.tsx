import {useOffscreenStyle} from '@tamo/core/hooks'
import {type ReactNode, useState} from 'react'
import {type LayoutChangeEvent, type LayoutRectangle, StyleSheet, View} from 'react-native'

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
    <View style={[styles.box, offscreen]} onLayout={onLayout}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({box: {backgroundColor: 'pink'}})
