/*
 * Shows tab bars under lists of different length, and the button-like tabs in their sizes and
 * shapes. One chosen list name decides the data of both TamoTabs, which stay mounted while the
 * data changes beneath them. The card tabs start from a default key and answer with a toast. The
 * button tabs mostly keep their own value; the one with icons is controlled, as its icons depend
 * on the choice.
 */
import {TamoCardTabs} from '@tamo/common/widgets'
import {TamoButton, TamoIconfontNew, TamoTabs, TamoTabsButton, TamoText, TamoToast, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

/**
 * The title doubles as key, so titles passed in one call must differ. It also lets a default key
 * be written as the visible text.
 */
const tabsOf = (...titles: string[]) => titles.map(title => ({key: title, title}))

const states = tabsOf('全部', '待审核', '待收货', '已完成')
/**
 * The reversed list works on a copy, because reverse changes an array in place and would turn 四个
 * around too. The empty list is why renderTab below reads its tab with “?.”: there may be no
 * current one.
 */
const tabLists = {
  四个: states,
  倒序: [...states].reverse(),
  一个: tabsOf('全部'),
  很长: tabsOf('全部', '等待区域经理审核的订货单', '已完成'),
  一百个: tabsOf(...Array.from({length: 100}, (_, index) => `${index + 1} 号店`)),
  没有: [],
}
type ListName = keyof typeof tabLists

/** What the page and the card take of the window's width. */
const margins = 4 * TOKEN.space_3

export default function KitTabs() {
  // Keeps the name of the list, from which both the data and the highlighted button follow.
  // Changing from 四个 to 倒序 offers the same keys in another order, while 很长 lacks 待审核 and 待收货, so a
  // selected key may disappear.
  const [name, setName] = useState<ListName>('四个')
  const data = tabLists[name]
  return (
    <SamplePage title="标签页">
      <Sample name="TamoTabs" note="放不下时可以左右滑动">
        {(Object.keys(tabLists) as ListName[]).map(list => (
          <TamoButton key={list} size="s" type={list === name ? 'primary' : 'default'} onPress={() => setName(list)}>
            {list}
          </TamoButton>
        ))}
        <View style={styles.bars}>
          <TamoTabs data={data} paddingWidth={margins} tabListStyle={styles.inset} />
          <TamoTabs
            data={data}
            paddingWidth={margins}
            defaultTheme={false}
            renderTab={tab => <TamoText grey_45>当前：{tab?.title}</TamoText>}
          />
        </View>
      </Sample>
      <Sample name="TamoCardTabs" stacked>
        <TamoCardTabs
          data={tabsOf('销售额', '客单价', '会员复购率（近三十天）')}
          defaultKey="客单价"
          selfWidth={margins}
          onPress={({title}) => TamoToast.show(title)}
        />
      </Sample>
      <Buttons />
    </SamplePage>
  )
}

/**
 * Plain strings serve as options here, as numbers do in the last sample, whereas ways below uses
 * objects with label and value.
 */
const periods = ['日', '周', '月']

function Buttons() {
  const [way, setWay] = useState('scan')
  // The second argument is the option the icon belongs to. The icon takes the primary colour while
  // that option is chosen and grey otherwise.
  const icon = (name: string, value: string) => (
    <TamoIconfontNew name={name} color={value === way ? TOKEN.primary_10 : TOKEN.grey_45} />
  )
  // Built anew at each render so that the icons' colours follow way: after choosing 'type', the
  // scan icon turns grey. The disabled option goes without an icon.
  const ways = [
    {label: '扫码', value: 'scan', icon: icon('saoma1', 'scan')},
    {label: '手动输入商品条码', value: 'type', icon: icon('bianji-1', 'type')},
    {label: '称重', value: 'weigh', disabled: true},
  ]
  return (
    <>
      <Sample name="TamoTabsButton" note="小、中、大；圆角；停用" stacked>
        <TamoTabsButton block={false} options={periods} defaultValue="日" size="small" />
        <TamoTabsButton block={false} options={ways} value={way} onChange={setWay} />
        <TamoTabsButton block={false} options={periods} defaultValue="月" size="large" />
        <TamoTabsButton block={false} options={periods} defaultValue="周" shape="round" />
        <TamoTabsButton block={false} options={periods} defaultValue="日" disabled />
      </Sample>
      <Sample name="TamoTabsButton · 竖排与撑满">
        <TamoTabsButton vertical block={false} options={['按门店', '按品类', '按供应商']} defaultValue="按门店" />
        <TamoTabsButton options={[7, 15, 30]} defaultValue={7} />
      </Sample>
    </>
  )
}

const styles = StyleSheet.create({
  bars: {width: '100%', gap: TOKEN.space_2},
  inset: {paddingHorizontal: TOKEN.space_3},
})
