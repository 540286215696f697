/*
 * Shows a category filter over the full category tree, with a box above it that changes how
 * parents and children are tied. The loaded tree is first turned into the filter's own node form.
 * Ticks and confirmation are followed apart: ticks only change the number on the confirm button,
 * and the line at the top changes once the choice is confirmed.
 */
import {PageBody, PageWrapper} from '@tamo/common'
import {useLoad} from '@tamo/core/requests'
import {type CategoryBranch, findCategoryTree} from '@tamo/core/requests/endpoints'
import {recordsIn} from '@tamo/core/utilities'
import {TamoText, TOKEN} from '@tamo/tamo'
import {CategoryFilter, type CategoryNode, Checkbox} from '@tamo/tamo/category-filter'
import {useMemo, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ThemeSwitch} from './Sample'

/**
 * Calls itself for the children at each depth. Only id, title and children are carried over, and a
 * name that is null or undefined becomes 未命名, while an empty name stays empty.
 */
const titled = (list?: CategoryBranch[] | null): CategoryNode[] =>
  recordsIn(list).map(({id, name, children}) => ({id, title: name ?? '未命名', children: titled(children)}))

export default function KitCategoryFilter() {
  const load = useLoad(findCategoryTree)
  // Each tick sets the count and renders the page again; the memo keeps the same tree until the
  // load brings new data.
  const data = useMemo(() => titled(load.data), [load.data])
  // Passed on unchanged as checkStrictly, so true stands for 上级随下级 here.
  const [linked, setLinked] = useState(true)
  const [count, setCount] = useState(0)
  // Undefined means not confirmed yet, which differs from a confirmed empty list.
  const [confirmed, setConfirmed] = useState<CategoryNode[]>()
  // Of 12 confirmed nodes the first 10 are named, though the count says 12.
  const names = confirmed?.slice(0, 10).map(({title}) => title)
  return (
    <PageWrapper title="分类筛选" theme="light-content">
      <ThemeSwitch />
      <View style={styles.line}>
        <Checkbox accessibilityLabel="上级随下级" checked={linked} onChange={setLinked} />
        <TamoText onPress={() => setLinked(!linked)}>上级随下级</TamoText>
        <TamoText grey_45 numberOfLines={1} style={styles.result}>
          {confirmed ? `确定了 ${confirmed.length} 个：${names?.join('、')}` : '还没有确定'}
        </TamoText>
      </View>
      <PageBody load={load} empty="暂无分类">
        {() => (
          <CategoryFilter
            data={data}
            checkStrictly={linked}
            confirmText={count ? `确定(${count})` : undefined}
            onCheck={ids => setCount(ids.length)}
            onConfirm={(_ids, nodes) => setConfirmed(nodes)}
          />
        )}
      </PageBody>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: TOKEN.space_2,
    paddingHorizontal: TOKEN.space_3,
    paddingVertical: TOKEN.space_2,
    backgroundColor: '#fff',
  },
  result: {flex: 1, textAlign: 'right'},
})
