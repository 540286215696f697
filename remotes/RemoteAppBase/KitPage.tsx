/*
 * Builds a complete page with a menu, order cards, samples of layout parts and a footer button.
 * Pulling the list runs a timed refresh whose count is passed down to the cards, so its effect can
 * be seen. The samples below the cards keep their own state, such as the load state shown by
 * PageBody or the size that was measured.
 */
import {
  Center,
  commonStyles,
  cs,
  EmptyBox,
  Flex,
  Header,
  HeaderTitle,
  Item,
  Margin,
  MeasuredView,
  PageBody,
  PageWrapper,
  Row,
  Show,
  Space,
  Watermark,
  XShadowBox,
  XText,
} from '@tamo/common'
import {ShadowFooter} from '@tamo/common/components/ShadowFooter'
import {TamoButton, TamoToast, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {RefreshControl, ScrollView, StyleSheet, View} from 'react-native'
import {Sample} from './Sample'

/**
 * Each entry carries its own handler, which shows the entry's text.
 */
const menu = ['编辑', '打印', '作废'].map(text => ({text, onPress: () => TamoToast.show(text)}))

/** A page as applications build it: the shell with its menu, cards over the blue, a list to pull. */
export default function KitPage() {
  const [refreshed, setRefreshed] = useState(0)
  const [refreshing, setRefreshing] = useState(false)
  // No data is fetched: the spinner shows for 600 ms, then stops as the count goes up by one. The
  // count is updated from its latest value, because the timer runs long after the render that
  // created it.
  const refresh = () => {
    setRefreshing(true)
    setTimeout(() => {
      setRefreshing(false)
      setRefreshed(count => count + 1)
    }, 600)
  }
  return (
    <PageWrapper title="页面框架" bodyImg fields={menu} headerProps={{headerBgColor: 'transparent'}}>
      <ScrollView refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} tintColor="#fff" />}>
        <Cards refreshed={refreshed} />
        <View style={styles.samples}>
          <Headers />
          <Layout />
          <Bodies />
          <Sample name="EmptyBox" stacked>
            <View style={styles.empty}>
              <EmptyBox tips="还没有订单" contentStyle={styles.raised} />
            </View>
          </Sample>
        </View>
      </ScrollView>
      <ShadowFooter>
        <TamoButton type="primary" onPress={() => TamoToast.show('已收货')}>
          确认收货
        </TamoButton>
      </ShadowFooter>
    </PageWrapper>
  )
}

/**
 * as const keeps the literal names, so each can be passed as type, and not merely as a string. The
 * name is also the text of its chip.
 */
const statuses = ['blue', 'red', 'redRgb', 'yellow', 'green', 'gray'] as const

/**
 * Info takes single entries and, as with 商品 and 金额, a nested array that groups two. status
 * likewise takes one object or an array, and an entry in it may have its own onPress.
 */
function Cards({refreshed}: {refreshed: number}) {
  return (
    <>
      <Item title="人民广场店" showMargin status={{value: '待收货'}} onPress={() => TamoToast.show('打开订单')}>
        <Item.Info
          data={[
            {label: '单号', value: 'DH20261226001'},
            [
              {label: '商品', value: '12 种'},
              {label: '金额', value: '¥3,288.00', valueStyle: cs.red},
            ],
            {label: '备注', value: '请在上午十点以前送到后门卸货区，到达后联系值班店长核对封条编号'},
            {label: '刷新', value: `${refreshed} 次`},
          ]}
        />
      </Item>
      <Item
        title="一家名字特别长的门店：上海市黄浦区人民大道地下商业街东侧旗舰店"
        status={[{value: '加急', onPress: () => TamoToast.show('加急')}, {value: '已审核'}]}
      >
        <View style={styles.chips}>
          {statuses.map(type => (
            <Item.ConfirmState key={type} type={type} value={type} />
          ))}
        </View>
      </Item>
    </>
  )
}

const rows = ['鲜牛奶 950ml', '全麦吐司 400g']

/**
 * An empty array and undefined mean different things here: [] is an answer without rows, undefined
 * is no answer yet. The last entry has both rows and a failure, the case of a refresh that fails
 * after an earlier success.
 */
const loads = {
  加载中: {data: undefined, loading: true},
  没有数据: {data: []},
  失败: {data: undefined, failed: '系统正在进行维护,请稍后再试'},
  没有网络: {data: undefined, offline: true},
  刷新失败: {data: rows, failed: '请求超时，请稍后重试'},
}

function Bodies() {
  // 'loaded' is not a key of loads, so it can be reached only through a retry, and no button is
  // highlighted while it holds.
  const [state, setState] = useState<keyof typeof loads | 'loaded'>('没有数据')
  // Each state from loads gets an again that succeeds at once by switching to 'loaded'. It is
  // async so that it returns a promise. Pressing a button above goes back to that button's state.
  const load = state === 'loaded' ? {data: rows} : {...loads[state], again: async () => setState('loaded')}
  return (
    <Sample name="PageBody">
      {(Object.keys(loads) as (keyof typeof loads)[]).map(name => (
        <TamoButton key={name} size="s" type={name === state ? 'primary' : 'default'} onPress={() => setState(name)}>
          {name}
        </TamoButton>
      ))}
      <View style={styles.body}>
        <PageBody<string[]> load={load}>{names => names.map(name => <XText key={name}>{name}</XText>)}</PageBody>
      </View>
    </Sample>
  )
}

/**
 * The container style sets the minimum height and top padding to 0 and the height to 44, so that
 * each header fits inside a card and not at the top of a screen.
 */
function Headers() {
  return (
    <Sample name="Header · HeaderTitle" stacked>
      {(['dark-content', 'light-content'] as const).map(theme => (
        <Header
          key={theme}
          theme={theme}
          containerStyle={styles.header}
          onBack={() => TamoToast.show('返回')}
          centerComponent={<HeaderTitle theme={theme} title="订货单" isTips tips="说明" />}
        />
      ))}
      <Header
        theme="light-content"
        containerStyle={styles.header}
        onBack={() => TamoToast.show('返回')}
        centerComponent={<HeaderTitle theme="light-content" title="特别长的标题会在右边省略而不会挤到返回图标上面去" />}
      />
    </Sample>
  )
}

function Layout() {
  // Empty until MeasuredView reports, and an empty string is falsy, so Show receives nothing to
  // show before that. A report of 90.4 by 17.6 is stored as '90 × 18'. Since it is a string, a
  // repeated report of the same rounded size leaves the state equal and React has nothing new to
  // draw.
  const [size, setSize] = useState('')
  return (
    <>
      <Sample name="Row · Space · Flex · Center" stacked>
        <Row>
          <Block text="左" />
          <Block text="中" />
        </Row>
        <Space>
          <Block text="左" />
          <Block text="右" />
        </Space>
        <View style={cs.row}>
          <Flex>
            <Block text="一份" />
          </Flex>
          <Flex flex={2}>
            <Block text="两份" />
          </Flex>
        </View>
        <View style={styles.centre}>
          <Center>
            <Block text="居中" />
          </Center>
        </View>
        <Margin />
        <View style={commonStyles.horBox}>
          <XText>分割线的上面和下面</XText>
        </View>
      </Sample>
      <Sample name="XShadowBox · Show · MeasuredView" note={size}>
        <XShadowBox padding={12}>
          <XText>带阴影的白框</XText>
        </XShadowBox>
        <Show show={size}>
          <XText primary>已测量</XText>
        </Show>
        <MeasuredView setMeasuredState={({width, height}) => setSize(`${Math.round(width)} × ${Math.round(height)}`)}>
          <XText>看不见的文字</XText>
        </MeasuredView>
      </Sample>
      <Sample name="Watermark" stacked>
        <View style={styles.watermark}>
          <Watermark watermark="李娜 0001" />
        </View>
      </Sample>
    </>
  )
}

/**
 * The tinted background makes visible how much room each layout part gives its child.
 */
function Block({text}: {text: string}) {
  return (
    <View style={styles.block}>
      <XText primary>{text}</XText>
    </View>
  )
}

/**
 * body, centre, empty and watermark have fixed heights because they sit inside a ScrollView, where
 * content that fills its parent has no height to take. The watermark is also clipped to its box by
 * overflow.
 */
const styles = StyleSheet.create({
  body: {width: '100%', height: 240, gap: TOKEN.space_2},
  samples: {padding: TOKEN.space_3, gap: TOKEN.space_3},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: TOKEN.space_2, marginTop: TOKEN.space_2},
  header: {minHeight: 0, height: 44, paddingTop: 0, borderWidth: 0.5, borderColor: TOKEN.grey_15},
  block: {paddingHorizontal: TOKEN.space_3, paddingVertical: TOKEN.space_1, backgroundColor: TOKEN.primary_1},
  centre: {height: 60, backgroundColor: TOKEN.low_bg},
  empty: {height: 170},
  raised: {marginTop: 0},
  watermark: {height: 180, overflow: 'hidden'},
})
