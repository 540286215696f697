import {confirm} from '@tamo/common'
import {ShadowFooter} from '@tamo/common/components/ShadowFooter'
import {useSend} from '@tamo/core/requests'
import {TamoButton, TamoPrice, TamoText, TamoToast, TOKEN} from '@tamo/tamo'
import {useIsInView} from '@tamo/theme/floating'
import {Keyboard, StyleSheet, View} from 'react-native'
import {saveOrder} from './api'
import {orderedLines} from './lines'
import {missingIn, totalOf, useOrder} from './useOrder'

/** The foot of the order: what it comes to, and the button that sends it. */
export function Submit() {
  const drawn = useOrder()
  const {isOut, isUnanswered} = drawn
  const {send} = useSend(saveOrder)
  const isInView = useIsInView()

  async function submit() {
    // Under the loading overlay, an open keyboard would go on changing what is sent.
    Keyboard.dismiss()
    // A busy phone hands over what was typed last together with the press, before it is drawn.
    const order = useOrder.getState()
    // It also hands over the press that opened another page, and what is written there belongs to the order.
    if (order.isOut || !isInView()) return
    const missing = missingIn(order)
    if (missing) return TamoToast.show(missing)
    if (await send(order)) TamoToast.show(`订单已提交，见${order.store?.name ?? '该门店'}的“门店补货”`)
  }

  async function writeAnother() {
    const question = {title: '另写一单', text: '已送达的订单会保留，这里填写的内容会清空。'}
    if (await confirm(question)) drawn.startNext()
  }

  return (
    <ShadowFooter style={styles.foot}>
      {isUnanswered ? (
        <View style={styles.row}>
          <TamoText font_size_2 style={styles.rest}>
            没有收到答复，订单可能已经送达。再次提交会取代它。
          </TamoText>
          <TamoButton size="s" type="ghost" disabled={isOut} onPress={writeAnother}>
            另写一单
          </TamoButton>
        </View>
      ) : null}
      <View style={styles.row}>
        <View role="status" aria-label="合计" style={styles.rest}>
          <TamoText font_size_2 grey_45>{`共 ${orderedLines(drawn).length} 种商品`}</TamoText>
          <TamoPrice value={totalOf(drawn)} bigSize={20} />
        </View>
        <TamoButton type="primary" disabled={isOut} style={styles.button} onPress={submit}>
          {(isOut && '提交中') || (isUnanswered ? '再次提交' : '提交')}
        </TamoButton>
      </View>
    </ShadowFooter>
  )
}

const styles = StyleSheet.create({
  foot: {gap: TOKEN.space_3},
  row: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_3},
  rest: {flex: 1},
  button: {width: 120},
})
