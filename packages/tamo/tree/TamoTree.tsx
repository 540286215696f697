import {allNodes, nodesIn, nodeValue} from '@tamo/core/trees'
import {TOKEN} from '@tamo/theme/foundation'
import {type ComponentProps, useMemo} from 'react'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {useSteps} from '../held'
import {OptionsState} from '../options'
import {TamoSearch} from '../search'
import {TreeContext, type TreeLayout, type TreeSettings, UiContext} from './contexts'
import {Entrance} from './Entrance'
import {type Search, useExpandedKeys, useFilterTreeData, useSearch, useValue} from './hooks'
import {fieldsOf, getMaxDepth} from './nodes'

type TamoTreeProps<Node> = TreeSettings<Node> &
  TreeLayout &
  Search<Node> & {
    options?: readonly Node[] | null
    showSearch?: boolean
    searchValue?: string
    onSearch?: (text: string) => void
  }

const none: never[] = []

/** A column for each level. It holds its ticks, openings and search text, and takes each new one that it is given. */
export function TamoTree<Node extends object>(props: TamoTreeProps<Node>) {
  const {width} = useWindowDimensions()
  const {
    fieldNames,
    checkable = false,
    checkStrictly = false,
    clickArea = 'checkbox',
    showSearch = true,
    height = 300,
    columnStyle = {minWidth: width / 3},
    onCheck,
    onSelect,
    onSearch,
  } = props
  const tree = props.options ?? none
  const [value, setHeld] = useValue(props.value)
  const [latest, setValue] = useSteps(value, setHeld)
  const [search = '', setSearch] = useSearch(props.searchValue)
  const options = useFilterTreeData(tree, search, props)
  const {value: key, children} = fieldNames ?? {}
  const keys = useMemo(() => {
    const fields = fieldsOf({value: key, children})
    return JSON.stringify(allNodes(tree, fields).map(node => nodeValue(node, fields)))
  }, [tree, key, children])
  // By their keys: options or a `filterTreeNode` written anew on every draw would close each column as it opens.
  const sought = useMemo(() => ({keys, search}), [keys, search])
  const [expandedKeys, setExpandedKeys] = useExpandedKeys(props.expandedKeys, sought)
  const maxLevel = useMemo(() => getMaxDepth(tree, {fieldNames: {value: key, children}}), [tree, key, children])

  const settings = {fieldNames, checkable, checkStrictly, clickArea, onCheck, onSelect}
  const type = (text: string) => {
    setSearch(text)
    onSearch?.(text)
  }
  return (
    <UiContext value={{height, columnStyle}}>
      <TreeContext value={{...settings, options, maxLevel, value, latest, setValue, expandedKeys, setExpandedKeys}}>
        <View style={{height}}>
          {showSearch && <SearchBar searchbarStyle={styles.search} inputConfig={{value: search}} onChange={type} />}
          {nodesIn(options, fieldsOf(fieldNames)).length ? (
            // Other hits start at the top left.
            <Entrance key={search} />
          ) : (
            <OptionsState options={[]} loading={false} emptyText={search ? '没有匹配的选项' : '暂无选项'} />
          )}
        </View>
      </TreeContext>
    </UiContext>
  )
}
TamoTree.displayName = 'TamoTree'

const SearchBar = (props: ComponentProps<typeof TamoSearch>) => (
  <View>
    <TamoSearch {...props} />
  </View>
)

// The theme's own fill is made for the page header, and can't be seen on white.
const styles = StyleSheet.create({search: {backgroundColor: TOKEN.grey_05}})
