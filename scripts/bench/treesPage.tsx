/*
 * Draws one of several trees at a time, chosen by name through the global `show`. The trees are
 * made from the same seed of categories, except the department picker, which has its own. The
 * table `trees` is global too, since the script reads from it which letter to type and whether
 * there is a "全选" to press.
 */
import {allNodes} from '@tamo/core/trees'
import {TamoCascader} from '@tamo/tamo/cascader'
import {CategoryFilter, type CategoryNode} from '@tamo/tamo/category-filter'
import {type DepartmentRecord, TamoDepartmentPicker} from '@tamo/tamo/department-picker'
import {TamoTree} from '@tamo/tamo/tree'
import {FloatingHost} from '@tamo/theme/floating'
import {RecyclingList} from '@tamo/theme/recycling-list'
import {type ReactNode, useState} from 'react'
import {AppRegistry, Pressable, Text, TextInput, View} from 'react-native'
import {type Category, categoryTree} from '../../backend/seed/categoryTree'
import {departments} from '../../backend/seed/departments'

/**
 * The nodes of all levels in one list, which is what the plain list filters and draws.
 */
const categories = allNodes(categoryTree, {value: 'id', children: 'children'})

/**
 * The category filter wants `title` where the seed has `name`. Goes down through all levels; a
 * node without children keeps `undefined` there.
 */
const titled = ({id, name, children}: Category): CategoryNode => ({id, title: name, children: children?.map(titled)})
/**
 * Converted once when the page loads, so it adds nothing to the time of an opening.
 */
const titledTree = categoryTree.map(titled)
/**
 * Answers from memory in the form of a reply, so no network time gets into the picker's figures.
 */
const findDepartments = async () => ({code: 0, data: departments as DepartmentRecord[]})

// The yardstick: the same names in one list.
function Plain() {
  // One flag for all rows, as the trial ticks them only together.
  const [all, tickAll] = useState(false)
  // Empty at first, and each name includes the empty text, so the list starts complete.
  const [word, setWord] = useState('')
  return (
    <View style={{flex: 1}}>
      <TextInput onChangeText={setWord} />
      <RecyclingList
        data={categories.filter(({name}) => name.includes(word))}
        stateless
        renderItem={({item}) => (
          <Pressable role="checkbox" aria-checked={all} style={{height: 48}}>
            <Text>{item.name}</Text>
          </Pressable>
        )}
      />
      <Text onPress={() => tickAll(!all)}>全选</Text>
    </View>
  )
}

/** Each is drawn open, with check boxes and a search box. `letter` is typed into that; `all`: it has "全选". */
const trees: Record<string, {drawn: ReactNode; letter: string; all?: boolean}> = {
  plain: {drawn: <Plain />, letter: '茶', all: true},
  cascader: {
    drawn: <TamoCascader visible multiple options={categoryTree} fieldNames={{label: 'name', value: 'id'}} />,
    letter: '茶',
    all: true,
  },
  'category filter': {drawn: <CategoryFilter data={titledTree} />, letter: '茶', all: true},
  departments: {
    drawn: <TamoDepartmentPicker modalVisible request={findDepartments} onOk={() => {}} />,
    letter: '组',
    all: true,
  },
  'column tree': {drawn: <TamoTree options={categoryTree} checkable height={844} />, letter: '茶'},
}

function Page() {
  // The empty name isn't among the trees, so `show('')` unmounts the last one and brings the
  // waiting text back. The next tree, or the same one again, then starts afresh.
  const [shown, show] = useState('')
  Object.assign(globalThis, {show, trees})
  return (
    <>
      {trees[shown]?.drawn ?? <Text>等待</Text>}
      <FloatingHost />
    </>
  )
}

AppRegistry.registerComponent('Page', () => Page)
AppRegistry.runApplication('Page', {rootTag: document.getElementById('root')})
