/*
 * Shows the to-dos of a person as searchable cards, with a single card for trucks under way on
 * top. The to-dos come from a shared hook and the trucks from a request of their own; the state of
 * both decides whether the page shows loading, a failure, emptiness or the list. The to-dos are
 * asked for again whenever the screen gains focus, and a tapped one is opened through the helper
 * that watches whether the person is still here.
 */
import {useFocusEffect} from '@react-navigation/native'
import {PageBody} from '@tamo/common/components/PageBody'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {XLoading} from '@tamo/common/components/XLoading'
import {useOpenRoute} from '@tamo/core/navigation'
import {useLoad} from '@tamo/core/requests'
import {getErpDepartWaitHandle} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {recordsIn, textIn} from '@tamo/core/utilities'
import {TamoCard} from '@tamo/tamo/card'
import {EmptyBox} from '@tamo/tamo/empty-box'
import {TamoSearch} from '@tamo/tamo/search'
import {TamoText} from '@tamo/tamo/text'
import {TOKEN} from '@tamo/theme/foundation'
import {RecyclingList} from '@tamo/theme/recycling-list'
import {useCallback, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useStorehouses} from '../../../storehouses'
import {hasSystem, type TodoItem, useMessage} from '../../../todos'
import {useOpening} from '../opening'
import {openTodo} from './openTodo'

/**
 * An empty search is contained in every text, so the test for '' is what drops an item with
 * neither name nor memo, even before anything is typed.
 */
const matches = ({name, memo}: TodoItem, search: string) =>
  [name, memo].map(textIn).some(text => text !== '' && text.includes(search))

/**
 * The description wins over the memo. A count is added unless it is zero, missing or not a number:
 * memo '待审核' with count 3 gives '待审核3个', with count 0 just '待审核'.
 */
function bodyOf({wait_handle_desc, memo, count}: TodoItem) {
  return (textIn(wait_handle_desc) || textIn(memo)) + (Number(count) ? `${count}个` : '')
}

function useTrucks() {
  const person = authModel.use(state => state.userInfos)
  const enabled = hasSystem(person, 'ERP') && Boolean(person.store_id)
  return useLoad(getErpDepartWaitHandle, {store_id: person.store?.id}, {enabled})
}

/** The work that waits for the person, under the trucks that are on their way to the store. */
export function TodoListScreen() {
  const [search, setSearch] = useState('')
  const {todoLists, getTodoList, loading, load} = useMessage()
  const departures = useTrucks()
  const openRoute = useOpenRoute()
  const {send: open} = useOpening(openTodo)
  const {bottom} = useSafeAreaInsets()
  useStorehouses({told: true})
  // useFocusEffect runs again when its callback changes, hence useCallback; `void` keeps the
  // result of getTodoList from being taken for a cleanup function.
  useFocusEffect(useCallback(() => void getTodoList('init'), [getTodoList]))

  const trucks = recordsIn(departures.data)
  const shown = todoLists.filter(item => matches(item, search))
  const hasCards = shown.length + trucks.length > 0
  // A partial failure is told only once loading has ended. A failure of the to-do load itself
  // comes first in the next line and keeps its own text.
  const incomplete = !loading && (load.data?.incomplete || departures.failed)
  const failed = load.failed ?? (incomplete ? '部分待办加载失败' : undefined)
  const empty = search ? '没有匹配的待办' : '暂无待办'

  // The trucks are asked for again only if they failed, the to-dos in either case.
  function again() {
    if (departures.failed) departures.again()
    return getTodoList('init')
  }

  // The search filters the to-dos alone, so this card stays whatever is typed.
  const trucksCard = trucks.length ? (
    <Card
      title="配送中"
      body={`您有${trucks.length}车货物正在配送中`}
      onPress={() => openRoute('RemoteAppErp.DepartDocument', trucks)}
    />
  ) : null

  // Emptiness is judged by hasCards: with trucks but no matching to-do the list is still drawn,
  // and its own empty box tells that the search found nothing. The loading cover is for a reload
  // over cards that are already there.
  return (
    <PageWrapper title="待办" theme="light-content">
      <TamoSearch
        placeholder="搜索标题/内容"
        onChange={setSearch}
        containerStyle={styles.search}
        searchbarStyle={styles.field}
      />
      <View style={styles.body}>
        <PageBody load={{...load, data: shown, failed, again}} isEmpty={() => !hasCards} empty={empty}>
          {() => (
            <RecyclingList
              // Who has searched for something else begins at its top.
              key={search}
              data={shown}
              stateless
              renderItem={({item}) => <Card title={textIn(item.name)} body={bodyOf(item)} onPress={() => open(item)} />}
              ListHeaderComponent={trucksCard}
              ListEmptyComponent={search && !loading && !failed ? <EmptyBox tips={empty} /> : null}
              contentContainerStyle={{paddingBottom: TOKEN.space_3 + bottom}}
            />
          )}
        </PageBody>
        <XLoading loading={loading && hasCards} />
      </View>
    </PageWrapper>
  )
}

/**
 * Without a body the text is left out altogether, so its top margin leaves no gap under the title.
 */
const Card = ({title, body, onPress}: {title: string; body: string; onPress(): void}) => (
  <TamoCard title={title} onPress={onPress}>
    {body ? (
      <TamoText font_size_3 grey_45 style={styles.text}>
        {body}
      </TamoText>
    ) : null}
  </TamoCard>
)

const styles = StyleSheet.create({
  search: {backgroundColor: '#fff'},
  field: {backgroundColor: '#F2F3F5'},
  body: {flex: 1},
  text: {marginTop: TOKEN.space_1},
})
