/*
 * Draws the square at which a code is held, with a bright line and a fading band that sweep down
 * and up until the frame unmounts.
 */
import {colors} from '@tamo/theme/constants'
import {Gradient} from '@tamo/theme/gradient'
import {useEffect, useState} from 'react'
import {Animated, Easing, StyleSheet, View} from 'react-native'

const motion = {duration: 1500, easing: Easing.bezier(0.79, 0.01, 0.33, 1.01), useNativeDriver: true}

export function AimingFrame() {
  const [offset] = useState(() => new Animated.Value(0))
  useEffect(() => {
    // One round goes to 240 and back to 0, 1.5 seconds each way. The borders leave 244 of the 250
    // inside, so at 240 the line, 2 high, still shows, while the frame clips the band below it.
    const loop = Animated.loop(
      Animated.sequence([240, 0].map(toValue => Animated.timing(offset, {...motion, toValue}))),
    )
    loop.start()
    return () => loop.stop()
  }, [offset])

  return (
    <View role="img" aria-label="扫码框" style={styles.frame}>
      <Animated.View style={{transform: [{translateY: offset}]}}>
        <View style={styles.line} />
        <Gradient colors={['rgb(4, 190, 2)', 'rgb(124, 252, 0)']} opacities={[0.3, 0]} style={styles.band} />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {width: 250, height: 250, overflow: 'hidden', borderWidth: 3, borderColor: colors.green},
  line: {height: 2, backgroundColor: colors.success},
  band: {height: 30},
})
