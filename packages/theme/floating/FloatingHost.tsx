import {StyleSheet, View} from 'react-native'
import {useStore} from 'zustand'
import {type Floating, floatingStore} from './store'

const layers: Floating['layer'][] = ['portal', 'dialog', 'toast']

/** Draws everything that floats; the app root mounts one, above the screens. */
export function FloatingHost() {
  const entries = useStore(floatingStore, state => state.entries)
  return layers.flatMap(layer =>
    entries
      .filter(shown => shown.layer === layer)
      .map(({id, content}) => (
        <View key={id} style={[StyleSheet.absoluteFill, styles[layer]]} pointerEvents="box-none">
          {content}
        </View>
      )),
  )
}

const styles = StyleSheet.create({portal: {zIndex: 1100}, dialog: {zIndex: 1200}, toast: {zIndex: 1300}})
