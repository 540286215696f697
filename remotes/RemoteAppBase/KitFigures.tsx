/*
 * Shows statistic tiles, progress bars, a tooltip, small labels and sortable report cards with
 * ordinary and awkward figures. The page holds the index of the current day and passes that day's
 * figures to the tiles and the first progress bar, so one button changes them together. The tile
 * selection, the tooltip and the sort order are local to their sections and survive a change of
 * day. Two different cards share a name in their packages, so one is imported under an alias.
 */
import {Progress, Tooltip, TypeText, XText} from '@tamo/common'
import {TamoCard as ReportCard, TamoOrderCard} from '@tamo/common/widgets'
import type {SortOrder} from '@tamo/core/requests'
import {TamoButton, TamoCard, TamoToast, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

/**
 * The two days differ in sign and size, so switching takes a figure from positive to negative and
 * from four digits to two. Margin and change are finished strings with a percent sign, while done
 * is a fraction: 0.86 stands for 86%.
 */
const days = [
  {sales: 986420.5, margin: '23.6%', visitors: 1280, change: '4.8%', done: 0.123},
  {sales: 1234567, margin: '-0.5%', visitors: 96, change: '-2.1%', done: 0.86},
]
type Day = {day: (typeof days)[number]}

export default function KitFigures() {
  // The button computes 1 - place, which flips between 0 and 1. That works for exactly two days; a
  // third would never be reached.
  const [place, setPlace] = useState(0)
  const day = days[place]
  return (
    <SamplePage title="指标与进度">
      <TamoButton type="ghost" onPress={() => setPlace(1 - place)}>
        换一天
      </TamoButton>
      <Statistics day={day} />
      <Sample name="Progress" stacked>
        <Progress label="本月目标" progress={day.done} />
        <Progress label="一个特别长的进度名称" progress={1} color={TOKEN.green_10} percentStyle={styles.done} />
        <Progress label="超额完成" progress={1.25} />
        <Progress progress={0.3} percentText="3/10" height={10} />
        <Progress />
      </Sample>
      <Notes />
      <Report />
    </SamplePage>
  )
}

/**
 * Builds the tiles as a list first and then wraps each one in a cell. Only the first two can be
 * selected; the visitors tile uses its press for a message instead.
 */
function Statistics({day}: Day) {
  const [active, setActive] = useState(0)
  // Gives a tile its active flag and its press handler from the same number, so the numbers must
  // differ between tiles. As one number is stored, selecting a tile deselects the other.
  const chosen = (place: number) => ({active: active === place, onPress: () => setActive(place)})
  // The sales tile shows both lines, while the margin tile takes just the first and adds a target
  // of its own, so the order matters here.
  const compared = [
    {label: '环比', value: day.change},
    {label: '同比', value: '0%'},
  ]
  // The later tiles cover the edges: a masked string instead of a number, a large negative amount
  // with a long name and a very long tip, and a tile with no value at all.
  const tiles = [
    <TamoCard.Statistic
      key="sales"
      {...chosen(0)}
      isAnimate
      type="price"
      data={{name: '销售额', value: day.sales}}
      tips="已完成订单的实收金额，不含退款。"
      footer={compared}
    />,
    <TamoCard.Statistic
      key="margin"
      {...chosen(1)}
      isAnimate
      type="percent"
      data={{name: '毛利率', value: day.margin}}
      footer={[compared[0], {label: '目标', value: '25%', hasArrow: false}]}
    />,
    <TamoCard.Statistic
      key="visitors"
      isAnimate
      isLink
      unit="(人)"
      data={{name: '客流', value: day.visitors}}
      onPress={() => TamoToast.show('客流明细')}
    />,
    <TamoCard.Statistic key="cost" isAnimate type="price" data={{name: '成本', value: '***'}} />,
    <TamoCard.Statistic
      key="loss"
      type="price"
      data={{name: '华东大区全部加盟门店累计盈亏', value: -5000000000.25}}
      tips={'各门店的毛利减去房租、人工和水电。'.repeat(40)}
      footer={[{label: '与去年同一时期相比', value: '-1,234,567.89'}]}
    />,
    <TamoCard.Statistic key="none" isAnimate data={{name: '客单价'}} />,
  ]
  // The cell is the element React sees in the list, so it needs a key too and borrows the one from
  // its tile.
  return (
    <Sample name="TamoCard.Statistic" stacked>
      <View style={styles.tiles}>
        {tiles.map(tile => (
          <View key={tile.key} style={styles.tile}>
            {tile}
          </View>
        ))}
      </View>
    </Sample>
  )
}

/**
 * The tooltip is controlled: it asks to open or close through its callbacks, and the state here
 * decides.
 */
function Notes() {
  const [open, setOpen] = useState(false)
  return (
    <Sample name="Tooltip · TypeText">
      <Tooltip
        visible={open}
        onOpen={() => setOpen(true)}
        onClose={() => setOpen(false)}
        width={200}
        popover={<XText>有销量的商品占全部在售商品的比例。</XText>}
      >
        <XText primary>什么是动销率？</XText>
      </Tooltip>
      <View style={styles.line}>
        <XText>鲜牛奶</XText>
        <TypeText>赠品</TypeText>
        <TypeText containerStyle={styles.blueFrame} textStyle={styles.blue}>
          冷藏
        </TypeText>
      </View>
    </Sample>
  )
}

const fields = [{name: '销售额'}, {name: '客单量'}, {name: '毛利'}]

function Report() {
  // All three order cards receive the same order and setter, so the state holds one sort at a time
  // and a change made by one card is passed to the others.
  const [order, setOrder] = useState<SortOrder>({direction: '', property: ''})
  return (
    <Sample name="业务组件 TamoCard · TamoOrderCard" stacked>
      <View style={styles.report}>
        {fields.map(item => (
          <TamoOrderCard key={item.name} item={item} order={order} setOrder={setOrder} />
        ))}
      </View>
      <View style={styles.report}>
        <ReportCard cardItem={{name: '销售额', value: '98,642.50', chain: '4.8%', chainValue: 4518}} />
        <ReportCard cardItem={{name: '退货', value: 0}} />
        <ReportCard
          w="100%"
          cardItem={{name: '华东大区全部加盟门店自开业以来的累计销售额', value: 5e9, chain: '-2.1%', chainValue: -1e8}}
        />
      </View>
    </Sample>
  )
}

/**
 * Each tile is half the width and pads itself on all sides. The negative margin of the container
 * cancels the outer padding, so the tiles line up with the content around them while keeping gaps
 * between each other.
 */
const styles = StyleSheet.create({
  tiles: {flexDirection: 'row', flexWrap: 'wrap', margin: -TOKEN.space_1},
  tile: {width: '50%', padding: TOKEN.space_1},
  done: {color: TOKEN.green_10},
  line: {flexDirection: 'row', alignItems: 'center'},
  blueFrame: {borderColor: TOKEN.primary_10},
  blue: {color: TOKEN.primary_10},
  report: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: TOKEN.space_2,
    padding: TOKEN.space_2,
    borderRadius: TOKEN.border_radius_m,
    backgroundColor: TOKEN.bg,
  },
})
