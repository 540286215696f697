/*
 * Lets a tester check or request each permission through the global PermissionManager and read the
 * answer beside its name. Each row keeps its own answer and busy flag, so one row's wait does not
 * block the others. A separate button resets the agreements and reports the outcome in a text of
 * its own, leaving the rows' answers as they were.
 */
import {TamoButton, TamoText, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Sample, SamplePage} from './Sample'

const names = {
  location: '位置',
  camera: '相机',
  photo: '相册',
  bluetooth: '蓝牙',
  storage: '存储',
  microphone: '麦克风',
}

/**
 * Derived from the keys of names, so a new entry there widens the type and also adds a row to the
 * page.
 */
type PermissionType = keyof typeof names

function PermissionRow({type}: {type: PermissionType}) {
  const [told, setTold] = useState('尚未检查')
  const [busy, setBusy] = useState(false)

  // Takes a promise that is already running. A rejection is turned into a text within then, so the
  // await does not throw and the line that enables both buttons again is reached.
  async function tell(answer: Promise<boolean>, yes: string, no: string) {
    setBusy(true)
    setTold(
      await answer.then(
        granted => (granted ? yes : no),
        () => '没有得到答复',
      ),
    )
    setBusy(false)
  }
  const check = () => tell(PermissionManager.checkPermission(type), '已允许', '未允许')
  const request = () => tell(PermissionManager.requestPermission(type), '申请通过', '申请未通过')

  return (
    <View role="group" aria-label={names[type]} style={styles.row}>
      <View style={styles.texts}>
        <TamoText font_size_5>{names[type]}</TamoText>
        <TamoText grey_45 font_size_3>
          {told}
        </TamoText>
      </View>
      <TamoButton size="s" disabled={busy} onPress={check}>
        检查
      </TamoButton>
      <TamoButton size="s" type="primary" disabled={busy} onPress={request}>
        申请
      </TamoButton>
    </View>
  )
}

export default function KitPermissions() {
  const [told, setTold] = useState('')
  // Both outcomes are handled in the one then, so a failed reset ends in a message and not in an
  // unhandled rejection.
  const reset = () =>
    PermissionManager.resetAllPermissionAgreements().then(
      () => setTold('下次申请会重新说明用途'),
      () => setTold('重置失败'),
    )
  return (
    <SamplePage title="权限">
      <Sample name="PermissionManager" note="先说明用途，再由系统询问；不再询问时去设置" stacked>
        {(Object.keys(names) as PermissionType[]).map(type => (
          <PermissionRow key={type} type={type} />
        ))}
      </Sample>
      <Sample name="已同意的说明" note="同意过的不再显示，直到重置或退出登录">
        <TamoButton onPress={reset}>全部重置</TamoButton>
        <TamoText grey_45>{told}</TamoText>
      </Sample>
    </SamplePage>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_2},
  texts: {flex: 1, gap: TOKEN.space_1},
})
