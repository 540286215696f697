/*
 * Lets goods be picked by category and shows the running total of the cart. Categories are loaded
 * first and flattened into one list, then the chosen one decides which goods are loaded beside it.
 * The choice and the cart both live in the select store, not in the page, so the columns and the
 * bar below talk to each other only through it. A changed quantity goes to the store, which gives
 * back the line and the totals that are drawn.
 */
import {NodeTextNew, PageBody, PageWrapper} from '@tamo/common'
import {formatMoney, safeMath} from '@tamo/core/numbers'
import {useLoad} from '@tamo/core/requests'
import {useSelectStore} from '@tamo/core/stores'
import {TamoButton, TamoNumberInputPro, TamoPrice, TamoText, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {Pressable, ScrollView, StyleSheet, View} from 'react-native'
import {type Goods, goodsCategories, goodsPage} from '../goods/goodsSource'

/**
 * Both levels share this type. Only level 1 has items, and only level 2 has parent_id.
 */
type Category = {id: number; name?: string; level: number; parent_id?: number; ids: number[]; items?: object[]}

/**
 * Puts each group right before its children, so a filter is enough to draw the opened tree. Group
 * 1 with children 11 and 12 becomes 1 with ids [1, 11, 12], then 11 with ids [11] and 12 with ids
 * [12].
 */
async function categories(): Promise<Category[]> {
  const groups = await goodsCategories()
  return groups.flatMap(({label: name, value: id, children}) => [
    {id, name, level: 1, ids: [id, ...children.map(({value}) => value)], items: children},
    ...children.map(({label, value}) => ({id: value, name: label, level: 2, parent_id: id, ids: [value]})),
  ])
}

/**
 * Takes just the first page of at most 30 goods. An answer without content counts as an empty
 * list, so the page shows its empty text.
 */
const goodsOf = async (categoryOne: number) => (await goodsPage({pageNum: 0, pageSize: 30, categoryOne})).content ?? []

/** Goods beside their categories, which show how much of each the cart has. */
export default function KitCart() {
  const load = useLoad(categories)
  // Partial because the store may hold no choice yet; without an id the hint takes the place of
  // the goods.
  const chosen = useSelectStore(state => state.selectCataLog) as Partial<Category>
  return (
    <PageWrapper title="分类与购物车" theme="light-content">
      <PageBody load={load} empty="暂无分类">
        {nodes => (
          <View style={styles.columns}>
            <Categories nodes={nodes} chosen={chosen} />
            {chosen.id ? (
              <GoodsList category={chosen.id} />
            ) : (
              <TamoText grey_45 style={styles.hint}>
                请选择分类
              </TamoText>
            )}
          </View>
        )}
      </PageBody>
      <CartBar />
    </PageWrapper>
  )
}

function Categories({nodes, chosen}: {nodes: Category[]; chosen: Partial<Category>}) {
  // Read without subscribing, as only the setters are needed; the choice itself comes in as a
  // prop.
  const {setSelectCataLog, setCatalogId} = useSelectStore.getState()
  const [closed, setClosed] = useState(false)
  // The id of the opened group. A chosen child opens its parent, a chosen group opens itself, and
  // undefined matches no child, so only the groups remain.
  const open = closed ? undefined : (chosen.parent_id ?? chosen.id)
  return (
    <ScrollView role="tablist" style={styles.categories}>
      {nodes
        .filter(({level, parent_id}) => level === 1 || parent_id === open)
        .map(node => (
          <Pressable
            key={node.id}
            role="tab"
            aria-selected={node.id === chosen.id}
            onPress={() => {
              // Becomes true only when the chosen group is pressed while open. Pressing group 1
              // three times opens, closes and opens it again; pressing it while its child 11 is
              // chosen just moves the choice to 1 and leaves it open.
              setClosed(node.level === 1 && node.id === chosen.id && !closed)
              setSelectCataLog(node)
              // The store keeps the id list apart from the node, so both must be set together or
              // they would name different categories.
              setCatalogId([node.id])
            }}
          >
            <NodeTextNew
              name={node.name ?? ''}
              itemCount={node.items?.length}
              nodeData={{...node, opened: node.id === open}}
            />
          </Pressable>
        ))}
    </ScrollView>
  )
}

function GoodsList({category}: {category: number}) {
  // The category goes in as an argument, so goodsOf needs no closure and can stay one function
  // outside the component.
  const load = useLoad(goodsOf, category)
  return (
    <PageBody load={load} empty="暂无商品">
      {goods => (
        <ScrollView contentContainerStyle={styles.goods}>
          {goods.map(item => (
            <PickedGoods key={item.id} goods={item} />
          ))}
        </ScrollView>
      )}
    </PageBody>
  )
}

function PickedGoods({goods}: {goods: Goods}) {
  // Looks up this goods' own cart line by id. It is undefined until something is picked, and the
  // input then shows 0.
  const line = useSelectStore(state => state.addList.find(({id}) => id === goods.id))
  // The default turns an undefined value from the input into 0. The whole goods is sent with its
  // quantity and amount: 3 at a price of 2.5 gives 7.5 before formatting. The state is read at the
  // time of the press, so the store's current function is used.
  const pick = (quantity = 0) =>
    useSelectStore
      .getState()
      .computeTotal({...goods, quantity, money: formatMoney(safeMath.multiply(quantity, goods.price))})
  return (
    <View role="group" aria-label={goods.name} style={styles.row}>
      <TamoText font_size_4 numberOfLines={2}>
        {goods.name}
      </TamoText>
      <View style={styles.figures}>
        <TamoPrice value={goods.price} bigSize={16} />
        <TamoNumberInputPro min={0} value={Number(line?.quantity ?? 0)} onChange={pick} />
      </View>
    </View>
  )
}

function CartBar() {
  // Takes the state without a selector, so the bar follows each change of the store. While total
  // is 0 there is nothing to clear and the button is disabled.
  const {total, totalMoney, resetModel} = useSelectStore()
  return (
    <View style={styles.bar}>
      <TamoText font_size_4 style={styles.sum}>{`已选 ${total} 件`}</TamoText>
      <TamoPrice value={totalMoney} bigSize={18} />
      <TamoButton size="s" disabled={!total} onPress={resetModel}>
        清空
      </TamoButton>
    </View>
  )
}

const styles = StyleSheet.create({
  columns: {flex: 1, flexDirection: 'row', backgroundColor: '#fff'},
  categories: {flexGrow: 0, backgroundColor: '#F7F8FA'},
  hint: {flex: 1, padding: TOKEN.space_5, textAlign: 'center'},
  goods: {paddingHorizontal: TOKEN.space_3},
  row: {
    gap: TOKEN.space_2,
    paddingVertical: TOKEN.space_3,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: TOKEN.grey_05,
  },
  figures: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between'},
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: TOKEN.space_3,
    padding: TOKEN.space_3,
    backgroundColor: '#fff',
  },
  sum: {flex: 1},
})
