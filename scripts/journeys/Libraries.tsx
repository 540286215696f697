/*
 * Shows a picture that can be dragged, and a text that tells whether the list's ref holds a
 * `FlatList`.
 */
import {useState} from 'react'
import {FlatList, Image, InteractionManager, Text} from 'react-native'
import {Gesture, GestureDetector, GestureHandlerRootView} from 'react-native-gesture-handler'
import Animated, {useAnimatedStyle, useSharedValue} from 'react-native-reanimated'
import dot from './dot.png'

/** The root of an application that uses what libraries for phones are built on. */
export default function Libraries() {
  const [isList, setIsList] = useState(false)
  const place = useSharedValue(0)
  const moved = useAnimatedStyle(() => ({transform: [{translateX: place.value}]}))
  // `translationX` counts from the start of each drag, so a second drag begins at 0 again. Writing
  // the shared value moves the view without rendering the component.
  const drag = Gesture.Pan().onUpdate(({translationX}) => {
    place.value = translationX
  })
  // React may take what a ref callback returns for a cleanup, so `void` drops the handle. A
  // detached ref passes null, which gives false.
  const lookAt = (list: unknown) =>
    void InteractionManager.runAfterInteractions(() => setIsList(list instanceof FlatList))

  return (
    <GestureHandlerRootView style={{flex: 1, alignItems: 'flex-start', paddingTop: 60}}>
      <GestureDetector gesture={drag}>
        <Animated.View testID="dragged" style={moved}>
          <Image source={dot} />
        </Animated.View>
      </GestureDetector>
      <Text>{`列表 ${isList}，设置 ${process.env.UNKNOWN}`}</Text>
      <FlatList ref={lookAt} data={[]} renderItem={null} />
    </GestureHandlerRootView>
  )
}
