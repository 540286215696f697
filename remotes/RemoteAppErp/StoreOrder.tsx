/*
 * Shows the store orders in a native stack of its own: a paged list, and the detail of one order.
 * `findOrders` feeds the list, and pressing a card hands the whole order to `Detail` as a route
 * parameter, so `Detail` makes no request and shows what the list had loaded. Both draw the order
 * through `tagOf` and `originOf`, which keeps its tag and its origin alike in the two places. Only
 * the list is given the host's `goBack`.
 */
import {
  NavigationContainer,
  NavigationIndependentTree,
  type NavigationProp,
  useNavigation,
} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {PageWrapper, ProList} from '@tamo/common'
import {useMenuEntry} from '@tamo/common/config/remoteRoute'
import {dataOf, ErpHttp, type PageReply, type RequestOptions} from '@tamo/core/requests'
import {TamoCard, TamoCell, TamoPrice, TamoText, TOKEN} from '@tamo/tamo'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {ScrollView, StyleSheet, View} from 'react-native'
import type {RemoteScreenProps} from '../types'

/**
 * `batch_number` and `memo` may be absent or null; `Wishes` takes both cases, and an empty text,
 * as nothing to show.
 */
type Line = {
  id: number
  name: string
  unit: string
  quantity: number
  money: number
  batch_number?: string | null
  memo?: string | null
}
/**
 * `fid` is the list's key as well as the title, so it has to be unique among the orders. `lines`
 * is read through `entriesIn` in both screens, not indexed or mapped directly.
 */
type Order = {
  fid: string
  store_name?: string
  state: string
  create_time: string
  money: number
  lines: GivenList<Line>
}
type Routes = {List: undefined; Detail: {order: Order}}

/**
 * `ProList` calls this with the body and the options; the options have to be passed on for them to
 * reach the request.
 */
const findOrders = (body: object, options?: RequestOptions) =>
  dataOf(ErpHttp.post<PageReply<Order>>('/erp/qel.erp.storeorder.page', body, options))

/**
 * Only the exact text 已完成 gives the success colour; every other state falls to `warn`, and its
 * text is shown unchanged.
 */
const tagOf = ({state}: Order) => ({type: state === '已完成' ? 'success' : 'warn', text: state})

/**
 * `filter(Boolean)` drops a missing store name together with its separator: 一号店 and 09:30 give
 * "一号店 · 09:30", and 09:30 alone gives "09:30".
 */
const originOf = ({store_name, create_time}: Order) => [store_name, create_time].filter(Boolean).join(' · ')

/**
 * Made once, outside the component: a new navigator at each draw would be a new component type,
 * and React would throw away the open screens.
 */
const Stack = createNativeStackNavigator<Routes>()

/** Keeps a stack of its own inside the host's screen, on the navigation that both share. */
export default function StoreOrder({navigation, route}: RemoteScreenProps) {
  // The title comes from the menu entry of the host's route. The `route` inside the Detail screen
  // below is another one, that of the inner stack, and carries the order.
  const {name} = useMenuEntry(route)
  return (
    <NavigationIndependentTree>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{headerShown: false}}>
          {/* The first of its screens has nothing to go back to but the host's. */}
          <Stack.Screen name="List">{() => <List title={name} onBack={navigation.goBack} />}</Stack.Screen>
          <Stack.Screen name="Detail">{({route}) => <Detail order={route.params.order} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </NavigationIndependentTree>
  )
}

function List({title, onBack}: {title: string; onBack(): void}) {
  // This finds the inner stack, since `List` is drawn within it; the host's navigation comes in
  // only as `onBack`.
  const navigation = useNavigation<NavigationProp<Routes>>()
  return (
    <PageWrapper title={title} theme="light-content" onBack={onBack}>
      <ProList<Order>
        request={findOrders}
        page_size={20}
        showSkeleton
        stateless
        keyExtractor={({fid}) => fid}
        renderItem={({item: order}) => (
          <TamoCard title={order.fid} tagConfig={tagOf(order)} onPress={() => navigation.navigate('Detail', {order})}>
            <TamoText numberOfLines={1} style={styles.goods}>
              {entriesIn(order.lines)
                .map(({name}) => name)
                .join('、')}
            </TamoText>
            <View style={styles.foot}>
              <TamoText grey_45 font_size_2 style={styles.origin}>
                {originOf(order)}
              </TamoText>
              <TamoPrice value={order.money} bigSize={16} />
            </View>
          </TamoCard>
        )}
      />
    </PageWrapper>
  )
}

function Detail({order}: {order: Order}) {
  // The length counts lines, not pieces: two lines of 5 and 3 units read 共 2 种商品. It also tells
  // the last cell, which has no divider: with two lines, place 1 is not below 1.
  const lines = entriesIn(order.lines)
  return (
    <PageWrapper title="订单详情" theme="light-content">
      <ScrollView contentContainerStyle={styles.page}>
        <TamoCard title={order.fid} tagConfig={tagOf(order)}>
          <TamoText grey_45 font_size_2 style={styles.goods}>
            {`${originOf(order)} 下单，共 ${lines.length} 种商品`}
          </TamoText>
          <TamoPrice value={order.money} bigSize={20} />
        </TamoCard>
        <View style={styles.lines}>
          {lines.map((line, place) => (
            <TamoCell
              key={line.id}
              title={line.name}
              value={`${line.quantity} ${line.unit}`}
              isLink={false}
              extra={<Wishes {...line} />}
              divider={place < lines.length - 1}
            />
          ))}
        </View>
      </ScrollView>
    </PageWrapper>
  )
}

/** What else the store has asked for. */
function Wishes({batch_number, memo}: Line) {
  // With neither text there is no view at all, so its bottom padding doesn't stretch the cell.
  if (!batch_number && !memo) return null
  return (
    <View style={styles.wishes}>
      {batch_number ? <TamoText grey_45 font_size_2>{`批次：${batch_number}`}</TamoText> : null}
      {memo ? <TamoText grey_45 font_size_2>{`备注：${memo}`}</TamoText> : null}
    </View>
  )
}

/**
 * `flexShrink` on `origin` lets a long store name give way to the price beside it; `overflow` on
 * `lines` cuts the cells to the rounded corners.
 */
const styles = StyleSheet.create({
  page: {paddingBottom: TOKEN.space_8},
  lines: {margin: TOKEN.space_3, borderRadius: TOKEN.border_radius_m, overflow: 'hidden', backgroundColor: '#fff'},
  wishes: {gap: TOKEN.space_1, paddingHorizontal: TOKEN.space_3, paddingBottom: TOKEN.space_3},
  goods: {marginTop: TOKEN.space_2},
  origin: {flexShrink: 1},
  foot: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: TOKEN.space_2},
})
