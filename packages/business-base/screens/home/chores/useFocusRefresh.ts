import {useNavigation} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'

const settling = 300
const pause = 2000

/** Runs when the home has come into sight and stays there, at first too, but not twice in quick succession. */
export function useFocusRefresh(onRefresh: () => void) {
  const navigation = useNavigation()
  const refresh = useEffectEvent(onRefresh)
  useEffect(() => {
    let last = 0
    let timer: ReturnType<typeof setTimeout> | undefined
    function settle() {
      clearTimeout(timer)
      timer = setTimeout(() => {
        if (!navigation.isFocused() || Math.abs(Date.now() - last) <= pause) return
        last = Date.now()
        refresh()
      }, settling)
    }
    settle()
    const stop = navigation.addListener('focus', settle)
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [navigation])
}
