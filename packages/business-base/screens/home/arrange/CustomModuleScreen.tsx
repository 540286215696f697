/*
 * Lets the person reorder and remove the modules of their home page, go on to the component centre
 * for more, and save. WorkingList changes internalSelectData in the home store directly, which is
 * why edits outlive the screen. The list, the add button and saving are held back until a load of
 * the layout has succeeded. Meanwhile useRecords is told whether the editor is opening, open or
 * closed.
 */
import {PageBody} from '@tamo/common/components/PageBody'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import type {ScreenProps} from '@tamo/core/navigation'
import {useHomeStore} from '@tamo/core/stores'
import {TamoDraggableFlatList} from '@tamo/tamo/draggable-list'
import {TamoIconfont} from '@tamo/tamo/iconfont'
import {StateLine} from '@tamo/tamo/page-body/StateLine'
import {TamoText} from '@tamo/tamo/text'
import {atFirstTap, showToast} from '@tamo/theme/floating'
import {TOKEN} from '@tamo/theme/foundation'
import {SafeAreaBottomView} from '@tamo/theme/safe-area'
import {useEffect, useState} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {removeModule, restoreDefault, saveLayout, useLayoutLoad, useRecords} from '../layout/records'
import {rowKeys} from '../layout/rowKeys'
import {ModuleRow} from './ModuleRow'

function WorkingList() {
  const entries = useHomeStore(state => state.internalSelectData)
  const setEntries = useHomeStore(state => state.setInternalSelectData)
  // The keys belong to positions, so they must come from the same entries that the list draws.
  const keys = rowKeys(entries)

  return (
    <TamoDraggableFlatList
      ownRows
      data={entries}
      keyExtractor={(_, index) => keys[index]}
      initialNumToRender={20}
      contentContainerStyle={styles.rows}
      renderItem={({item, index, drag, isActive}) => (
        <ModuleRow
          label={item.label}
          last={index === entries.length - 1}
          lifted={isActive}
          onRemove={() => atFirstTap(() => removeModule(item))}
          onLift={drag}
        />
      )}
      onDragEnd={({data}) => setEntries(data)}
      ListEmptyComponent={<StateLine text="暂无组件" />}
      ListFooterComponent={
        <Pressable role="button" style={styles.restore} onPress={restoreDefault}>
          <TamoText font_size_2 grey_45 style={styles.link}>
            恢复默认设置
          </TamoText>
        </Pressable>
      }
    />
  )
}

/** Orders and removes the modules of the home page. What isn't saved waits here for the next visit. */
export function CustomModuleScreen({navigation}: ScreenProps<'customModule'>) {
  const load = useLayoutLoad()
  // A load can go wrong in two ways, by failing or by an answer that carries a refusal. Both keep
  // the editor shut.
  const failed = load.failed ?? load.data?.refusal
  const [ready, setReady] = useState(false)
  // Set while rendering, so React renders again at once and no loading state is shown in between.
  // Nothing sets it back to false: a later reload or failure doesn't take the list away from a
  // person who is editing.
  if (!ready && load.data && !load.loading && !failed) setReady(true)

  // The cleanup runs at a change of ready too, so the value passes through closed on its way from
  // opening to open.
  useEffect(() => {
    useRecords.setState({editor: ready ? 'open' : 'opening'})
    return () => useRecords.setState({editor: 'closed'})
  }, [ready])

  function save() {
    // A second tap can come while the page slides away.
    if (!navigation.isFocused()) return
    // Until the layout has loaded, the list in the store need not be the person's own, and saving
    // could replace theirs with it.
    if (!ready) return showToast('布局尚未加载，暂时无法保存', {kind: 'fail'})
    // Not awaited: the page goes back at once, whatever comes of the saving.
    saveLayout()
    navigation.goBack()
  }

  const saveButton = (
    <Pressable role="button" style={styles.save} onPress={save}>
      <TamoText font_size_4 primary_10>
        保存
      </TamoText>
    </Pressable>
  )

  return (
    <PageWrapper title="布局设置" theme="light-content" customRightIcon={saveButton}>
      <View style={styles.page}>
        <PageBody load={ready ? {data: true} : {...load, data: undefined, failed}}>{() => <WorkingList />}</PageBody>
      </View>
      {ready ? (
        <SafeAreaBottomView style={styles.foot}>
          <Pressable role="button" style={styles.add} onPress={() => navigation.navigate('componentCenter')}>
            <TamoIconfont aria-hidden name="xianxingzengjia" size={17} color={TOKEN.grey_10} />
            <TamoText font_size_3 semiBold>
              添加组件
            </TamoText>
          </Pressable>
        </SafeAreaBottomView>
      ) : null}
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  save: {paddingHorizontal: 16, paddingVertical: 10},
  page: {flex: 1, backgroundColor: '#EEEEEE'},
  rows: {paddingTop: 12},
  restore: {alignSelf: 'center', paddingHorizontal: 16, paddingTop: 10, paddingBottom: 20},
  link: {textDecorationLine: 'underline'},
  foot: {borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: TOKEN.grey_1, backgroundColor: '#fff'},
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 16,
    paddingVertical: 14,
  },
})
