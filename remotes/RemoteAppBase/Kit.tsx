import {XIcon} from '@tamo/common'
import {TamoAppProvider, TamoIconfontNew, TamoText, TOKEN} from '@tamo/tamo'
import {useContext} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import type {RemoteScreenProps} from '../types'
import {Sample, SamplePage} from './Sample'

const groups = {
  基础: [
    {screen: 'KitText', icon: 'wenzi', name: '文字与图标', parts: '字号、颜色、价格、标签、角标、图标'},
    {screen: 'KitButtons', icon: 'xuanzhong', name: '按钮与选择', parts: '按钮、按钮组、勾选框、开关'},
    {screen: 'KitInputs', icon: 'bianji-1', name: '输入', parts: '文本、多行、搜索、数量'},
    {screen: 'KitNumbers', icon: 'jianpan', name: '输入框与步进器', parts: '三种边框、数字规则、加减'},
  ],
  选择与筛选: [
    {screen: 'KitStores', icon: 'dianpu', name: '门店选择', parts: '门店切换、区域与标签筛选、搜索栏'},
    {screen: 'KitPageSelectors', icon: 'sousuo', name: '选择页面', parts: '六种选择页、列表行'},
    {screen: 'KitSelections', icon: 'dingdan', name: '业务选择', parts: '门店、仓库、人员、商品、供应商、批次'},
    {screen: 'KitChoices', icon: 'xuanzhong', name: '单选与多选', parts: '分段开关、标签、选择列表、月历'},
    {screen: 'KitFilter', icon: 'shaixuan', name: '搜索与筛选', parts: '列表页头、筛选弹层、各种筛选条件'},
    {screen: 'KitFilterPanels', icon: 'shaixuan', name: '条件查询', parts: '下拉面板、时间范围、标签、门店'},
    {screen: 'KitFilterBlocks', icon: 'shaixuan', name: '单据筛选', parts: '门店、仓库、采购员、商品、单据状态'},
    {screen: 'KitSlider', icon: 'yibiaopan', name: '滑块', parts: '单个数值、区间、步长'},
    {screen: 'KitChecks', icon: 'dui', name: '勾选、开关与单元格', parts: '圆形、方形、半选、开关、列表行'},
    {screen: 'KitDropdowns', icon: 'sanjiaoxiala', name: '下拉选择', parts: '单选、多选、搜索、右侧面板'},
    {screen: 'KitFormFilters', icon: 'shaixuan', name: '筛选下拉与模版', parts: '表单筛选、日期筛选、保存模版'},
    {screen: 'KitCascader', icon: 'cengji', name: '级联选择', parts: '逐级加载、全树搜索、多选、已选中项'},
    {screen: 'KitSelectors', icon: 'mokuai', name: '平铺选择', parts: '按钮格、方块格、分段控件'},
    {screen: 'KitWheels', icon: 'rili', name: '滚轮与日期', parts: '滚轮、年月、起止日期、标签'},
    {screen: 'KitDateRanges', icon: 'rili', name: '日期范围', parts: '快捷范围、起止日期、按周月季年选择'},
    {screen: 'KitDepartments', icon: 'jigou', name: '部门选择', parts: '同级多选、上下级联动、搜索'},
    {screen: 'KitDepartmentPicker', icon: 'jigou', name: '部门弹层', parts: '逐级进入、路径、按名称搜索、全选'},
    {screen: 'KitRadioSelect', icon: 'xuanzhong', name: '长列表选择', parts: '单选、多选、搜索、分页加载'},
    {screen: 'KitDragging', icon: 'tuozhuai', name: '拖动排序', parts: '长按一行，拖到新的位置'},
    {screen: 'KitOrganizations', icon: 'jigou', name: '组织与筛选模板', parts: '组织树、搜索、左滑删除'},
    {screen: 'KitCategoryFilter', icon: 'fenlei', name: '分类筛选', parts: '三级分类、搜索、全选'},
    {screen: 'KitColumnTree', icon: 'cengji', name: '分栏树', parts: '每级一栏、联动勾选、搜索'},
  ],
  弹层: [
    {screen: 'KitAlerts', icon: 'tishi1', name: '弹窗与提示', parts: '确认框、轻提示、通知栏、加载中'},
    {screen: 'KitSheets', icon: 'cengji', name: '面板与菜单', parts: '底部面板、选项列表、气泡菜单、下拉'},
  ],
  页面与导航: [
    {screen: 'KitPage', icon: 'shouye', name: '页面框架', parts: '页头、卡片、状态、布局、空状态'},
    {screen: 'KitLayout', icon: 'mokuai', name: '布局与表单行', parts: '标题栏、表单行、折叠、简单表格'},
    {screen: 'KitNavigation', icon: 'fanhuishangji', name: '导航与徽标', parts: '导航栏、面包屑、徽标'},
    {screen: 'KitTabs', icon: 'fenlei', name: '标签页', parts: '标签栏、卡片标签、按钮标签'},
    {screen: 'KitSortTabs', icon: 'shunxu', name: '标签栏与排序', parts: '等宽标签、排序标签、合计栏'},
    {screen: 'KitTabViews', icon: 'qiehuan1', name: '整页标签', parts: '每个标签一页、左右滑动切换'},
    {screen: 'KitAnchors', icon: 'qianwangdibu', name: '锚点标签页', parts: '标签与页面里的分组互相跟随'},
    {screen: 'KitApplications', icon: 'mokuai', name: '应用图标', parts: '常用应用、新应用角标、添加与移除'},
    {screen: 'KitFloating', icon: 'tuozhuai', name: '悬浮按钮', parts: '可拖动的按钮、半隐藏'},
  ],
  列表与数据: [
    {screen: 'KitLists', icon: 'shunxu', name: '分页列表', parts: '分页、骨架、下拉刷新、合计栏'},
    {screen: 'KitSearchLists', icon: 'sousuo', name: '搜索列表', parts: '在服务里搜索、在本地筛选'},
    {screen: 'KitGoods', icon: 'fenlei', name: '商品浏览', parts: '两级分类、排序、分页的商品'},
    {screen: 'KitCart', icon: 'gouwuche', name: '分类与购物车', parts: '分类栏、已选数量、加减商品'},
    {screen: 'KitTable', icon: 'biaodan', name: '表格', parts: '固定列、合计、排序、分组表头、列设置'},
    {screen: 'KitListPage', icon: 'dingdan', name: '完整的列表页', parts: '搜索、门店、日期、筛选、模版、商品'},
    {screen: 'KitCards', icon: 'dingdan', name: '单据卡片', parts: '标题、状态、信息行、勾选'},
    {screen: 'KitRanking', icon: 'shuju', name: '门店排行', parts: '页头的门店切换、排行卡片、环比、分页'},
    {screen: 'KitFigures', icon: 'shuju', name: '指标与进度', parts: '指标卡、进度条、说明气泡、排序'},
  ],
  文件与媒体: [
    {screen: 'KitUploadSheets', icon: 'shangchuan', name: '附件上传', parts: '写一段文字，附上图片和视频'},
    {screen: 'KitFiles', icon: 'fujian', name: '附件与图片', parts: '附件列表、缩略图、大图、文件预览'},
    {screen: 'KitPick', icon: 'xiangji', name: '拍照与选取', parts: '拍照、录像、相册、文件夹'},
    {screen: 'KitScan', icon: 'saoma', name: '扫码', parts: '扫码按钮、条码、二维码、溯源码'},
  ],
  表单: [
    {screen: 'KitLineFields', icon: 'dingdan', name: '单据明细', parts: '采购订单、单价、数量、单位、批次'},
    {screen: 'KitFields', icon: 'bianji-1', name: '表单字段', parts: '表单行、面板、单位、备注、数量、按钮组'},
    {screen: 'KitUnits', icon: 'rili', name: '数量单位与日期', parts: '数量与单位、单位弹窗、日期弹窗'},
    {screen: 'KitFormPickers', icon: 'rili', name: '表单选择', parts: '日期、年月、列表、同事、部门'},
    {screen: 'KitForm', icon: 'biaodan', name: '长表单', parts: '必填、说明、联动、增删行、滚动到错误'},
    {screen: 'KitFormCollection', icon: 'biaodan', name: '表单集合', parts: '几张表单一起检查、读取、填入'},
  ],
  手机功能: [
    {screen: 'KitPrint', icon: 'dayinji', name: '标签打印', parts: '商品标签、打印机的原生模块'},
    {screen: 'KitScale', icon: 'shuju', name: '称重', parts: '网络电子秤的重量、去皮、计价'},
    {screen: 'KitPermissions', icon: 'tishi1', name: '权限', parts: '先说明用途、再向系统申请、前往设置'},
    {screen: 'KitSign', icon: 'dingwei', name: '签名、地图与网页', parts: '手写签名、地图导航、说明网页'},
  ],
}

export default function Kit({navigation, remoteApp}: RemoteScreenProps) {
  const {theme} = useContext(TamoAppProvider)
  return (
    <SamplePage title="组件示例">
      {Object.entries(groups).map(([group, families]) => (
        <Sample key={group} name={group} stacked>
          {families.map(({screen, icon, name, parts}) => (
            <Pressable
              key={screen}
              accessibilityRole="link"
              style={({pressed}) => [styles.family, pressed && styles.pressed]}
              onPress={() => navigation.navigate(`${remoteApp}.${screen}`)}
            >
              <View style={[styles.icon, {backgroundColor: theme?.primary1}]}>
                <TamoIconfontNew name={icon} size={22} color={theme?.primary6} />
              </View>
              <View style={styles.texts}>
                <TamoText font_size_5>{name}</TamoText>
                <TamoText grey_45 font_size_3>
                  {parts}
                </TamoText>
              </View>
              <XIcon name="iconleft" size={16} color={TOKEN.grey_25} />
            </Pressable>
          ))}
        </Sample>
      ))}
    </SamplePage>
  )
}

const styles = StyleSheet.create({
  family: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_3},
  pressed: {opacity: 0.7},
  icon: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TOKEN.border_radius_m,
  },
  texts: {flex: 1, gap: TOKEN.space_1},
})
