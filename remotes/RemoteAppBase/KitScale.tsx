/*
 * Shows the live state of a scale and offers its operations, all through the global hook
 * useMtArivaScale. The hook's values drive the display, and the rest of what it returns, gathered
 * in scale, supplies the buttons. While the scale is initialized but not ready, a button leads to
 * the connection screen.
 */
import {TamoButton, TamoText} from '@tamo/tamo'
import type {RemoteScreenProps} from '../types'
import {Sample, SamplePage} from './Sample'

export default function KitScale({navigation}: RemoteScreenProps) {
  const {isReady, isInitialized, weightData, error, ErrorCodes, ...scale} = globalThis.useMtArivaScale()
  // Weight data counts as a reading just while the scale is ready; otherwise the page shows "--"
  // and no tare or price.
  const reading = isReady ? weightData : undefined
  // Built inside the component because the codes used as keys come from the hook.
  const troubles: Record<number, string> = {
    [ErrorCodes.WEIGHT_UNDERLOAD_ERROR]: '欠载，请置零或清除皮重',
    [ErrorCodes.WEIGHT_OVER_LOAD_ERROR]: '超载，请取下部分商品',
  }
  // An error from the hook takes precedence over the status. A status without an entry in troubles
  // gives undefined, and no red line appears.
  const trouble = error ?? (reading && troubles[reading.status])
  const operations = {
    去皮: scale.tare,
    清除皮重: scale.clearTare,
    置零: scale.zero,
    '皮重 0.05': () => scale.setTare(0.05),
    '单价 12.80': () => scale.setPrice(12.8),
  }

  // The buttons call operation() without arguments, which keeps the press event from reaching
  // tare, clearTare and zero as a parameter.
  return (
    <SamplePage title="称重">
      <Sample name="useMtArivaScale · 重量" note={isReady ? '电子秤已连接' : '电子秤未连接'} stacked>
        <TamoText semiBold style={{fontSize: 40, lineHeight: 48, textAlign: 'center'}}>
          {reading?.weight.toFixed(3) ?? '--'} kg
        </TamoText>
        {reading ? (
          <TamoText grey_45 style={{textAlign: 'center'}}>
            皮重 {reading.tare.toFixed(3)} · 单价 {reading.unitPrice.toFixed(2)} · 金额 {reading.totalPrice.toFixed(2)}
          </TamoText>
        ) : null}
        {trouble ? <TamoText red_10>{trouble}</TamoText> : null}
        {isInitialized && !isReady ? (
          <TamoButton type="primary" onPress={() => navigation.navigate('ArivaSaid')}>
            连接电子秤
          </TamoButton>
        ) : null}
      </Sample>
      <Sample name="useMtArivaScale · 操作" note="没有连接时，每个操作都答复失败">
        {Object.entries(operations).map(([name, operation]) => (
          <TamoButton key={name} size="s" onPress={() => operation()}>
            {name}
          </TamoButton>
        ))}
      </Sample>
    </SamplePage>
  )
}
