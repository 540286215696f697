/*
 * Prints a sample goods label on the Bluetooth printer held in the blueSetting store. The store
 * gives the connected printer, its family number and the function that lays the goods out as print
 * steps. On a press, print passes its guards, builds the steps from the typed name, and hands them
 * to the family's native module, after a status query where the family has one. Each way out
 * leaves its message in result.
 */
import {whichPhone} from '@tamo/phone/device'
import {TamoButton, TamoInput, TamoText, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {NativeModules, StyleSheet, View} from 'react-native'
import {type StoreApi, useStore} from 'zustand'
import type {RemoteScreenProps} from '../types'
import {Sample, SamplePage} from './Sample'

type BlueSetting = {connectItem: {name?: string}; printType: number; customizeSetting(goods: object): object[]}

/** By family: the native module, and the statuses on which it prints. 佳博 has none, and tells only of failures. */
const families = [
  {module: 'PrintFunction', ready: [0, 8]},
  {module: 'GPrintFunction'},
  {module: 'ZiCoxPrintFunc', ready: [0, -1]},
  {module: 'SnbcPrintFunc', ready: [1, '1']},
]

/**
 * The item name is left out here, since print adds the one typed on the page.
 */
const goods = {
  item_spec: '250ml*24盒',
  date_in_type: 1,
  producing_date: '2026-12-20',
  fid: 'PS2612260018',
  print_by: '李娜',
  total_quantity: 36,
  quantity: 12,
  balance_quantity: 24,
  client_name: '深圳南山科技园店',
  storage_name: '华南常温仓',
  qr_code: {fid: 'PS2612260018', item_id: 1024},
}

export default function KitPrint({navigation}: RemoteScreenProps) {
  const {connectItem, printType, customizeSetting} = useStore(__TAMO_STORES__.blueSetting as StoreApi<BlueSetting>)
  const [name, setName] = useState('高钙纯牛奶（整箱）')
  const [result, setResult] = useState('')

  function print() {
    if (whichPhone() === 'ios') return setResult('ios暂不支持蓝牙打印')
    // The order of families is part of the contract, because printType is an index into it: 1
    // picks GPrintFunction, 3 picks SnbcPrintFunc.
    const {module, ready} = families[printType]
    const printer = NativeModules[module]
    if (!connectItem.name || !printer) return setResult('请先设置蓝牙打印机')
    const failed = () => setResult('没有打印，请检查打印机的连接、纸张和上盖')
    const steps = customizeSetting({...goods, item_name: name})
    // The number of arguments reaching the native method differs by family: steps alone after a
    // status query, steps and a failure callback otherwise. The message is set before the call so
    // that a later failure can replace it.
    function send(...onFail: (() => void)[]) {
      setResult('已发送到打印机')
      printer.printPage_customize(steps, ...onFail)
    }
    // The comparison is strict, so a family that may answer 1 or '1' must list both.
    if (ready) printer.printStatus((code: never) => (ready.includes(code) ? send() : failed()))
    else send(failed)
  }

  return (
    <SamplePage title="标签打印">
      <Sample name="blueSetting" note="宿主记着的打印机" stacked>
        <TamoText>{connectItem.name ?? '未连接打印机'}</TamoText>
        <TamoButton onPress={() => navigation.navigate('LabelPrintPage')}>打印机设置</TamoButton>
      </Sample>
      <Sample name="customizeSetting" note="排好商品标签，交给打印机的原生模块；长名称会分行" stacked>
        <View style={styles.box}>
          <TamoInput placeholder="商品名称" value={name} onChange={setName} />
        </View>
        <TamoButton type="primary" onPress={print}>
          打印商品标签
        </TamoButton>
        {result ? <TamoText grey_45>{result}</TamoText> : null}
      </Sample>
    </SamplePage>
  )
}

const styles = StyleSheet.create({
  box: {padding: TOKEN.space_3, borderRadius: TOKEN.border_radius_s, backgroundColor: TOKEN.grey_1},
})
