/*
 * Lays the levels side by side, from the top one to the deepest, and gives each column the
 * children of the node opened before it.
 */
import {useContext} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {Column} from './Column'
import {TreeContext} from './contexts'
import {findTreeByKeys} from './nodes'

export function Entrance() {
  const {options, expandedKeys, fieldNames, maxLevel = 2} = useContext(TreeContext)
  // With `maxLevel` 2 and ['A', 'B'] open the ways are [], ['A'] and ['A', 'B']; a way shorter
  // than its index has nothing open above it.
  const ways = Array.from({length: maxLevel + 1}, (_, index) => expandedKeys?.slice(0, index) ?? [])
  return (
    <ScrollView horizontal keyboardShouldPersistTaps="handled" contentContainerStyle={styles.columns}>
      {ways.map((way, index) => (
        <Column
          // The children of another node start at the top.
          key={JSON.stringify([index, way])}
          index={index}
          data={way.length < index ? [] : findTreeByKeys(options, way, {fieldNames})}
        />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({columns: {flexGrow: 1}})
