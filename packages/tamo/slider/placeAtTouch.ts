import ResponderView from '@react-native-assets/slider/dist/components/ResponderView'
import {cloneElement, type ReactElement, type Ref} from 'react'
import type {GestureResponderEvent, LayoutRectangle, View} from 'react-native'

type Drawn = ReactElement<{
  onLayout(event: {nativeEvent: {layout: LayoutRectangle}}): void
  onResponderGrant(event: GestureResponderEvent): void
}>

const slider = ResponderView as unknown as {type: {render(props: object, ref: Ref<View>): Drawn}}
const draw = slider.type.render

// On a phone the slider's package counts from where it was laid out, and a panel comes in from outside the window.
slider.type.render = function SliderWhereItLies(props, ref) {
  const box = draw(props, ref)
  const {onLayout, onResponderGrant} = box.props
  return cloneElement(box, {
    onResponderGrant(event) {
      event.currentTarget.measure((x, y, width, height) => onLayout({nativeEvent: {layout: {x, y, width, height}}}))
      onResponderGrant(event)
    },
  })
}
