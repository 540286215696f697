/*
 * Shows navigation bars, a breadcrumb that can be walked, and badges. The bars take their colours
 * from the theme in context, while the breadcrumb keeps its own depth. A single table of badge
 * props is drawn twice, once as lines and once around an icon.
 */
import {
  TamoAppProvider,
  TamoBadge,
  TamoBadgeLine,
  TamoBreadcrumb,
  TamoButton,
  TamoIconfontNew,
  TamoNavbar,
  TamoText,
  TamoToast,
  TOKEN,
} from '@tamo/tamo'
import {useContext, useState} from 'react'
import {Pressable, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

/**
 * The count doubles as React key, so each must differ and only one entry may lack it. The fallback
 * uses ?? so that 0 keeps its own key and is not taken for the dot.
 */
const counts = [{dot: true}, {count: 0, showZero: true}, {count: 8}, {count: 150, max: 99}, {count: 1200}]

export default function KitNavigation() {
  return (
    <SamplePage title="导航与徽标">
      <Bars />
      <Breadcrumbs />
      <Sample name="TamoBadgeLine">
        {counts.map(badge => (
          <TamoBadgeLine key={badge.count ?? 'dot'} {...badge} />
        ))}
        <TamoBadgeLine count={3} color={null} status="processing" />
      </Sample>
      <Sample name="TamoBadge">
        {counts.map(badge => (
          <TamoBadge key={badge.count ?? 'dot'} {...badge} style={{marginRight: TOKEN.space_2}}>
            <TamoIconfontNew name="shouye" size={24} color={TOKEN.grey_7} />
          </TamoBadge>
        ))}
        <TamoBadge count={12} />
      </Sample>
    </SamplePage>
  )
}

const back = () => TamoToast.show('返回')

function Bars() {
  // A missing themeName counts as 'default', which puts the plain page colour behind the bars;
  // another theme uses its primary6. The ground is a View around each bar because the bar paints
  // none.
  const {theme, themeName = 'default'} = useContext(TamoAppProvider)
  const ground = {backgroundColor: themeName === 'default' ? TOKEN.bg : theme?.primary6}
  // The close button is built outside the bar and has to fetch the title colour itself. The
  // function given as rightExtra receives the colour from the bar instead.
  const color = theme?.navbar_title_color
  const close = (
    <Pressable accessibilityRole="button" onPress={() => TamoToast.show('已关闭')}>
      <TamoText style={{color}}>关闭</TamoText>
    </Pressable>
  )
  const long = '特别长的标题会在两侧的按钮之间省略而不会压到它们'
  return (
    <Sample name="TamoNavbar" note="没有底色；文字的颜色跟随主题" stacked>
      <View style={ground}>
        <TamoNavbar title="订货单" onPressBackArrow={back} rightExtra="草稿" />
      </View>
      <View style={ground}>
        <TamoNavbar
          title={long}
          onPressBackArrow={back}
          leftExtra={close}
          rightExtra={({color}) => <TamoIconfontNew name="bianji-1" size={20} color={color} />}
        />
      </View>
      <View style={ground}>
        <TamoNavbar title={long} onPressBackArrow={back} leftExtra={long} rightExtra={long} />
      </View>
      <View style={ground}>
        <TamoNavbar title="工作台" showBackArrow={false} />
      </View>
    </Sample>
  )
}

const places = ['全国', '华东大区', '上海市', '黄浦区', '人民大道地下商业街东侧旗舰店（二十四小时营业，近地铁二号线）']

function Breadcrumbs() {
  // Starts one short of the five places, so a single press adds the very long name. The button is
  // then disabled, which keeps depth from running past the list.
  const [depth, setDepth] = useState(4)
  // Pressing a crumb makes it the last one. 上海市 is at index 2, so pressing it sets depth to 3 and
  // drops 黄浦区 and whatever follows. Depth cannot fall below 1 this way.
  const items = places.slice(0, depth).map((title, place) => ({title, onClick: () => setDepth(place + 1)}))
  return (
    <Sample name="TamoBreadcrumb" stacked>
      <TamoBreadcrumb items={items} />
      <TamoButton size="s" disabled={depth === places.length} onPress={() => setDepth(depth + 1)}>
        进入下一级
      </TamoButton>
      <TamoBreadcrumb
        separator="/"
        items={[{title: '分类'}, {type: 'separator', separator: '：'}, {title: '食品'}, {title: '乳制品'}]}
      />
    </Sample>
  )
}
