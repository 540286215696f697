/*
 * Compares three ways of scanning a code and shows each result as JSON. The button variant reports
 * through a callback, the isEvent variant is shown beside whatever arrives as the device event
 * onEvent, and the third is a scanner the page opens itself. Two components carry the name
 * TamoScanCode, so the one driven by show is imported as Scanner. Each way has its own state.
 */
import {useFocusEffect} from '@react-navigation/native'
import {TamoScanCode as Scanner} from '@tamo/common/components/TamoScanCode'
import {TamoScanCode} from '@tamo/common/widgets'
import {TamoButton, TamoText, TOKEN} from '@tamo/tamo'
import {useCallback, useState} from 'react'
import {DeviceEventEmitter, StyleSheet} from 'react-native'
import {Sample, SamplePage} from './Sample'

/**
 * An undefined value, as before the first scan, is shown as 无.
 */
const Result = ({name, value}: {name: string; value?: object}) => (
  <TamoText grey_45 style={styles.result}>
    {name}：{value ? JSON.stringify(value) : '无'}
  </TamoText>
)

export default function KitScan() {
  const [fromButton, setFromButton] = useState<object>()
  const [event, setEvent] = useState<object>()
  const [fromScanner, setFromScanner] = useState<object>()
  const [show, setShow] = useState(false)
  // A page that lies over this one takes the codes itself.
  useFocusEffect(
    useCallback(() => {
      // Listening starts when the page gains focus and ends when it loses it. The empty dependency
      // list keeps the callback the same between renders; without it, each render in focus would
      // remove the listener and add it again.
      const subscription = DeviceEventEmitter.addListener('onEvent', setEvent)
      return () => subscription.remove()
    }, []),
  )

  // Scanner stays in the tree and gets setShow, so it can close itself as well as be opened by the
  // button.
  return (
    <SamplePage title="扫码">
      <Sample name="TamoScanCode · 按钮" note="溯源码还会给出门店">
        <TamoScanCode style={styles.icon} setBarCodes={setFromButton} />
        <Result name="结果" value={fromButton} />
      </Sample>
      <Sample name="TamoScanCode · isEvent" note="和扫码枪发出同一个事件">
        <TamoScanCode isEvent color="#1D2129" style={styles.icon} />
        <Result name="事件" value={event} />
      </Sample>
      <Sample name="TamoScanCode · 由页面打开" note="读不出的溯源码不算，继续扫" stacked>
        <TamoButton type="primary" onPress={() => setShow(true)}>
          打开相机
        </TamoButton>
        <Result name="结果" value={fromScanner} />
        <Scanner show={show} setShow={setShow} setBarCodes={setFromScanner} />
      </Sample>
    </SamplePage>
  )
}

const styles = StyleSheet.create({
  icon: {padding: 10, borderRadius: TOKEN.border_radius_m, backgroundColor: TOKEN.bg},
  result: {flexGrow: 1, width: '75%'},
})
