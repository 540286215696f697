/*
 * Shows a list whose rows are reordered by a long press and a drag, with a tab bar to swap the
 * data. The rows live in page state: a tab replaces them, and the end of a drag stores the new
 * order. A line above the list first explains the gesture, then tells the last move.
 */
import {EmptyBox, PageWrapper} from '@tamo/common'
import {TamoDraggableFlatList, TamoTabsButton, TamoText, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ThemeSwitch} from './Sample'

/**
 * The text of a row is also its key, so texts must differ within a list. The long entry makes a
 * row wrap.
 */
const goods = [
  '鲜牛奶 950ml',
  '全麦吐司 400g',
  '原味酸奶 200g',
  '进口车厘子礼盒装 2.5kg（果径 28 至 30 毫米，冷链配送，到店后请立即放入冷藏柜）',
  '鸡蛋 15 枚',
  '矿泉水 550ml',
]
const lists = {
  六个: goods,
  一百个: Array.from({length: 100}, (_, index) => `${index + 1} 号货架`),
  没有: [],
}
/**
 * Object.keys is typed as plain strings, so the tabs need this cast for onChange to index lists.
 */
type ListName = keyof typeof lists

export default function KitDragging() {
  const [rows, setRows] = useState(goods)
  const [note, setNote] = useState('长按一行，再上下拖动')
  return (
    <PageWrapper title="拖动排序" theme="light-content">
      <ThemeSwitch />
      <View style={styles.head}>
        <TamoTabsButton
          block={false}
          options={Object.keys(lists) as ListName[]}
          defaultValue="六个"
          onChange={name => setRows(lists[name])}
        />
        <TamoText grey_45 font_size_2>
          {note}
        </TamoText>
      </View>
      <TamoDraggableFlatList
        data={rows}
        keyExtractor={row => row}
        renderItem={({item, isActive}) => <TamoText style={[styles.name, isActive && styles.lifted]}>{item}</TamoText>}
        onDragEnd={({data, from, to}) => {
          // The callback delivers the whole list in its new order. It has to be stored, because
          // the list is drawn from rows.
          setRows(data)
          // Positions start at 0 and are told from 1: a move from 0 to 2 reads 第 1 行移到了第 3 行. A
          // row dropped where it began leaves the note alone.
          if (from !== to) setNote(`第 ${from + 1} 行移到了第 ${to + 1} 行`)
        }}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={<EmptyBox />}
      />
    </PageWrapper>
  )
}

/**
 * Defined at module level, so the separator keeps one identity between renders and isn't remounted
 * each time. The page above reads it only when it renders, after the module has run.
 */
const Line = () => <View style={styles.line} />

const styles = StyleSheet.create({
  head: {marginBottom: TOKEN.space_2, padding: TOKEN.space_3, gap: TOKEN.space_2, backgroundColor: '#fff'},
  name: {flex: 1},
  lifted: {color: '#fff'},
  line: {height: 1},
})
