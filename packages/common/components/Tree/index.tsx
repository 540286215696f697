import {toggled} from '@tamo/core/choices'
import {type Branch, fieldOf, indexTree, shownBranches} from '@tamo/core/trees'
import {recordsIn, textIn} from '@tamo/core/utilities'
import {EmptyBox} from '@tamo/tamo/empty-box'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {TOKEN} from '@tamo/theme/foundation'
import {RecyclingList} from '@tamo/theme/recycling-list'
import {createContext, type ReactNode, useContext, useMemo, useState} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {indentOf} from '../../blocks/SelectionTree/indentOf'
import {ProText} from '../ProText'

type TreeProps = {
  /** The roots. What lies in a node is in its `items`, as `generatedTreeData` has it, or in its `children`. */
  data?: readonly object[] | null
  /** The row of each node, which learns by `useNodesContext` whose it is. */
  children?: ReactNode
}

type NodesContext = {
  node: Record<string, unknown>
  /** From 0. */
  depth: number
  /** Absent where nothing lies in the node. */
  unfolded?: boolean
  fold: () => void
}

const Context = createContext<NodesContext>({node: {}, depth: 0, fold: () => {}})

export const useNodesContext = () => useContext(Context)

type Placed = {value: string; node: object; children: Placed[]}

/** Known by its id, or by its place where it has none of its own: callers make the nodes anew on every draw. */
function placed(nodes: unknown, above = ''): Placed[] {
  const records = recordsIn(nodes as object[])
  const ids = records.map(node => textIn(fieldOf(node, 'id')))
  return records.map((node, at) => {
    const value = `${above}/${ids[at] && ids.indexOf(ids[at]) === at ? ids[at] : `at ${at}`}`
    return {value, node, children: placed(fieldOf(node, 'items') ?? fieldOf(node, 'children'), value)}
  })
}

/** Nested rows, all unfolded at first. */
export function Tree({data, children = <TreeNode />}: TreeProps) {
  const [folded, setFolded] = useState<string[]>([])
  const tree = useMemo(() => indexTree(placed(data)), [data])
  const rows = useMemo(() => shownBranches(tree, '', folded), [tree, folded])

  const renderRow = ({item: {key, node, depth, children: inner}}: {item: Branch<Placed>}) => (
    <Context
      value={{
        node: node.node as NodesContext['node'],
        depth,
        unfolded: inner.length ? !folded.includes(key) : undefined,
        fold: () => setFolded(keys => toggled(keys, key)),
      }}
    >
      {children}
    </Context>
  )
  return (
    <RecyclingList data={rows} keyExtractor={({key}) => key} renderItem={renderRow} ListEmptyComponent={EmptyBox} />
  )
}

/** A press folds what lies in the node. Its children stand in the place of the node's name. */
export function TreeNode({children}: {children?: ReactNode}) {
  const {node, depth, unfolded, fold} = useNodesContext()
  const isGroup = unfolded !== undefined
  return (
    <Pressable
      role={isGroup ? 'button' : undefined}
      aria-expanded={unfolded}
      disabled={!isGroup}
      onPress={fold}
      style={({pressed}) => [styles.row, {paddingLeft: indentOf(depth)}, pressed && styles.pressed]}
    >
      <View style={styles.arrow}>
        {isGroup && (
          <TamoIconfontNew aria-hidden name={unfolded ? 'xiajiantou' : 'youjiantou'} size={14} color={TOKEN.grey_45} />
        )}
      </View>
      <View style={styles.content}>
        {children ?? (
          <ProText numberOfLines={2} style={styles.name}>
            {textIn(node.name)}
          </ProText>
        )}
      </View>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: {minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingRight: TOKEN.space_3},
  pressed: {backgroundColor: TOKEN.grey_05},
  arrow: {width: 40, alignItems: 'center'},
  content: {flex: 1},
  name: {color: TOKEN.grey_10, fontSize: TOKEN.font_size_4},
})
