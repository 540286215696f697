/*
 * Shows layout parts and form rows on one sample page, with a submit button in a footer fixed
 * below it. Constants at module level supply the rows, columns and regions, so they keep their
 * identity when the page draws again. The page's own state is just the urgent switch and whether
 * the collapse is open. One list of goods feeds both the long table and the short, wide one.
 */
import {
  generatedTreeData,
  InfoList,
  LazyLoad,
  ListBottom,
  Switch,
  TextWithLines,
  Tree,
  TreeNode,
  useNodesContext,
  XAppBar,
  XBottomFixed,
  XCollapse,
  XIcon,
  XItem,
  XSearchNone,
  XTable,
  XText,
} from '@tamo/common'
import {TamoButton, TamoToast} from '@tamo/tamo'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

const long = '请在上午十点以前送到后门卸货区，到达后联系值班店长核对封条编号'

/**
 * Rows are computed from the index, so they are the same on each start. Index 4 gives quantity 28,
 * and index 5 wraps round to 5; index 3 gives money '21.50', a string that keeps its two decimals.
 * Index 1 alone has a long name. The 13-digit codes are well within the integers a number holds
 * exactly.
 */
const goods = Array.from({length: 100}, (_, index) => ({
  name: index === 1 ? '低温巴氏杀菌全脂鲜牛奶家庭装 950ml' : `全麦吐司 ${200 + index * 5}g`,
  quantity: (index * 7) % 30,
  money: (12.5 + index * 3).toFixed(2),
  code: 6_901_234_500_000 + index,
}))

/**
 * value names the field of a row to show. 'index' is the exception: the goods carry no such field,
 * so that column depends on the table to number its rows.
 */
const narrow = [
  {name: '序号', value: 'index', width: 44},
  {name: '商品', value: 'name', flex: 2},
  {name: '数量', value: 'quantity', flex: 1},
  {name: '金额', value: 'money', flex: 1, color: '#F53F3F'},
]

/**
 * The widths are fixed and add up to 470, more than a phone held upright usually offers, which is
 * why this table is drawn with canHorizontalScroll.
 */
const wide = [
  {name: '商品', value: 'name', width: 150},
  {name: '条码', value: 'code', width: 140},
  {name: '数量', value: 'quantity', width: 80},
  {name: '金额', value: 'money', width: 100},
]

/**
 * The input is flat: parent_id refers to the id of another entry, and an entry without one is a
 * root. The counts are given and not summed here, so they must be kept in step by hand: 9 for 广东
 * and 3 for 海南 make the 12 of 华南大区.
 */
const regions = generatedTreeData([
  {id: 1, name: '华南大区', count: 12},
  {id: 2, name: '广东', parent_id: 1, count: 9},
  {id: 3, name: '深圳', parent_id: 2, count: 6},
  {id: 4, name: '海南', parent_id: 1, count: 3},
  {id: 5, name: '华东大区（含安徽南部、江西东北部的加盟门店和前置仓）', count: 31},
])

/**
 * Takes no props and reads its node from the context, so it must be rendered inside a Tree, as the
 * child of TreeNode is below.
 */
function Region() {
  const {node} = useNodesContext()
  return <XText numberOfLines={1}>{`${node.name} · ${node.count} 家`}</XText>
}

/**
 * Used both as a component, through Content, and as an element in ListBottom. Defined inside
 * KitLayout it would be a new component type on each render, and React would mount the button
 * again each time.
 */
const Submit = () => (
  <TamoButton size="s" type="primary" onPress={() => TamoToast.show('已提交')}>
    提交
  </TamoButton>
)

export default function KitLayout() {
  const [urgent, setUrgent] = useState(false)
  // The collapse is controlled: onToggle writes this state, which then sets isExpanded, the word
  // in the header and whether the text is rendered at all.
  const [expanded, setExpanded] = useState(false)
  return (
    <XBottomFixed footer={<InfoList Content={Submit} hiddenBottom />}>
      <SamplePage title="布局与表单行">
        <Sample name="XItem" stacked>
          <View>
            <XItem name="门店" value="人民广场店" icon="tag" hasDivider />
            <XItem name="供应商" required showHint hasDivider onPress={() => TamoToast.show('选择供应商')} />
            <XItem name="加急" hasDivider>
              <Switch accessibilityLabel="加急" value={urgent} onValueChange={setUrgent} />
            </XItem>
            <XItem name="缺货数量" value={0} sm hasDivider />
            <XItem name="给送货司机和值班店长的备注事项" value={long} />
          </View>
        </Sample>
        <Sample name="XCollapse" stacked>
          <XCollapse
            isExpanded={expanded}
            onToggle={setExpanded}
            header={<XItem name="收货说明" value={expanded ? '收起' : '展开'} valueProps={{primary: true}} />}
          >
            {expanded ? <XText font999>{long}</XText> : null}
          </XCollapse>
        </Sample>
        <Sample name="Tree · TreeNode" stacked>
          <Tree data={regions} />
          <Tree data={regions.slice(0, 1)}>
            <TreeNode>
              <Region />
            </TreeNode>
          </Tree>
        </Sample>
        <Sample name="XTable · LazyLoad" stacked>
          <View style={styles.table}>
            <LazyLoad>
              <XTable field={narrow} list={goods} onRow={index => TamoToast.show(goods[index].name)} />
            </LazyLoad>
          </View>
          <XTable field={wide} list={goods.slice(0, 6)} height={130} canHorizontalScroll hasBg />
          <XTable field={narrow} list={[]} hasBg />
        </Sample>
        <Sample name="ListBottom · InfoList · TextWithLines" stacked>
          <ListBottom total="3,288.00" moneyStyle rightElement={<Submit />} />
          <ListBottom total={-12.5} totalName="差额：" moneyStyle />
          <InfoList otherData={{title: '备注', text: long}} hiddenBottom />
          <TextWithLines text="以下是历史记录" />
        </Sample>
        <Sample name="XAppBar" stacked>
          <XAppBar left={<XIcon name="back" color="#fff" onPress={() => TamoToast.show('返回')} />} />
          <XAppBar title={long} bg="#FF7D01" right={<XText white>保存</XText>} />
        </Sample>
        <Sample name="XSearchNone" stacked>
          <View style={styles.none}>
            <XSearchNone />
          </View>
        </Sample>
      </SamplePage>
    </XBottomFixed>
  )
}

const styles = StyleSheet.create({table: {height: 240}, none: {height: 200}})
