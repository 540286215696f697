/*
 * Loads one receipt by its `fid` and lets the person enter what has arrived of each line, or only
 * read it once it is received. `ReceiptForm` begins with the loaded lines and keeps the changes to
 * itself until `save` sends them all together. Until that has worked, leaving the page is held
 * back: with a question when something was changed, and without one while the answer is due.
 */
import {useNavigation, usePreventRemove, useRoute} from '@react-navigation/native'
import {confirm, PageBody, PageWrapper} from '@tamo/common'
import {ShadowFooter} from '@tamo/common/components/ShadowFooter'
import {closePage} from '@tamo/core/navigation'
import {useLoad, useSend} from '@tamo/core/requests'
import {textIn} from '@tamo/core/utilities'
import {TamoButton, TamoNumberInputPro, TamoText, TamoToast, TOKEN} from '@tamo/tamo'
import {useSteps} from '@tamo/tamo/held'
import {useRef, useState} from 'react'
import {Keyboard, ScrollView, StyleSheet, View} from 'react-native'
import type {RemoteScreenProps} from '../types'
import {type Receipt, readReceipt, saveReceipt} from './PurchaseReceive/api'

export default function PurchaseReceiveDetail({route}: RemoteScreenProps) {
  const load = useLoad(readReceipt, {fid: route.params?.fid})
  return (
    <PageWrapper title="采购收货单详情" theme="light-content">
      <PageBody load={load} isEmpty={({lines}) => !lines.length}>
        {receipt => <ReceiptForm receipt={receipt} />}
      </PageBody>
    </PageWrapper>
  )
}

/**
 * Apart from the loading, so that its state can begin with a receipt that is there. The initial
 * value counts only once: another `receipt` later on would not replace the lines.
 */
function ReceiptForm({receipt}: {receipt: Receipt}) {
  const navigation = useNavigation()
  const route = useRoute()
  const [lines, setLines] = useState(receipt.lines)
  const [latest, change] = useSteps(lines, setLines)
  const isReceived = receipt.state === 'RECEIVED'
  const {send, sending} = useSend(saveReceipt)
  // A ref, since the page closes right after it is set. A state would reach the handler below only
  // with the next drawing, and the person would be asked about lines that are already saved.
  const saved = useRef(false)

  const question = {title: '放弃修改', text: '实收数量还没有保存，确定离开吗？'}
  // Compares the arrays themselves. Each change makes a new one, so typing a figure and then the
  // old one again still counts as a change.
  usePreventRemove(sending || lines !== receipt.lines, async ({data}) => {
    // While sending, the way out is simply dropped. Otherwise the very action that was held back
    // goes on, be it a step back or the closing after a save.
    if (saved.current || (!sending && (await confirm(question)))) navigation.dispatch(data.action)
  })

  async function save() {
    // The newest lines, even if the last figure has not been drawn yet; the outer `lines` could
    // lack it.
    const lines = latest.current
    // A 0 is a number and passes, while a field that nobody filled is undefined and does not.
    if (lines.some(line => typeof line.received !== 'number')) return TamoToast.show('请填写所有商品的实收数量')
    // Under the loading overlay, an open keyboard would go on typing what nobody saves.
    Keyboard.dismiss()
    // If it fails, the figures stay in the form and leaving still asks.
    if (!(await send({...receipt, lines}))) return
    saved.current = true
    TamoToast.show('已收货')
    // A notice may have opened another page over this one, which stays.
    closePage({navigation, route})
  }

  // A received receipt has neither fields nor a button, so its lines stay the loaded ones and it
  // closes without a question. Otherwise each field changes the lines as they are by then, not as
  // drawn, so that quick entries in two fields are both kept.
  return (
    <>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <TamoText grey_45>{[receipt.fid, receipt.supplier_name].filter(Boolean).join(' · ')}</TamoText>
        {lines.map(line => (
          <View key={line.item_id} style={styles.line}>
            <View style={styles.texts}>
              <TamoText font_size_4>{line.name}</TamoText>
              <TamoText font_size_2 grey_45>{`应收 ${line.quantity} ${textIn(line.unit)}`}</TamoText>
            </View>
            {isReceived ? (
              <TamoText font_size_4>{`实收 ${line.received ?? 0} ${textIn(line.unit)}`}</TamoText>
            ) : (
              <TamoNumberInputPro
                accessibilityLabel={`${line.name} 实收数量`}
                min={0}
                width={130}
                backgroundColor={TOKEN.grey_05}
                value={line.received}
                onChange={received =>
                  change(lines => lines.map(each => (each.item_id === line.item_id ? {...each, received} : each)))
                }
              />
            )}
          </View>
        ))}
      </ScrollView>
      {isReceived ? null : (
        <ShadowFooter>
          <TamoButton type="primary" disabled={sending} onPress={save}>
            保存
          </TamoButton>
        </ShadowFooter>
      )}
    </>
  )
}

/**
 * The texts take the room that is left, so a long name wraps instead of pushing the field out.
 */
const styles = StyleSheet.create({
  page: {padding: TOKEN.space_3, gap: TOKEN.space_3},
  line: {flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14, borderRadius: 12, backgroundColor: '#fff'},
  texts: {flex: 1, gap: TOKEN.space_1},
})
