import {type ReactNode, useEffect, useRef, useState} from 'react'
import {Animated, Easing, StyleSheet} from 'react-native'

type SlideUpViewProps = {isVisible: boolean; children?: ReactNode}

/** Brings the content of a sheet in from below, and holds it over the backdrop that follows it. */
export function SlideUpView({isVisible, children}: SlideUpViewProps) {
  return isVisible ? <Rising>{children}</Rising> : null
}

function Rising({children}: {children: ReactNode}) {
  const [height, setHeight] = useState(0)
  const risen = useRef(new Animated.Value(0)).current

  useEffect(() => {
    if (!height) return
    const rise = Animated.timing(risen, {
      toValue: 1,
      duration: 260,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    })
    rise.start()
    return () => rise.stop()
  }, [height, risen])

  return (
    <Animated.View
      pointerEvents="box-none"
      onLayout={({nativeEvent}) => setHeight(known => known || nativeEvent.layout.height)}
      style={[
        styles.area,
        // Where it starts from is known once it has been laid out.
        !height && styles.unmeasured,
        {transform: [{translateY: risen.interpolate({inputRange: [0, 1], outputRange: [height, 0]})}]},
      ]}
    >
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  area: {position: 'absolute', right: 0, bottom: 0, left: 0, zIndex: 1, maxHeight: '100%'},
  unmeasured: {opacity: 0},
})
