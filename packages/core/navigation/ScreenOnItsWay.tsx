import {LoadingAnimation} from '@tamo/theme/loading-animation'
import {useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'

/** Stays empty for an ordinary wait; a script on a weak network or the renewal of an old sign-in can take its time. */
export function ScreenOnItsWay() {
  const [slow, setSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), 500)
    return () => clearTimeout(timer)
  }, [])
  return (
    // It can cover the app as well, and a phone leaves out a view that only lays out.
    <View collapsable={false} style={styles.page}>
      {slow ? <LoadingAnimation /> : null}
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1, alignItems: 'center', justifyContent: 'center'}})
