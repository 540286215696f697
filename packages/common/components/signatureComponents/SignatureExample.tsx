/*
 * Shows one signature canvas with its status, a count and a preview. The image goes in a circle:
 * the canvas hands it to `setSigned`, and the state gives it back as `signatureData`. The button
 * for signing again acts on the canvas through `pad`, while the one for clearing resets only the
 * state here.
 */
import {TamoButton} from '@tamo/tamo/button'
import {TamoText} from '@tamo/tamo/text'
import {useRef, useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import SignatureCanvas, {type SignatureCanvasHandle} from '../SignatureCanvas'
import {DemoCard, DemoPage, Lines} from './parts'

const features = ['全屏横向书写', '可以设置笔迹和背景的颜色', '可以从已有的签名开始', '签名以图片的形式返回']
const steps = ['点击签名区域', '横握手机书写', '写错了点击“重签”', '点击“完成签名”保存']

/**
 * Serves as the first state and as the one to go back to, so clearing resets image and count
 * together.
 */
const unsigned = {image: '', count: 0}

export function SignatureExample() {
  const pad = useRef<SignatureCanvasHandle>(null)
  // Both values sit in one state, so the status, the count and the preview change in the same
  // drawing.
  const [{image, count}, setSigned] = useState(unsigned)
  return (
    <DemoPage title="增强签名组件" subtitle="点击图片开始签名">
      <DemoCard title="签名区域">
        <SignatureCanvas
          ref={pad}
          penColor="#007AFF"
          backgroundColor="#F8F8F8"
          signatureData={image}
          onSignatureComplete={image => setSigned({image, count: count + 1})}
        />
      </DemoCard>
      <DemoCard title="操作控制">
        <TamoButton type="primary" onPress={() => pad.current?.clearAndResign()}>
          重新签名
        </TamoButton>
        <TamoButton onPress={() => setSigned(unsigned)}>清除签名</TamoButton>
      </DemoCard>
      <DemoCard title="状态信息">
        <TamoText>签名状态: {image ? <Text style={styles.signed}>已签名</Text> : '未签名'}</TamoText>
        <TamoText>签名次数: {count} 次</TamoText>
        {image ? <TamoText>签名预览: {image.slice(0, 50)}...</TamoText> : null}
      </DemoCard>
      <DemoCard title="使用说明">
        <Lines lines={features} />
        <Lines numbered lines={steps} />
      </DemoCard>
    </DemoPage>
  )
}

const styles = StyleSheet.create({signed: {color: '#34C759'}})
