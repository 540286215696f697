import {useEffect, useId} from 'react'
import {StyleSheet, View} from 'react-native'
import {useStore} from 'zustand'
import {type Floating, floatingStore, hostOf} from './store'

const layers: Floating['layer'][] = ['portal', 'dialog', 'toast']

/** Draws everything that floats; the app root mounts one, above the screens, and each window one of its own. */
export function FloatingHost() {
  const host = useId()
  const {entries, hosts} = useStore(floatingStore)

  useEffect(() => {
    floatingStore.setState(state => ({hosts: [...state.hosts, host]}))
    return () => floatingStore.setState(state => ({hosts: state.hosts.filter(other => other !== host)}))
  }, [host])

  return layers.flatMap(layer =>
    entries
      .filter(shown => shown.layer === layer && hostOf(shown, hosts) === host)
      .map(({id, content}) => (
        <View key={id} style={[StyleSheet.absoluteFill, styles[layer]]} pointerEvents="box-none">
          {content}
        </View>
      )),
  )
}

const styles = StyleSheet.create({portal: {zIndex: 1100}, dialog: {zIndex: 1200}, toast: {zIndex: 1300}})
