/*
 * Shows the signature canvas in three variants on one page, with buttons that start a signature
 * over. All three report to `keep`, which stores the image and counts it. The stored image then
 * feeds the third canvas, so signing on any of them changes what that one starts from.
 */
import {TamoButton} from '@tamo/tamo/button'
import {TamoText} from '@tamo/tamo/text'
import {useEffect, useRef, useState} from 'react'
import {Alert} from 'react-native'
import SignatureCanvas, {type SignatureCanvasHandle} from '../SignatureCanvas'
import {DemoCard, DemoPage, Lines} from './parts'

const steps = [
  '点击签名区域，打开签名板',
  '横握手机，在签名板上书写',
  '点击“完成签名”保存',
  '点击“重签”清空后重新书写',
  '点击右上角的关闭按钮取消',
]

export function SignatureDemo() {
  // Held for the first canvas only, so both test buttons act on that one.
  const pad = useRef<SignatureCanvasHandle>(null)
  const [last, setLast] = useState('')
  const [count, setCount] = useState(0)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Stops a running series when the page goes; otherwise its next step would still fire.
  useEffect(() => () => clearTimeout(timer.current), [])

  const keep = (image: string) => {
    setLast(image)
    setCount(count + 1)
  }

  // Calls itself once a second until `times` reaches 0. `resign(3)` clears at 0, 1 and 2 seconds
  // and shows the alert at 3.
  const resign = (times: number) => {
    // A new press during a series ends the old one, so two never run side by side.
    clearTimeout(timer.current)
    if (!times) return Alert.alert('测试完成', '多次重签测试已完成')
    pad.current?.clearAndResign()
    timer.current = setTimeout(() => resign(times - 1), 1000)
  }

  return (
    <DemoPage title="签名组件演示">
      <DemoCard title="基础用法">
        <SignatureCanvas ref={pad} onSignatureComplete={keep} />
      </DemoCard>
      <DemoCard title="自定义样式">
        <SignatureCanvas penColor="#FF6B6B" backgroundColor="#F0F8FF" onSignatureComplete={keep} />
      </DemoCard>
      <DemoCard title="预设签名数据">
        <SignatureCanvas signatureData={last} onSignatureComplete={keep} />
      </DemoCard>
      <DemoCard title="功能测试">
        <TamoButton type="primary" onPress={() => pad.current?.clearAndResign()}>
          测试重签功能
        </TamoButton>
        <TamoButton onPress={() => resign(3)}>测试多次重签</TamoButton>
        <TamoText>签名次数: {count}</TamoText>
        <TamoText>最后签名: {last ? '已保存' : '无'}</TamoText>
      </DemoCard>
      <DemoCard title="使用说明">
        <Lines numbered lines={steps} />
      </DemoCard>
    </DemoPage>
  )
}
