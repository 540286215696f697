import {toggled} from '@tamo/core/choices'
import {
  indexTree,
  keyOf,
  marksOf,
  shownBranches,
  type TickMode,
  type TreeOption,
  type TreeValue,
  ticksAfter,
} from '@tamo/core/trees'
import {EmptyBox} from '@tamo/tamo/empty-box'
import {TamoSearch} from '@tamo/tamo/search'
import {colors} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import {RecyclingList, type RecyclingListHandle} from '@tamo/theme/recycling-list'
import {useCallback, useMemo, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {TreeRow} from './TreeRow'

type SelectionTreeProps<Node> = {
  /** The roots. */
  options: readonly Node[]
  value: readonly TreeValue[]
  mode: TickMode
  /** `after` tells what the press makes of the values so far: those that are not drawn yet count, too. */
  onPress(after: (value: readonly TreeValue[]) => TreePress<Node>): void
}

/** In the order of ticking. A ticked value that is not in the tree stays, and has no node. */
export type TreePress<Node> = {values: TreeValue[]; nodes: Node[]; pressed: Node}

/** A tree with tick boxes under a search field, all unfolded at first. It fills its parent. */
export function SelectionTree<Node extends TreeOption>({options, value, mode, onPress}: SelectionTreeProps<Node>) {
  const [keyword, setKeyword] = useState('')
  const [folded, setFolded] = useState<string[]>([])
  const list = useRef<RecyclingListHandle<(typeof rows)[number]>>(null)

  const tree = useMemo(() => indexTree(options), [options])
  const rows = useMemo(() => shownBranches(tree, keyword, folded), [tree, keyword, folded])
  const marks = useMemo(() => marksOf(tree, value, mode), [tree, value, mode])

  // The rows keep their handlers, so that a tick draws only those that it changes.
  const current = useRef({tree, mode, onPress})
  current.current = {tree, mode, onPress}
  const tick = useCallback((key: string) => {
    const {tree, mode, onPress} = current.current
    const pressed = tree.get(key)?.node
    if (!pressed) return
    onPress(value => {
      const values = ticksAfter(tree, value, pressed.value, mode)
      return {values, nodes: values.flatMap(ticked => tree.get(keyOf(ticked))?.node ?? []), pressed}
    })
  }, [])
  const fold = useCallback((key: string) => setFolded(keys => toggled(keys, key)), [])

  function search(word: string) {
    setKeyword(word)
    // What is found must not lie in a fold, nor above the place to which the list was scrolled.
    setFolded([])
    list.current?.scrollToOffset({offset: 0, animated: false})
  }

  return (
    <View style={styles.tree}>
      <TamoSearch placeholder="搜索名称" searchbarStyle={styles.search} onChange={search} />
      {rows.length ? (
        <RecyclingList
          ref={list}
          data={rows}
          stateless
          keyboardDismissMode="on-drag"
          keyExtractor={({key}) => key}
          renderItem={({item: {key, node, depth, children}}) => (
            <TreeRow
              id={key}
              label={node.label}
              depth={depth}
              mark={marks.get(key) ?? false}
              disabled={node.disabled}
              unfolded={children.length ? !folded.includes(key) : undefined}
              onTick={tick}
              onFold={fold}
            />
          )}
        />
      ) : (
        <EmptyBox tips={tree.size ? '没有找到相关内容' : undefined} contentStyle={styles.none} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  tree: {flex: 1, backgroundColor: colors.white},
  search: {backgroundColor: TOKEN.grey_05},
  none: {justifyContent: 'center', marginTop: 0, paddingBottom: TOKEN.space_8},
})
