/*
 * Shows order cards in three designs under seven load states, chosen by two rows of options. The
 * data is made up once when the module loads, and the chosen state is handed to the page body as
 * if a request had given it. Each card then turns its order into the props of its own design. The
 * two older designs share a hook for lines, ticking and pressing, while the third builds its
 * content by itself.
 */
import {Card, CardNew, PageBody, PageWrapper, TypeText} from '@tamo/common'
import {TamoButton, TamoCard, TamoText, TamoToast, TOKEN} from '@tamo/tamo'
import {type ComponentProps, useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {Choices} from './Choices'
import {ThemeSwitch} from './Sample'

/**
 * The order matters: orders take their state by place, so the third card is the void one.
 */
const states = [
  {state: 'warning', label: '待审核', colors: ['#FFB65D', '#FF7D01']},
  {state: 'success', label: '已收货', colors: ['#4CD174', '#00B42B']},
  {state: 'error', label: '已作废', colors: ['#FF7A71', '#F53F3F']},
  {state: 'info', label: '配送中', colors: ['#6CA9FF', '#1A6AFF']},
] as const

/**
 * Everything follows from the place, which counts from 0. Place 0 gives DH20260001, this year and
 * 待审核; place 5 gives DH20260006, last year and 已收货, since 5 % 4 is 1. The two years let both forms
 * of a date be seen.
 */
const order = (place: number) => ({
  place,
  number: `DH2026${String(place + 1).padStart(4, '0')}`,
  store: '人民广场店',
  person: '李娜',
  time: `${new Date().getFullYear() - (place % 2)}-03-05 08:09:10`,
  status: states[place % states.length] as {
    state: (typeof states)[number]['state']
    /**
     * Widened from the four literal labels to string, because filledWith puts other texts here.
     */
    label: string
    colors: readonly string[]
  },
})
type Order = ReturnType<typeof order>

const orders = (length: number) => Array.from({length}, (_, place) => order(place))
const long = '一家名字特别长的门店：上海市黄浦区人民大道地下商业街东侧旗舰店（二十四小时营业，近地铁二号线）'
/**
 * Replaces the texts but keeps place, time, state and colours, so keys stay unique even when each
 * text is empty.
 */
const filledWith = (text: string) =>
  orders(2).map(each => ({...each, number: text, store: text, person: text, status: {...each.status, label: text}}))

/**
 * The keys double as the option texts. 加载中 and 失败 have no data at all, unlike 没有数据, whose empty
 * list is a successful answer.
 */
const loads = {
  常规: {data: orders(3)},
  最长: {data: filledWith(long)},
  空白: {data: filledWith('')},
  一百张: {data: orders(100)},
  加载中: {data: undefined, loading: true},
  没有数据: {data: []},
  失败: {data: undefined, failed: '系统正在进行维护,请稍后再试'},
}
/**
 * The components stand further down; this works because function declarations are hoisted, and
 * would throw with const arrow functions.
 */
const kinds = {Card: OldCard, CardNew: NewCard, TamoCard: LibraryCard}

export default function KitCards() {
  const [kind, setKind] = useState<keyof typeof kinds>('CardNew')
  const [state, setState] = useState<keyof typeof loads>('常规')
  // Another kind is another component type, so React mounts the cards anew and their ticks are
  // lost.
  const Shown = kinds[kind]
  return (
    <PageWrapper title="单据卡片" theme="light-content">
      <ThemeSwitch />
      <Choices among={kinds} chosen={kind} onChoose={setKind} />
      <Choices among={loads} chosen={state} onChoose={setState} />
      <PageBody<Order[]> load={{...loads[state], again: async () => setState('常规')}}>
        {list => (
          <ScrollView contentContainerStyle={styles.list}>
            {list.map(each => (
              <Shown key={each.place} order={each} />
            ))}
          </ScrollView>
        )}
      </PageBody>
    </PageWrapper>
  )
}

type OrderProps = {order: Order}

/**
 * Returns a handler instead of showing the toast at once, so it can be called while rendering.
 */
const tell = (text: string) => () => TamoToast.show(text)

const lines = ({store, person, time}: Order): ComponentProps<typeof Card>['content'] => [
  {label: '门店', value: store, action: tell('门店详情'), outAction: tell('只看这家门店'), IconArrowRightAction: true},
  {label: ['商品', '数量：'], value: ['12 种', '36 箱']},
  {
    label: '金额',
    value: '3,288.00',
    isShow: false,
    afterValueComp: <TypeText containerStyle={styles.mark}>无权限</TypeText>,
  },
  {label: '制单', value: person, time},
]

/** The first card has no check box, and one that is void can't be chosen. */
function useChoice(order: Order) {
  const {place} = order
  const [checked, setChecked] = useState(false)
  const disabled = order.status.state === 'error'
  // Place 0 is falsy and so gets the message. Of the first four cards, places 1 and 3 toggle their
  // tick, while 0 and 2 say that the order is opened.
  const onPress = place && !disabled ? () => setChecked(!checked) : tell('打开单据')
  return {title: order.number, content: lines(order), showChecked: place > 0, checked, disabled, onPress}
}

function OldCard({order}: OrderProps) {
  const {label, colors} = order.status
  // Only label and colours are passed on, and the first two cards get the new style so both styles
  // show in one list.
  return <Card {...useChoice(order)} state={{label, colors}} newStyle={order.place < 2} />
}

function NewCard({order}: OrderProps) {
  const button = (
    <TamoButton size="s" type="ghost" style={styles.button} onPress={tell('已催办')}>
      催办
    </TamoButton>
  )
  // The button goes to the first card and the action to the second, so the two extras never meet
  // on one card.
  return (
    <CardNew
      {...useChoice(order)}
      state={order.status}
      action={order.place === 1 ? tell('单据详情') : undefined}
      buttonView={order.place === 0 ? button : null}
    />
  )
}

function LibraryCard({order: {number, store, person, status}}: OrderProps) {
  // This library names the state warn where the orders say warning; the other three names are
  // passed as they are.
  return (
    <TamoCard
      title={number}
      tagConfig={{type: status.state === 'warning' ? 'warn' : status.state, text: status.label}}
      footer={<TamoText grey_45>制单：{person}</TamoText>}
      containerStyle={styles.libraryCard}
      onPress={tell('打开单据')}
    >
      <TamoText grey_7 style={styles.store}>
        {store}
      </TamoText>
    </TamoCard>
  )
}

const styles = StyleSheet.create({
  list: {paddingTop: TOKEN.space_3},
  mark: {marginRight: 10},
  button: {alignSelf: 'flex-end', marginTop: TOKEN.space_2},
  libraryCard: {marginTop: 0, marginBottom: TOKEN.space_3},
  store: {marginTop: TOKEN.space_2},
})
