/*
 * Offers modules for the home page in tabs and marks those already chosen. It keeps no state of
 * its own: the candidates, the permitted keys and the choice come from the home store, and a press
 * passes the entry to handleAdd there. CustomModuleScreen reads the same internalSelectData, so
 * both screens work on one list.
 */
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {type HomeModuleEntry, useHomeStore} from '@tamo/core/stores'
import {TamoTabs} from '@tamo/tamo/tabs'
import {SafeAreaBottomView} from '@tamo/theme/safe-area'
import {StyleSheet, View} from 'react-native'
import {componentGroupMap} from '../layout/catalogue'
import {isAllowed} from '../layout/isAllowed'
import {WithAddButton} from './WithAddButton'

/**
 * As text, so that a group given as a number still equals the key of its tab.
 */
const groupOf = ({group}: HomeModuleEntry) => String(group)

/** The modules that the person's position offers, by business system: those that the home page would draw. */
export function ComponentCenterScreen() {
  const {internalDataSource, userComponentData, internalSelectData, handleAdd} = useHomeStore()
  const offered = internalDataSource.filter(entry => userComponentData.includes(entry.key) && isAllowed(entry))
  // A Set keeps first occurrences, so the tabs follow the order in which the groups first appear.
  // A group that componentGroupMap doesn't know gets an empty title.
  const groups = [...new Set(offered.map(groupOf))].map(key => ({key, title: componentGroupMap[key]?.label ?? ''}))
  const tabs = [{key: 'All', title: '全部组件'}, ...groups]

  const tile = (entry: HomeModuleEntry) => (
    <WithAddButton
      key={entry.key}
      data={entry}
      isSelect={internalSelectData.some(({key}) => key === entry.key)}
      onAddPress={() => handleAdd(entry)}
    />
  )

  return (
    <PageWrapper title="组件中心" theme="light-content">
      <View style={styles.page}>
        <TamoTabs anchor data={tabs} defaultTheme={false} paddingWidth={12} tabListStyle={styles.tabs}>
          {tabs.map(({key}) => (
            <TamoTabs.Item key={key} id={key}>
              {offered.filter(entry => groupOf(entry) === key).map(tile)}
            </TamoTabs.Item>
          ))}
        </TamoTabs>
        <SafeAreaBottomView />
      </View>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#fff'},
  tabs: {paddingHorizontal: 10},
})
