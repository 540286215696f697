import {useState} from 'react'
import {ScrollView, type ScrollViewProps, StyleSheet} from 'react-native'

type ScrollBoxProps = Pick<ScrollViewProps, 'style' | 'contentContainerStyle' | 'children'>

/** The body of a dialog or menu: as high as its content, and scrolling where the box around it has no more room. */
export function ScrollBox({style, ...scroll}: ScrollBoxProps) {
  const [room, setRoom] = useState(0)
  const [needed, setNeeded] = useState(0)
  return (
    <ScrollView
      {...scroll}
      style={[styles.box, needed < room + 1 && styles.fitting, style]}
      onLayout={({nativeEvent}) => setRoom(nativeEvent.layout.height)}
      onContentSizeChange={(_, height) => setNeeded(height)}
      bounces={false}
      keyboardShouldPersistTaps="handled"
    />
  )
}

const styles = StyleSheet.create({
  box: {flexGrow: 0, alignSelf: 'stretch'},
  // A picture may stand out of a dialog's edge.
  fitting: {overflow: 'visible'},
})
