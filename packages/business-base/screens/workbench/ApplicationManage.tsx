/*
 * Shows the application page: a search bar and, below it, either the search results or the quick
 * access with the grid of applications. Bar and content are linked through the workbench store
 * alone: `Filter` writes the text there, and the page reads it to choose what to draw.
 */
import {themeColors} from '@tamo/common/components/Header'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {TamoScrollview} from '@tamo/common/components/TamoScrollview'
import {XSearchBar} from '@tamo/common/components/XSearchBar'
import {useWorkbenchStore} from '@tamo/core/stores'
import {TOKEN} from '@tamo/theme/foundation'
import {useEffect, useRef} from 'react'
import {type ScrollView, StyleSheet} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {QuickAccess} from '../../quick-access'
import {SearchCard} from './SearchCard'
import {SystemAppGrid} from './SystemAppGrid'

/**
 * Sets both fields in one step so that they can't disagree: 'a' gives `isSearch` true, and the ''
 * of cancelling gives false. The text isn't trimmed, so a single space is a search too.
 */
const filterConfirm = (name: string) => useWorkbenchStore.setState({name, isSearch: name !== ''})

function Filter() {
  const name = useWorkbenchStore(state => state.name)
  return (
    <XSearchBar
      fillOpacity
      placeholder="搜索"
      value={name}
      viewStyle={[styles.filter, {backgroundColor: themeColors('dark-content').background}]}
      onChangeText={filterConfirm}
      onSubmit={filterConfirm}
      onCancel={() => filterConfirm('')}
    />
  )
}

export function ApplicationManage() {
  const isSearch = useWorkbenchStore(state => state.isSearch)
  const name = useWorkbenchStore(state => state.name)
  // The inset is added to the normal gap and replaces the bottom padding of `content`, as the
  // later style wins.
  const {bottom} = useSafeAreaInsets()
  const area = useRef<ScrollView>(null)
  // Each change of the text, clearing included, brings other content, which should be seen from
  // its top and not from the old scroll position.
  useEffect(() => void area.current?.scrollTo({y: 0, animated: false}), [name])
  return (
    <PageWrapper title="应用管理" theme="dark-content">
      <Filter />
      <TamoScrollview
        ref={area}
        style={styles.area}
        contentContainerStyle={[styles.content, {paddingBottom: bottom + TOKEN.space_2}]}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        {isSearch ? (
          <SearchCard />
        ) : (
          <>
            <QuickAccess />
            <SystemAppGrid />
          </>
        )}
      </TamoScrollview>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  filter: {paddingHorizontal: TOKEN.space_3, paddingBottom: TOKEN.space_2},
  area: {padding: 0, backgroundColor: TOKEN.bg},
  content: {gap: TOKEN.space_2, padding: TOKEN.space_2},
})
