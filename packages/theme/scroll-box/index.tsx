import {type ReactNode, useEffect, useRef, useState} from 'react'
import {ScrollView, type ScrollViewProps, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'

export type ScrollBoxProps = Pick<ScrollViewProps, 'style' | 'contentContainerStyle' | 'children'> & {
  /** The style of the box around it, whose height and alignment hold for the content too. */
  within?: StyleProp<ViewStyle>
}

export function hasSetHeight(style: StyleProp<ViewStyle>) {
  const {height, flex} = StyleSheet.flatten(style) ?? {}
  return Boolean(flex || (height && height !== 'auto'))
}

/** The body of a dialog or menu: as high as its content, and scrolling where the box around it has no more room. */
export function ScrollBox({within, style, contentContainerStyle, children}: ScrollBoxProps) {
  const [room, setRoom] = useState(0)
  const [needed, setNeeded] = useState(0)
  const {minHeight, alignItems} = StyleSheet.flatten(within) ?? {}
  const fixed = hasSetHeight(within)
  const grows = {flexGrow: fixed || minHeight ? 1 : 0}
  const content = [{alignItems}, contentContainerStyle]
  return (
    <ScrollView
      style={[styles.box, grows, !fixed && needed < room + 1 && styles.fitting, style]}
      contentContainerStyle={fixed ? undefined : [grows, content]}
      onLayout={({nativeEvent}) => setRoom(nativeEvent.layout.height)}
      onContentSizeChange={(_, height) => setNeeded(height)}
      bounces={false}
      keyboardShouldPersistTaps="handled"
    >
      {fixed ? (
        <Room height={room} style={content}>
          {children}
        </Room>
      ) : (
        children
      )}
    </ScrollView>
  )
}

/** A set height for lists and `flex` content to fill. Plain content may run out of it, and is scrolled to. */
function Room({height, style, children}: {height: number; style: StyleProp<ViewStyle>; children?: ReactNode}) {
  const end = useRef<View>(null)
  const [reach, setReach] = useState(0)
  const measure = () => end.current?.measure((_, y) => setReach(Math.floor(y)))
  // A browser tells no layout of a view that has only moved.
  useEffect(measure)
  return (
    <View style={{minHeight: reach}}>
      <View style={[style, {height}]}>
        {children}
        <View ref={end} onLayout={measure} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {alignSelf: 'stretch'},
  // A picture may stand out of a dialog's edge.
  fitting: {overflow: 'visible'},
})
