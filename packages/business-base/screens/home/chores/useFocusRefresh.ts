import {useNavigation} from '@react-navigation/native'
import {useLatest} from '@tamo/tamo/held'
import {useEffect} from 'react'
import {onNextDay} from '../nextDay'

const settling = 300
const pause = 2000

/**
 * Runs when the home has come into sight and stays there, at first and on another day too, but not twice in quick
 * succession.
 */
export function useFocusRefresh(onRefresh: () => void) {
  const navigation = useNavigation()
  const refresh = useLatest(onRefresh)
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
    const stops = [navigation.addListener('focus', settle), onNextDay(settle)]
    return () => {
      for (const stop of stops) stop()
      clearTimeout(timer)
    }
  }, [navigation, refresh])
}
