/*
 * Shows sliders with one value and with a range, first controlled by state, then left to
 * themselves with default values. The controlled pair feeds the note, and the button moves the
 * range from outside.
 */
import {TamoButton, TamoSlider} from '@tamo/tamo'
import {useState} from 'react'
import {Sample, SamplePage} from './Sample'

export default function KitSlider() {
  const [discount, setDiscount] = useState(35)
  // Low end first, then high end: the note joins them as “20 至 60” at the start and “80 至 100”
  // after the button.
  const [band, setBand] = useState([20, 60])
  return (
    <SamplePage title="滑块">
      <Sample name="TamoSlider" note={`折扣：${discount}；毛利率：${band.join(' 至 ')}`} stacked>
        <TamoSlider title="折扣" value={discount} onChange={setDiscount} />
        <TamoSlider range title="毛利率" value={band} onChange={setBand} />
        <TamoButton size="m" onPress={() => setBand([80, 100])}>
          设为 80 至 100
        </TamoButton>
      </Sample>
      <Sample name="步长、自己的文字、很长的标题" stacked>
        <TamoSlider
          range
          title="冷藏车从配送中心出发到最后一家门店卸完货为止，车厢里允许的温度"
          min={-20}
          max={10}
          step={0.5}
          defaultValue={[-4, 0]}
          renderTitle={([low, high]) => `${low} 至 ${high}℃`}
          renderLabel={end => (end === 'low' ? '冷冻' : '冷藏')}
        />
      </Sample>
      <Sample name="没有值、不可用" stacked>
        <TamoSlider />
        <TamoSlider title="已锁定" defaultValue={70} enabled={false} />
      </Sample>
    </SamplePage>
  )
}
