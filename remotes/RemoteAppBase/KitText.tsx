/*
 * Lays out text, tag, badge and icon components on one SamplePage, a Sample card for each group,
 * so that their variants can be compared by eye. The data are lists at module level: one long
 * paragraph, three lists of icon names and the feature hints. The icon lists are mapped to cells
 * that print the name under the picture. Two cards are components of their own: Hints walks its
 * own list, and IconColours keeps the page's only local state, so a press there leaves the rest of
 * the page unrendered.
 */
import {ExpandableText, ProText, Text, XBadge, XDot, XIcon, XText, XTextIcon} from '@tamo/common'
import {FeatureHintIcon} from '@tamo/common/components/FeatureHintIcon'
import {TamoRed} from '@tamo/common/components/TamoRed'
import {TamoIconfont, TamoIconfontNew, TamoPrice, TamoTag, TamoText, TOKEN} from '@tamo/tamo'
import {type ComponentProps, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

/**
 * Used wherever a sample has to overflow: XText and XTextIcon with one line, ExpandableText with
 * two lines and with one. Keep it well over two lines on a wide screen, or those samples no longer
 * show how the text is cut or opened.
 */
const long =
  '请在每日闭店前完成当天的盘点：先核对冷藏柜与冷冻柜的温度记录，再按货架顺序清点商品数量，临期商品单独登记并贴上黄色标签。' +
  '如果实际数量与系统数量相差超过百分之三，请拍照上传并联系区域督导复核，复核通过后才能提交。'

/**
 * Both parts are declared as const, so each name keeps its literal type instead of widening to
 * string, and the spread joins them into one list of twenty. A name is also the React key of its
 * cell, so it may stand here only once.
 */
const kitIcons = [
  ...([
    'scan',
    'search',
    'filter',
    'plus',
    'remove',
    'camera',
    'share',
    'refresh',
    'setting',
    'shopping_cart',
  ] as const),
  ...(['back', 'close', 'checked', 'box', 'lock', 'iconShop', 'iconPhone', 'fujian', 'bianji', 'question'] as const),
]

/**
 * The last entry is unknown on purpose: it brings up the question mark that the card's note speaks
 * of. Keep one such name when the list changes.
 */
const glyphs = [
  'cangku',
  'mendianfeiyong',
  'dayin',
  'weixin',
  'PDF',
  'Excel',
  'shenpizhongxin',
  'tixian',
  'sousuo',
  'no-such-name',
]
/**
 * Drawn by TamoIconfontNew, not TamoIconfont, so a name can't simply be moved between the two
 * lists.
 */
const newGlyphs = ['saoma1', 'dianhua', 'dingwei', 'gouwuche', 'shezhi', 'liwu', 'guanbi', 'rili', 'yonghu', 'tishi1']

/**
 * Takes no props and holds no state. The order of the Sample elements is the order on the screen,
 * and a new component gets a card of its own here.
 */
export default function KitText() {
  // Some values are picked for their edge cases. The prices include a plain number, a string with
  // limitDecimals 0, a fraction with three decimals, a negative amount and a hidden one.
  // ExpandableText gets both the long paragraph and a sentence that needs no opening, under the
  // same limit of two lines.
  return (
    <SamplePage title="文字与图标">
      <Sample name="XText" note="字号、颜色、粗细">
        <XText size10>小字 10</XText>
        <XText size12>说明 12</XText>
        <XText>正文 14</XText>
        <XText size16>标题 16</XText>
        <XText size20>大标题 20</XText>
        <XText primary>主色</XText>
        <XText danger>危险</XText>
        <XText warning>警告</XText>
        <XText textGrey>次要</XText>
        <XText regular>常规</XText>
        <XText medium>中等</XText>
        <XText semiBold>半粗</XText>
        <XText bold>粗体</XText>
        <XText numberOfLines={1}>{long}</XText>
      </Sample>
      <Sample name="TamoText">
        <TamoText font_size_1>11 门店</TamoText>
        <TamoText font_size_4>14 门店</TamoText>
        <TamoText font_size_8>18 门店</TamoText>
        <TamoText primary_10>主色</TamoText>
        <TamoText green_10>完成</TamoText>
        <TamoText yellow_10>提醒</TamoText>
        <TamoText red_10>异常</TamoText>
        <TamoText purple_10>活动</TamoText>
        <TamoText grey_45>次要</TamoText>
        <TamoText semiBold>半粗</TamoText>
      </Sample>
      <Sample name="ProText · Text" note="可用、停用（样子不变）、系统文字">
        <ProText style={styles.linkText} onPress={() => undefined}>
          查看详情
        </ProText>
        <ProText disabled style={styles.linkText}>
          查看详情
        </ProText>
        <Text>系统文字</Text>
      </Sample>
      <Sample name="ExpandableText" note="超过两行或一行时可以展开" stacked>
        <View>
          <ExpandableText numberOfLines={2} style={styles.paragraph}>
            {long}
          </ExpandableText>
        </View>
        <View>
          <ExpandableText numberOfLines={2} style={styles.paragraph}>
            短文字不需要展开。
          </ExpandableText>
        </View>
        <View>
          <ExpandableText numberOfLines={1} style={styles.paragraph}>
            {long}
          </ExpandableText>
        </View>
      </Sample>
      <Sample name="TamoPrice">
        <TamoPrice value={12888.5} />
        <TamoPrice value="1999" limitDecimals={0} bigSize={24} />
        <TamoPrice value={0.666} color={TOKEN.grey_10} />
        <TamoPrice value={-35.2} />
        <TamoPrice value={88} hidden />
      </Sample>
      <Sample name="TamoTag">
        <TamoTag>默认</TamoTag>
        <TamoTag color={TOKEN.primary_10}>配送中</TamoTag>
        <TamoTag fill="outline" color={TOKEN.red_10}>
          临期
        </TamoTag>
        <TamoTag fill="hazy" color={TOKEN.green_10} backgroundColor="#E8FFED">
          已完成
        </TamoTag>
      </Sample>
      <Sample name="XBadge · XDot" note="角标贴着卡片右边；红点可以带数字">
        <XBadge name="加急" />
        <XBadge name="已完成" colors={['#2CBEFF', '#1A6AFF']} />
        <XDot />
        <XDot text={3} />
        <XDot text={28} />
        <XDot text={120} />
      </Sample>
      <Hints />
      <Sample name="XTextIcon">
        <XTextIcon iconName="iconShop" name="人民广场店" />
        <XTextIcon name="标签" />
        <XTextIcon name={long} numberOfLines={1} />
      </Sample>
      <Sample name="XIcon">
        {kitIcons.map(name => (
          <Labelled key={name} name={name}>
            <XIcon name={name} size={24} style={styles.plain} />
          </Labelled>
        ))}
      </Sample>
      <IconColours />
      <Sample name="TamoIconfont" note="不认识的名字显示问号">
        {glyphs.map(name => (
          <Labelled key={name} name={name}>
            <TamoIconfont name={name} size={24} color={TOKEN.grey_7} />
          </Labelled>
        ))}
      </Sample>
      <Sample name="TamoIconfontNew">
        {newGlyphs.map(name => (
          <Labelled key={name} name={name}>
            <TamoIconfontNew name={name} size={24} color={TOKEN.grey_7} />
          </Labelled>
        ))}
      </Sample>
    </SamplePage>
  )
}

/**
 * Each key is used three times in Hints: as the React key, for the explanation behind the icon and
 * for the red dot. The last two must agree, because reading the explanation is what clears the
 * dot.
 */
const hints = [
  {key: 'kitVoice', name: '语音播报', desc: '有新订单时会读出单号。'},
  {key: 'kitFont', name: '大字模式', desc: '列表里的文字会变大。'},
]

/**
 * Every dot here carries the tabKey 'kit'. The first is marked isTab and has no key, so it stands
 * for the group, while each row's dot adds its own key. With two hints, reading kitVoice clears
 * one row, and the group's dot goes after kitFont too.
 */
function Hints() {
  return (
    <Sample name="TamoRed · FeatureHintIcon" note="看过说明，红点消失；都看过，分组的也消失" stacked>
      <View style={styles.hint}>
        <XText medium>设置</XText>
        <TamoRed isTab redParams={{tabKey: 'kit'}} />
      </View>
      {hints.map(({key, name, desc}) => (
        <View key={key} style={styles.hint}>
          <XText>{name}</XText>
          <FeatureHintIcon showProps={{type: 'tips', key, desc}} color={TOKEN.grey_45} size={16} />
          <TamoRed redParams={{key, tabKey: 'kit'}} />
        </View>
      ))}
    </Sample>
  )
}

function IconColours() {
  // Starts unchosen at each mount, since nothing stores it. Only the first icon reads it.
  const [chosen, setChosen] = useState(false)
  // The annotation checks the name against XIcon's own props and keeps it from widening to string.
  // The object is spread before the other props, so a colour written after it wins.
  const icon: ComponentProps<typeof XIcon> = {name: 'shoucang', size: 28}
  return (
    <Sample name="XIcon 的颜色与按压" note="点第一个图标切换收藏">
      <XIcon
        {...icon}
        color={chosen ? TOKEN.yellow_10 : TOKEN.grey_25}
        accessibilityLabel="收藏"
        onPress={() => setChosen(!chosen)}
      />
      <XIcon {...icon} color={TOKEN.primary_10} />
      <XIcon {...icon} color={TOKEN.red_10} />
      <XIcon {...icon} color={TOKEN.green_10} />
    </Sample>
  )
}

/**
 * A fixed cell for one icon, with its name below. Of the View props only children is used, so a
 * style handed in has no effect. The cell is 56 wide whatever the name's length, which keeps the
 * icons in even columns, and the name is held to one line.
 */
function Labelled({name, children}: ComponentProps<typeof View> & {name: string}) {
  return (
    <View style={styles.labelled}>
      {children}
      <TamoText grey_45 style={styles.label} numberOfLines={1}>
        {name}
      </TamoText>
    </View>
  )
}

const styles = StyleSheet.create({
  linkText: {color: TOKEN.primary_10},
  paragraph: {fontSize: 14, lineHeight: 22, color: TOKEN.grey_7},
  hint: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_1},
  plain: {padding: 0},
  labelled: {width: 56, alignItems: 'center', gap: 4},
  label: {fontSize: 10},
})
