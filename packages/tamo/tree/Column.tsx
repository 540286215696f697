/*
 * Draws one level of the tree as a list and turns touches on its rows into new open keys and
 * ticks. A column writes the opened node's key at its own index in `expandedKeys`, which decides
 * what the deeper columns show. The tree's state and callbacks come from `TreeContext`, so a
 * column holds no state of its own.
 */
import {fieldOf, groupTicksAfter, isPart, keyOf, nodesIn, nodeValue} from '@tamo/core/trees'
import {RecyclingList} from '@tamo/theme/recycling-list'
import {type ReactNode, useContext} from 'react'
import {type GestureResponderEvent, StyleSheet, View} from 'react-native'
import {commonTheme} from '../theme'
import {TreeContext, UiContext} from './contexts'
import {fieldsOf, tickJudge} from './nodes'
import {Row} from './Row'

type ColumnProps = {data?: readonly object[]; index: number}

export function Column({data, index}: ColumnProps) {
  const tree = useContext(TreeContext)
  const {columnStyle} = useContext(UiContext)
  // Its place is kept, so that the columns before it stay under the finger.
  if (!Array.isArray(data)) return <View style={[styles.share, columnStyle, styles.undrawn]} />
  const fields = fieldsOf(tree.fieldNames)
  const isTicked = tickJudge(data.length ? tree.value : [], tree)
  const info = (node: object, checked: boolean) => ({node, checked, checkedNodes: [], halfCheckedKeys: []})

  function open(node: object, checked: boolean, event?: GestureResponderEvent) {
    const keys = [...(tree.expandedKeys ?? [])]
    // Deeper keys stay: with ['A', 'B'] open, opening E in column 0 gives ['E', 'B']. The copy
    // above keeps the array in the context unchanged.
    keys[index] = nodeValue(node, fields)
    tree.setExpandedKeys?.(keys)
    tree.onSelect?.([...keys], {...info(node, checked), event})
  }

  function tick(node: object) {
    // Read from the ref and not from the drawn ticks, so that two quick presses build on each
    // other even when no draw lies between them.
    const value = tree.latest?.current
    const checked = !tickJudge(value, tree)(node)
    // A tick opens the node as well, so `onSelect` is called before `onCheck`.
    open(node, checked)
    // Of the groups above, only the keys count.
    const groups = (tree.expandedKeys ?? []).slice(0, index).map(key => ({[fields.value]: key}))
    const reach = tree.checkStrictly ? 'alone' : 'releasing'
    const keys = groupTicksAfter(value ?? [], [...groups, node], checked, {fields, reach, keyOf, isPart})
    tree.setValue?.(keys)
    tree.onCheck?.([...keys], info(node, checked))
  }

  return (
    <View style={[styles.share, index > 0 && data.length > 0 && styles.divided, columnStyle]}>
      <RecyclingList
        data={nodesIn(data, fields)}
        nestedScrollEnabled
        keyExtractor={node => keyOf(nodeValue(node, fields))}
        style={StyleSheet.absoluteFill}
        renderItem={({item: node}) => (
          <Row
            label={fieldOf(node, fields.label) as ReactNode}
            isOpen={tree.expandedKeys?.[index] === nodeValue(node, fields)}
            ticked={tree.checkable ? isTicked(node) : undefined}
            labelTicks={tree.clickArea === 'row'}
            onOpen={event => open(node, true, event)}
            onTick={() => tick(node)}
          />
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  share: {flexGrow: 1},
  undrawn: {opacity: 0},
  divided: {borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: commonTheme.border1},
})
