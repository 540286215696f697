/*
 * Draws the purchase order that `useOrder` holds and sends the person to other screens to fill it.
 * Each of those gets this route's name as `backRoute`, and what it hands back is read from the
 * route parameters. `usePick` passes every new record there to a setter of the store, which
 * changes nothing while the order is out. The screen keeps no state of its own, so whatever it
 * draws comes from the store.
 */
import type {Batch} from '@erp/OrderLine/api'
import {confirm, EmptyBox, PageWrapper} from '@tamo/common'
import {findSwitchableStores} from '@tamo/core/requests/endpoints'
import type {OrderDetailLine} from '@tamo/core/selection'
import type {StoreRecord} from '@tamo/core/session'
import {TamoButton, TamoText, TamoToast, TOKEN} from '@tamo/tamo'
import type {ReactNode} from 'react'
import {FlatList, StyleSheet, View} from 'react-native'
import type {RemoteScreenProps} from '../../types'
import {LineCard} from './LineCard'
import {type OrderedLine, orderedLines} from './lines'
import {PickCell} from './PickCell'
import {Submit} from './Submit'
import {latest, leansOnStore, type Party, useOrder} from './useOrder'
import {areRecords, usePick} from './usePick'

/** What the screens that this one opens hand back. */
type Picks = {
  store?: StoreRecord
  supplier?: Party
  list?: OrderDetailLine[]
  batchItem?: Batch
  /** That of the batch. */
  item?: OrderedLine
  line?: OrderedLine
}

/** What is out can be read, but not changed. */
const Lock = ({children}: {children: ReactNode}) => (
  <View style={useOrder(({isOut}) => isOut) && styles.locked}>{children}</View>
)

/** A purchase order of a store: each part is picked on a selection screen, which returns here. */
export default function PurchaseOrder({navigation, route, title = '采购订单'}: RemoteScreenProps & {title?: string}) {
  const order = useOrder()
  const {store, supplier} = order
  // Before anything has been picked there may be no parameters at all, and then each `usePick`
  // below sees undefined and takes nothing.
  const picks: Picks = route.params ?? {}

  usePick(picks.store, async ({id, store_name: name}) => {
    if (!id || id === store?.id) return
    const question = {title: '更换门店', text: '供应商和库存批次需要重新选择，商品和数量会保留。'}
    // Without a supplier or a batch nothing would be lost, so nobody is asked. The setter works on
    // the lines as they are after the answer, not on `order` as it was drawn when the question
    // came up.
    if (!leansOnStore(order) || (await confirm(question))) order.setStore({id, name})
  })
  usePick(picks.supplier, order.setSupplier)
  // This one comes back as an array, which the default check of `usePick` refuses.
  usePick(picks.list, order.setGoods, areRecords)
  // Goods and batch come back as two parameters, but only a new batch sets this off. Without
  // `item` there is no line to put it on.
  usePick(picks.batchItem, batch => picks.item && order.setBatch(picks.item.item_id, batch))
  usePick(picks.line, line => order.setLine(line.item_id, line))

  // Asks the store itself, since a press can arrive before the lock has been drawn.
  function open(screen: string, params?: object) {
    if (!useOrder.getState().isOut) navigation.navigate(screen, {backRoute: route.name, ...params})
  }
  /** Suppliers, goods and stock are those of the store. */
  function openOfStore(screen: string, params?: object) {
    if (store) open(screen, {storeId: store.id, ...params})
    else TamoToast.show('请先选择门店')
  }

  // The lock surrounds the header and each line rather than the whole list, which can therefore
  // still be scrolled while the order is out.
  const head = (
    <Lock>
      <View style={styles.card}>
        <PickCell
          title="门店"
          picked={store?.name}
          onPress={() => open('SelectNewStore', {url: findSwitchableStores.path})}
        />
        <PickCell
          title="供应商"
          picked={supplier?.name}
          divider={false}
          onPress={() => openOfStore('SelectReceiveOrderSupplier')}
        />
      </View>
      <View style={styles.goods}>
        <TamoText semiBold font_size_5>
          商品
        </TamoText>
        <TamoButton
          size="s"
          type="ghost"
          onPress={() =>
            openOfStore('SelectPurchaseGoods', {
              isMultiple: true,
              orderDetailList: orderedLines(useOrder.getState()),
              params: {store_id: store?.id},
            })
          }
        >
          添加商品
        </TamoButton>
      </View>
    </Lock>
  )

  // Lines that were taken out are still in the store, and `orderedLines` leaves them off. What
  // goes along to the line and goods screens is read at the moment of the press, so that they
  // start from the newest figures.
  return (
    <PageWrapper title={title} theme="light-content">
      <FlatList
        data={orderedLines(order)}
        keyExtractor={line => String(line.item_id)}
        contentContainerStyle={styles.page}
        keyboardShouldPersistTaps="handled"
        ListHeaderComponent={head}
        ListEmptyComponent={<EmptyBox tips="还没有商品" contentStyle={styles.empty} />}
        renderItem={({item: line}) => (
          <Lock>
            <LineCard
              line={line}
              onEdit={() => open('RemoteAppErp.OrderLine', {line: latest(line)})}
              onPickBatch={() =>
                openOfStore('SelectErpStockDetail', {
                  itemId: line.item_id,
                  item: line,
                  selectedId: line.batch?.batch_number,
                })
              }
            />
          </Lock>
        )}
      />
      <Submit />
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  page: {padding: TOKEN.space_3, gap: TOKEN.space_3},
  card: {borderRadius: 12, overflow: 'hidden', backgroundColor: '#fff'},
  goods: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: TOKEN.space_3},
  locked: {opacity: 0.5, pointerEvents: 'none'},
  empty: {marginTop: TOKEN.space_8},
})
