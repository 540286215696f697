import {ShadowFooter} from '@tamo/common/components/ShadowFooter'
import {useSend} from '@tamo/core/requests'
import {TamoButton, TamoPrice, TamoText, TamoToast, TOKEN} from '@tamo/tamo'
import {Keyboard, StyleSheet, View} from 'react-native'
import {saveOrder} from './api'
import {orderedLines} from './lines'
import {isAsSent, isCorrected, missingIn, orderToSend, totalOf, useOrder} from './useOrder'

/** The foot of the order: what it comes to, and the button that sends it. */
export function Submit() {
  const drawn = useOrder()
  const {send, sending} = useSend(saveOrder)

  async function submit() {
    // A busy phone hands over what was typed last together with the press, before it is drawn.
    const missing = missingIn(useOrder.getState())
    if (missing) return TamoToast.show(missing)
    // Under the loading overlay, an open keyboard would go on changing what is sent.
    Keyboard.dismiss()
    const order = orderToSend()
    if (!(await send(order))) return
    // Whoever left meanwhile may have gone on: that stays.
    if (isAsSent(order)) order.startNext()
    else if (isCorrected(order)) return TamoToast.show('订单已提交，之后的修改请再次提交')
    TamoToast.show(`订单已提交，见${order.store?.name ?? '该门店'}的“门店补货”`)
  }

  return (
    <ShadowFooter style={styles.foot}>
      <View role="status" aria-label="合计" style={styles.total}>
        <TamoText font_size_2 grey_45>{`共 ${orderedLines(drawn).length} 种商品`}</TamoText>
        <TamoPrice value={totalOf(drawn)} bigSize={20} />
      </View>
      <TamoButton type="primary" disabled={sending} style={styles.button} onPress={submit}>
        提交
      </TamoButton>
    </ShadowFooter>
  )
}

const styles = StyleSheet.create({
  foot: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_3},
  total: {flex: 1},
  button: {width: 120},
})
