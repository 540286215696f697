/*
 * A sample page for everything that appears over a page or tells of progress. The samples work in
 * two ways: alerts, toasts and the loading overlay are started by a call and need no state here,
 * while the windows are elements that the page shows and hides through a flag. Each group with
 * state of its own is a separate component, so opening a window or closing a notice redraws that
 * group and not the whole page.
 */
import {confirm, Overlay, XAlert, XAlertTop, XLoading, XModal, XText} from '@tamo/common'
import {$alert} from '@tamo/common/components/Alert'
import {$modalAlert} from '@tamo/common/components/ModalAlert'
import {$modalAlert as $wideAlert} from '@tamo/common/components/ModalAlertWide'
import {TamoAlert} from '@tamo/common/components/TamoAlert'
import {XNewModal} from '@tamo/common/components/XNewModal'
import {emit} from '@tamo/phone/events'
import {TamoButton, TamoModal, TamoNoticeBar, TamoText, TamoToast, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {FlatList, StyleSheet, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

const notice = '本店今晚 22:00 至次日 6:00 进行系统升级，期间无法提交订货单，请提前完成当天的订货与盘点。'
/**
 * The labels count from 1, so place 0 becomes `1 号货架` and the last is 300. They are all different,
 * as the rows of a long list for the window at the end of `Windows`.
 */
const shelves = Array.from({length: 300}, (_, place) => `${place + 1} 号货架`)

export default function KitAlerts() {
  // `confirm` gives a promise of the answer, so its sample can wait for it and pick the toast by
  // it; `$modalAlert` takes a function to run on agreement instead. The alert opened from within
  // that function follows the first one, unlike two that are opened in one go.
  return (
    <SamplePage title="弹窗与提示">
      <Sample name="确认框" note="点一次只会出现一个；按钮里可以再打开一个">
        <Open
          name="确认"
          onPress={() => $modalAlert('提交订单', '确定提交这张订货单吗？', () => TamoToast.show('已提交'))}
        />
        <Open
          name="等待回答"
          onPress={async () =>
            TamoToast.show((await confirm({title: '作废单据', text: '确定作废吗？'})) ? '已作废' : '没有作废')
          }
        />
        <Open name="长文字" onPress={() => $modalAlert('系统升级', notice, undefined, undefined, '', '知道了', true)} />
        <Open
          name="带关闭"
          onPress={() => $alert('退出登录', '退出后需要重新登录。', undefined, undefined, '取消', '退出', true)}
        />
        <Open name="业务提示" onPress={() => TamoAlert('提示', '库存不足，请修改数量。')} />
        <Open
          name="同时两个"
          onPress={() => {
            // Both calls run in the same press, so the second comes while the first is still up.
            // The first stays and the second is dropped, not queued.
            $modalAlert('第一个', '先到的留下。')
            $modalAlert('第二个', '后到的不会出现。')
          }}
        />
        <Open
          name="接着一个"
          onPress={() => $modalAlert('删除商品', '确定删除吗？', () => $modalAlert('已删除', '可以在回收站找回。'))}
        />
      </Sample>
      <WideAlerts />
      <Windows />
      <Sample name="TamoToast" note="新的替换旧的">
        <Open name="上方" onPress={() => TamoToast.show('已保存', {position: TamoToast.positions.TOP})} />
        <Open name="中间" onPress={() => TamoToast.show('扫码成功')} />
        <Open name="下方" onPress={() => TamoToast.show(notice, {position: TamoToast.positions.BOTTOM})} />
      </Sample>
      <Notices />
      <Loadings />
    </SamplePage>
  )
}

/**
 * The button that starts a sample. What `onPress` returns is ignored, so an async function may be
 * passed too.
 */
function Open({name, onPress}: {name: string; onPress: () => void}) {
  return (
    <TamoButton size="m" onPress={onPress}>
      {name}
    </TamoButton>
  )
}

/**
 * The text can be an element as well as a string. With both button labels empty there is nothing
 * to press, so the second sample is closed by a tap beside it.
 */
function WideAlerts() {
  return (
    <Sample name="宽确认框" note="登录时使用；没有按钮的点空白处关闭">
      <Open name="设备已满" onPress={() => $wideAlert('提示', '登录设备已达上限，是否继续登录？')} />
      <Open
        name="没有按钮"
        onPress={() => $wideAlert('提示', <Message text={notice} />, undefined, undefined, '', '', false)}
      />
    </Sample>
  )
}

/**
 * One name for each window in `Windows`. A new window needs a name here, an entry in `openers` and
 * an element that compares `shown` with it.
 */
type Shown = 'alert' | 'top' | 'modal' | 'large' | 'new' | 'overlay' | 'tamo' | 'long' | 'list'

function Windows() {
  // A single value for all windows, so at most one is open, and `undefined` means none. With a
  // flag for each, two could lie over one another.
  const [shown, setShown] = useState<Shown>()
  const close = () => setShown(undefined)
  // The pairs are typed, so a name that is not in `Shown` doesn't compile. The order is that of
  // the buttons.
  const openers: [Shown, string][] = [
    ['alert', 'XAlert'],
    ['top', 'XAlertTop'],
    ['modal', 'XModal'],
    ['large', 'XModal 大'],
    ['new', 'XNewModal'],
    ['overlay', 'Overlay'],
    ['tamo', 'TamoModal'],
    ['long', 'TamoModal 长'],
    ['list', 'TamoModal 列表'],
  ]
  // The windows stay in the tree and are told by their flag whether to show. None closes by
  // itself: each handler given here has to call `close`, or the window would stay. They differ in
  // the ways out that they get: the overlay only a tap beside it, the small `XModal` only its
  // confirm button, and the long `TamoModal` only `onClose`. The list scrolls inside a body of
  // fixed height, so the button below it stays in reach.
  return (
    <Sample name="窗口" note="由页面打开和关闭">
      {openers.map(([window, name]) => (
        <Open key={window} name={name} onPress={() => setShown(window)} />
      ))}
      <XAlert show={shown === 'alert'} closeable showClose title="选择配送时间" onClose={close} onConfirm={close}>
        <Message text="今天 18:00 前下单，明天上午送达。" />
      </XAlert>
      <XAlert show={shown === 'top'} closeable showCancelBtn={false} showHeight={false} onClose={close}>
        <XAlertTop title="到货通知" />
        <Message text="您订购的 12 箱鲜牛奶已到店。" />
      </XAlert>
      <XModal show={shown === 'modal'} onConfirm={close}>
        <Message text="请先完成昨天的盘点。" />
      </XModal>
      <XModal show={shown === 'large'} size="lg" onCancel={close} onConfirm={close}>
        <Message text={notice} />
      </XModal>
      <XNewModal show={shown === 'new'} type="calendar" onCancel={close} onConfirm={close}>
        <Message text="生产日期是今天吗？" />
      </XNewModal>
      <Overlay isVisible={shown === 'overlay'} onBackdropPress={close}>
        <Message text="点击空白处关闭" />
      </Overlay>
      <TamoModal isVisible={shown === 'tamo'} title="修改备注" onClose={close} onBackdropPress={close}>
        <TamoText grey_7 font_size_4 style={styles.centred}>
          备注会打印在小票上。
        </TamoText>
        <TamoButton type="primary" style={styles.after} onPress={close}>
          知道了
        </TamoButton>
      </TamoModal>
      <TamoModal isVisible={shown === 'long'} title="升级须知" onClose={close}>
        <TamoText grey_7 font_size_4>
          {notice.repeat(20)}
        </TamoText>
      </TamoModal>
      <TamoModal isVisible={shown === 'list'} title="待盘点货架" bodyStyle={styles.tall} onClose={close}>
        <FlatList data={shelves} renderItem={({item}) => <Message text={item} />} />
        <TamoButton type="primary" style={styles.after} onPress={close}>
          开始盘点
        </TamoButton>
      </TamoModal>
    </Sample>
  )
}

/**
 * Centred text with space around it, for windows that are given bare content. It also serves as
 * the row of the shelf list.
 */
function Message({text}: {text: string}) {
  return (
    <View style={styles.message}>
      <XText style={styles.centred}>{text}</XText>
    </View>
  )
}

/**
 * Three forms of the bar: the whole message, one line that can be pressed, and one that can be
 * closed.
 */
function Notices() {
  // The bar only reports that it was closed; this state takes it away, until the page is opened
  // anew.
  const [closed, setClosed] = useState(false)
  return (
    <Sample name="TamoNoticeBar" stacked>
      <TamoNoticeBar message={notice} />
      <TamoNoticeBar message={notice} numberOfLines={1} onPress={() => TamoToast.show('查看公告')} />
      {closed ? null : <TamoNoticeBar message="盘点还没有提交" onClose={() => setClosed(true)} />}
    </Sample>
  )
}

function Loadings() {
  // Imitates a slow save. The overlay covers the whole app and is reached by an event, so nothing
  // on this page draws it.
  const save = () => {
    emit('loadingOverlay', true)
    // The timer isn't tied to the page: someone who leaves within the 1.5 seconds still gets the
    // overlay taken off, which nothing else here would do.
    setTimeout(() => {
      // Every `true` needs its `false`. It goes before the toast, so that the overlay is told to
      // leave first.
      emit('loadingOverlay', false)
      TamoToast.show('保存成功')
    }, 1500)
  }
  return (
    <Sample name="加载中" note="整个应用，或者只盖住一块" stacked>
      <TamoButton type="primary" size="m" onPress={save}>
        慢速保存
      </TamoButton>
      <View style={styles.loading}>
        <XLoading loading text="正在加载" />
      </View>
    </Sample>
  )
}

/**
 * `tall` bounds the body around the list, which a `FlatList` needs in order to scroll and to draw
 * only part of its 300 rows. `loading` gives the spinner a block to cover, as the view around it
 * has no other content.
 */
const styles = StyleSheet.create({
  message: {padding: TOKEN.space_4},
  centred: {textAlign: 'center', lineHeight: 22},
  after: {marginTop: TOKEN.space_5},
  tall: {height: 400},
  loading: {height: 160},
})
