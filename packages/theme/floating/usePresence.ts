import {useEffect, useState} from 'react'
import {Animated, Easing} from 'react-native'

/** How far something has come in, from 0 to 1; undefined once it has left altogether. */
export function usePresence(visible: boolean, enter = 250, leave = enter): Animated.Value | undefined {
  const [progress] = useState(() => new Animated.Value(0))
  const [present, setPresent] = useState(visible)
  if (visible && !present) setPresent(true)

  useEffect(() => {
    if (!present) return
    const motion = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: visible ? enter : leave,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    })
    // It also ends when what it moves is drawn elsewhere, such as above another page.
    let isCurrent = true
    motion.start(() => {
      if (isCurrent && !visible) setPresent(false)
    })
    return () => {
      isCurrent = false
      motion.stop()
    }
  }, [visible, present, progress, enter, leave])

  return present ? progress : undefined
}
