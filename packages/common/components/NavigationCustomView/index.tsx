/*
 * Keeps the navigation view at 1 by 1 for the first 500 milliseconds after it is mounted, whether
 * or not it is ready sooner.
 */
import {NavigationView} from '@tamo/phone/navigation-view'
import type {NavigationViewProps} from '@tamo/phone/navigation-view/types'
import {useEffect, useState} from 'react'
import {StyleSheet} from 'react-native'

const LOADING_MS = 500

/** The phone's own navigation view. It is a dot while it loads. */
export function NavigationCustomView({style, ...props}: NavigationViewProps) {
  const [loaded, setLoaded] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setLoaded(true), LOADING_MS)
    return () => clearTimeout(timer)
  }, [])
  // `dot` comes last so that its size overrides the caller's.
  return <NavigationView {...props} style={loaded ? style : [style, styles.dot]} />
}

const styles = StyleSheet.create({dot: {width: 1, height: 1}})
