/*
 * Loads the categories and shows them in a column tree whose behaviour is chosen from a set of
 * presets. The chosen preset is spread last over the tree's props, so a preset with its own
 * options replaces the loaded categories. The preset name is also the tree's key, so a switch
 * mounts a fresh tree, and the same handler resets the count and the open path to match it.
 */
import {PageBody, PageWrapper} from '@tamo/common'
import {useLoad} from '@tamo/core/requests'
import {findCategoryTree} from '@tamo/core/requests/endpoints'
import type {TreeValue} from '@tamo/core/trees'
import {TamoText, TamoTree, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {longName} from '../storeOptions'
import {Choices} from './Choices'
import {ThemeSwitch} from './Sample'

/**
 * The text doubles as the code, so texts must be unique within the tree. A place without further
 * arguments gets an empty array below it and is a leaf.
 */
const place = (text: string, ...below: object[]) => ({text, code: text, below})
const places = [
  place('华南', place('广东', place('深圳', place('福田中心店'), place('南山科技园店')), place('广州')), place('海南')),
  place('华东', place('上海', place(longName))),
]

/**
 * The keys are the labels of the chooser as well as the type of the current way. The const
 * assertion keeps values such as row as literal types. The last preset names its own fields, since
 * its nodes use text, code and below.
 */
const ways = {
  联动: {checkable: true},
  独立: {checkable: true, checkStrictly: true},
  整行勾选: {checkable: true, clickArea: 'row'},
  只浏览: {},
  四级门店: {
    checkable: true,
    options: places,
    fieldNames: {label: 'text', value: 'code', children: 'below'},
    treeNodeFilterProp: 'text',
  },
} as const

export default function KitColumnTree() {
  const load = useLoad(findCategoryTree)
  const [way, setWay] = useState<keyof typeof ways>('联动')
  const [count, setCount] = useState(0)
  // Held here: the tree drops its own openings when fresh categories replace the remembered ones.
  const [opened, setOpened] = useState<TreeValue[]>()
  // Unknown until the surrounding view has been laid out, then updated with each new layout, so
  // the tree receives a height in numbers.
  const [height, setHeight] = useState<number>()
  // Choosing the current way again must change nothing: the key would stay the same, so the tree
  // would keep its ticks while the count below went back to 0.
  const choose = (next: typeof way) => {
    if (next === way) return
    setWay(next)
    setCount(0)
    // Codes run from the root downwards, so the store tree starts with 华东 and 上海 open and the long
    // store name in view. The other ways start with no path given.
    setOpened(next === '四级门店' ? ['华东', '上海'] : undefined)
  }
  return (
    <PageWrapper title="分栏树" theme="light-content">
      <ThemeSwitch />
      <Choices among={ways} chosen={way} onChoose={choose} />
      <PageBody load={load} empty="暂无分类">
        {categories => (
          <View style={styles.room} onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}>
            <TamoTree<object>
              key={way}
              options={categories}
              height={height}
              expandedKeys={opened}
              onSelect={setOpened}
              onCheck={keys => setCount(keys.length)}
              {...ways[way]}
            />
          </View>
        )}
      </PageBody>
      <TamoText grey_45 style={styles.result}>
        {count ? `已勾选 ${count} 个` : '还没有勾选'}
      </TamoText>
    </PageWrapper>
  )
}

/**
 * The flex of the room is what gives it a height to measure; the result line takes its own height
 * below it.
 */
const styles = StyleSheet.create({
  room: {flex: 1, overflow: 'hidden', backgroundColor: '#fff'},
  result: {padding: TOKEN.space_3},
})
