/*
 * Gathers the panels, dialogs and menus that open over a page, one group to a component. Each
 * group keeps its own open state, so opening something in one group does not render the others
 * again. Mostly a button sets a flag, the flag goes down as the visible prop, and the overlay's
 * close callback clears it. The ActionSheet and popover samples differ: they wrap or receive their
 * trigger and hold no open flag here. Choices end up either in a note or in a toast.
 */
import {
  ActionSheetSelect,
  BottomUp,
  ProModal,
  SafeBottom,
  SlideUpView,
  XDropdown,
  XIcon,
  XPopover,
  XText,
} from '@tamo/common'
import {ActionSheet} from '@tamo/common/components/ActionSheet'
import {TamoButton, TamoInput, TamoPopover, TamoPopup, TamoText, TamoTextArea, TamoToast, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

/**
 * Each text is wrapped as an object with a label, the item shape the sheet's callbacks read. The
 * last text is far longer than the rest, to show how a row deals with it.
 */
const reasons = ['商品破损', '数量不符', '临近保质期', '包装被打开，并且外箱的封条与送货单上登记的编号不一致'].map(
  label => ({label}),
)

/**
 * Thirty rows, numbered from 1: place 0 gives “1 号货架” and place 29 gives “30 号货架”.
 */
const shelves = Array.from({length: 30}, (_, place) => ({label: `${place + 1} 号货架`}))

export default function KitSheets() {
  return (
    <SamplePage title="面板与菜单">
      <Sheets />
      <Lists />
      <Popups />
      <Menus />
      <Layers />
    </SamplePage>
  )
}

/**
 * Each key is passed to BottomUp as its type and each value is the button's label. An entry added
 * here gets both a button and a sheet, because Sheets maps over this object twice.
 */
const sheetTypes = {modal: '窗口', portal: '浮层'} as const
type SheetType = keyof typeof sheetTypes

/**
 * One BottomUp is mounted for each type, and a sheet is visible while the state equals its own
 * key. At most one can therefore be open, and clearing the state closes whichever it is. With type
 * at 'portal', the modal sheet gets false and the portal sheet true. The full-screen window has a
 * flag of its own because it is not one of these types.
 */
function Sheets() {
  const [type, setType] = useState<SheetType>()
  const [full, setFull] = useState(false)
  const close = () => setType(undefined)
  return (
    <Sample name="BottomUp · ProModal">
      {Object.entries(sheetTypes).map(([value, name]) => (
        <TamoButton key={value} size="m" onPress={() => setType(value as SheetType)}>
          {name}
        </TamoButton>
      ))}
      <TamoButton size="m" onPress={() => setFull(true)}>
        全屏
      </TamoButton>
      {Object.keys(sheetTypes).map(value => (
        <BottomUp
          key={value}
          type={value as SheetType}
          isVisible={type === value}
          onBackdropPress={close}
          percent={0.4}
          adaptKeyboard
        >
          <View style={styles.sheet}>
            <XText size16 medium>
              修改数量
            </XText>
            <TamoInput placeholder="请输入数量" keyboardType="numeric" />
            <TamoButton type="primary" onPress={close}>
              完成
            </TamoButton>
          </View>
        </BottomUp>
      ))}
      <ProModal visible={full} animationType="slide" onRequestClose={() => setFull(false)}>
        <View style={styles.full}>
          <XText size16>全屏窗口，带有水印</XText>
          <TamoButton type="primary" onPress={() => setFull(false)}>
            关闭
          </TamoButton>
          <SafeBottom />
        </View>
      </ProModal>
    </Sample>
  )
}

/**
 * The first sheet is controlled from here: it gets the open flag with its setter, and the selected
 * row is found by comparing labels, so labels in the list must be unique. The two ActionSheets
 * take their trigger as children and report the chosen item in a toast, without keeping it.
 */
function Lists() {
  const [open, setOpen] = useState(false)
  const [reason, setReason] = useState(reasons[0])
  return (
    <Sample name="ActionSheetSelect · ActionSheet" note={`已选：${reason.label}`}>
      <TamoButton size="m" onPress={() => setOpen(true)}>
        选择原因
      </TamoButton>
      <ActionSheetSelect
        visible={open}
        setVisible={setOpen}
        title="退货原因"
        percent={0.4}
        lists={reasons}
        selected={item => item.label === reason.label}
        onChange={item => setReason(item)}
      />
      <ActionSheet
        lists={[{label: '拍照'}, {label: '从相册选择'}]}
        hiddenHeader
        showCancel
        showSafeBottom
        onChange={item => TamoToast.show(item.label)}
      >
        <View style={styles.trigger}>
          <XIcon name="camera" size={18} />
          <XText>上传照片</XText>
        </View>
      </ActionSheet>
      <ActionSheet lists={shelves} title="货架" showSafeBottom onChange={item => TamoToast.show(item.label)}>
        <View style={styles.trigger}>
          <XText>选择货架</XText>
        </View>
      </ActionSheet>
    </Sample>
  )
}

/**
 * All keys but 'half' are passed on as the popup's position. 'half' is a key of this page alone
 * and is turned into 'right' together with the horizontal flag.
 */
const positions = {bottom: '下方', top: '上方', left: '左侧', right: '右侧', half: '右半屏'} as const

function Popups() {
  // Undefined means closed. The popup's visibility comes from this value and its placement from
  // the next one.
  const [position, setPosition] = useState<keyof typeof positions>()
  // Keeps the side after closing. Closing from 'left' sets position to undefined while this stays
  // 'left', so the popup keeps its placement and width on the way out. Reading the side from
  // position instead would leave it without one at that moment.
  const [last, setLast] = useState<keyof typeof positions>('bottom')
  const [store, setStore] = useState('')
  const [remark, setRemark] = useState('')
  const close = () => setPosition(undefined)
  // Empties both fields but leaves the popup open. The texts live in this component and not in the
  // popup, so closing and opening it again brings back what was typed.
  const clear = () => {
    setStore('')
    setRemark('')
  }
  const reset = (
    <Pressable role="button" hitSlop={12} onPress={clear}>
      <TamoText>重置</TamoText>
    </Pressable>
  )
  // Only the plain side positions get the fixed width of 280. 'half' is left out although it also
  // opens on the right, so its width is up to the popup.
  const isSide = last === 'left' || last === 'right'
  return (
    <Sample name="TamoPopup">
      {Object.entries(positions).map(([value, name]) => (
        <TamoButton
          key={value}
          size="m"
          onPress={() => {
            // Both updates come from one press and React batches them, so the popup becomes
            // visible with its new side already set.
            setLast(value as keyof typeof positions)
            setPosition(value as keyof typeof positions)
          }}
        >
          {name}
        </TamoButton>
      ))}
      <TamoPopup
        visible={Boolean(position)}
        position={last === 'half' ? 'right' : last}
        horizontal={last === 'half'}
        onClose={close}
        style={isSide ? styles.sidePopup : undefined}
      >
        <TamoPopup.Header title="筛选条件" leftExtra={reset} onClose={close} />
        <View style={styles.popup}>
          <TamoText grey_7>按门店、时间和状态筛选订单。</TamoText>
          <TamoInput placeholder="门店名称" value={store} onChange={setStore} />
          <TamoTextArea placeholder="备注" value={remark} onChange={setRemark} />
          <TamoButton type="primary" onPress={close}>
            确定
          </TamoButton>
        </View>
        <TamoPopup.KeyboardShim />
      </TamoPopup>
    </Sample>
  )
}

/**
 * Both menus end in the same toast, but by different ways: TamoPopover hands the value of the
 * chosen entry to onSelect, while each XPopover field carries its own onPress. 删除 is disabled to
 * show that state beside the usable entries.
 */
function Menus() {
  const choose = (text: string) => TamoToast.show(text)
  return (
    <Sample name="TamoPopover · XPopover">
      <TamoPopover
        onSelect={choose}
        content={['编辑', '复制', '删除'].map(text => (
          <TamoPopover.Text key={text} value={text} disabled={text === '删除'}>
            {text}
          </TamoPopover.Text>
        ))}
      >
        <View style={styles.trigger}>
          <XText>更多操作</XText>
          <XIcon name="arrow_up" size={12} style={styles.down} />
        </View>
      </TamoPopover>
      <XPopover
        accessibilityLabel="更多"
        btn={<XIcon name="more" size={24} />}
        field={['打印', '分享', '导出'].map(text => ({text, onPress: () => choose(text)}))}
      />
    </Sample>
  )
}

/**
 * Three overlays, each inside a box of fixed height that clips its content, so what is drawn
 * within the box cannot spill onto the rest of the page. The dropdown starts 40 below the top,
 * which leaves room for the button that toggles it. The sliding view begins shown, and its
 * button's label follows the flag.
 */
function Layers() {
  const [open, setOpen] = useState(false)
  const [sheet, setSheet] = useState(false)
  const [sliding, setSliding] = useState(true)
  return (
    <Sample name="XDropdown · BottomUp · SlideUpView" note="只盖住所在的区域" stacked>
      <View style={styles.area}>
        <TamoButton size="m" onPress={() => setOpen(!open)}>
          全部状态
        </TamoButton>
        <XDropdown isShow={open} setIsShow={setOpen} top={40}>
          <View style={styles.options}>
            {['待收货', '已完成'].map(text => (
              <XText key={text} onPress={() => setOpen(false)}>
                {text}
              </XText>
            ))}
          </View>
        </XDropdown>
      </View>
      <View style={styles.area}>
        <TamoButton size="m" onPress={() => setSheet(true)}>
          页面内面板
        </TamoButton>
        <BottomUp type="view" isVisible={sheet} bottomHeight={80} onBackdropPress={() => setSheet(false)}>
          <XText>点击上方空白处关闭</XText>
        </BottomUp>
      </View>
      <View style={styles.area}>
        <TamoButton size="m" onPress={() => setSliding(!sliding)}>
          {sliding ? '收起' : '滑入'}
        </TamoButton>
        <SlideUpView isVisible={sliding}>
          <View style={styles.sliding}>
            <XText primary>从下方滑入</XText>
          </View>
        </SlideUpView>
      </View>
    </Sample>
  )
}

const styles = StyleSheet.create({
  sheet: {gap: TOKEN.space_4},
  full: {flex: 1, justifyContent: 'center', padding: TOKEN.space_6, gap: TOKEN.space_4, backgroundColor: '#fff'},
  trigger: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: TOKEN.space_1,
    height: 32,
    paddingHorizontal: TOKEN.space_3,
    borderRadius: 16,
    backgroundColor: TOKEN.grey_05,
  },
  down: {transform: [{rotate: '180deg'}]},
  // Gives way, and so does the longest text in it.
  popup: {flexShrink: 1, padding: TOKEN.space_4, gap: TOKEN.space_4},
  sidePopup: {width: 280},
  area: {height: 160, overflow: 'hidden', borderRadius: TOKEN.border_radius_m, backgroundColor: TOKEN.low_bg},
  options: {padding: TOKEN.space_3, gap: TOKEN.space_3, backgroundColor: '#fff'},
  sliding: {padding: TOKEN.space_4, alignItems: 'center', backgroundColor: TOKEN.primary_1},
})
