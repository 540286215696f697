/*
 * Compares two full-page tab components on the same set of tabs. The chosen list of titles becomes
 * the tabs of both, and both report a change to one shared log. XTabs gets a page for each tab, in
 * the order of the tabs, whereas TamoMainTabs gets a single page for all.
 */
import {PageWrapper, TamoMainTabs, XTabs, XText} from '@tamo/common'
import {TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Choices} from './Choices'
import {type EntryList, entryLists} from './entries'
import {ThemeSwitch} from './Sample'

function Page({name, text}: {name: string; text: string}) {
  return (
    <View style={styles.page}>
      <XText semiBold>{name}</XText>
      <XText textGrey>{text}</XText>
    </View>
  )
}

export default function KitTabViews() {
  const [list, setList] = useState<EntryList>('三个')
  const [changes, setChanges] = useState<string[]>([])
  // The title is also the key, so titles within one list must differ.
  const tabs = entryLists[list].map(title => ({key: title, title}))
  // Keeps the last four titles: after A, B, C, D, a change to E leaves B, C, D, E. The updater
  // form builds on the latest log even if both components report before the next render.
  const note = ({title}: {title: string}) => setChanges(titles => [...titles.slice(-3), title])
  return (
    <PageWrapper title="整页标签" theme="light-content">
      <ThemeSwitch />
      <Choices among={entryLists} chosen={list} onChoose={setList} />
      <XText textGrey numberOfLines={1} style={styles.changes}>{`最近切换：${changes.join('、') || '无'}`}</XText>
      <XTabs tabs={tabs} onTabChange={note}>
        {tabs.map(({key, title}) => (
          <Page key={key} name="XTabs" text={`“${title}”自己的一页`} />
        ))}
      </XTabs>
      <TamoMainTabs tabs={tabs} onTabChange={note}>
        <Page name="TamoMainTabs" text="所有标签共用这份内容，可以左右滑动" />
      </TamoMainTabs>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  changes: {padding: TOKEN.space_3},
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: TOKEN.space_2, padding: TOKEN.space_3},
})
