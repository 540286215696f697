/*
 * Switches between four searchable lists, three backed by SearchList and one by local data in
 * LockDataSearchList. The record lists maps each name to a function that is rendered as a
 * component and receives the selection props. The page holds the picked id, so the highlight is
 * decided here and not inside the lists.
 */
import {LockDataSearchList, PageWrapper, SearchList, XText} from '@tamo/common'
import {TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Choices} from './Choices'
import {ThemeSwitch} from './Sample'

type Entry = {id: number; name?: string | null; phone?: string}
type Picking = {selected: (row: Entry) => boolean; onItemPress: (row: Entry) => void}

/**
 * The two special rows, a very long name and a missing one, have negative ids because the
 * generated rows already use 0 to 9999. Names count from 1, so id 0 is "1 号货架".
 */
const shelves: Entry[] = [
  {id: -1, name: '进门右手边靠近收银台的季节性促销堆头，以及它后面那一排只在节假日才使用的临时货架'},
  {id: -2},
  ...Array.from({length: 10_000}, (_, index) => ({id: index, name: `${index + 1} 号货架`})),
]

/**
 * Returns a function and not an element, since renderSearchTips is given something to call.
 */
const tip = (text: string) => () => (
  <XText size12 font999 style={styles.tip}>
    {text}
  </XText>
)

/**
 * These functions stay at module level so that their identity is stable. Created during a render,
 * they would be new component types each time, and the list would remount and lose its state.
 */
const lists = {
  装修公司: (picking: Picking) => <SearchList {...picking} renderSearchTips={tip('输入名称后按回车')} />,
  客户: (picking: Picking) => (
    <SearchList
      {...picking}
      url="/kms/qel.kms.client.choose.find"
      placeholder="姓名或手机号"
      immediatelySearch
      renderSearchTips={tip('边输入边搜索')}
      renderItemRight={({phone}) => (
        <XText font999 style={styles.phone}>
          {phone}
        </XText>
      )}
    />
  ),
  本地货架: (picking: Picking) => (
    <LockDataSearchList
      {...picking}
      data={shelves}
      searchName="name"
      title="货架名称"
      itemContainerStyle={styles.shelf}
    />
  ),
  失败: (picking: Picking) => <SearchList {...picking} url="/kms/qel.kms.missing.find" />,
}

export default function KitSearchLists() {
  const [list, setList] = useState<keyof typeof lists>('装修公司')
  const [picked, setPicked] = useState<number>()
  // Choosing another name changes the component type, so React unmounts the old list and the new
  // one starts afresh, while picked remains.
  const Shown = lists[list]
  return (
    <PageWrapper title="搜索列表" theme="light-content">
      <ThemeSwitch />
      <Choices among={lists} chosen={list} onChoose={setList} />
      <View style={styles.body}>
        <Shown selected={({id}) => id === picked} onItemPress={({id}) => setPicked(id)} />
      </View>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  body: {flex: 1, backgroundColor: '#fff'},
  tip: {paddingHorizontal: 10, paddingVertical: TOKEN.space_2},
  phone: {marginLeft: TOKEN.space_2},
  shelf: {padding: 10},
})
