/*
 * Brings together signing, map choice and the opening of web pages. Two samples keep their state
 * and overlay on this page, while the signature demos and web pages are reached through navigation
 * with parameters. The signature canvas is taken from a global registry of components, with its
 * types imported separately. Addresses for the help pages are built from the configured API
 * address.
 */
import {SignaturePadBottomUp} from '@tamo/common'
import {FeatureHintIcon} from '@tamo/common/components/FeatureHintIcon'
import type Canvas from '@tamo/common/components/SignatureCanvas'
import type {SignatureCanvasHandle} from '@tamo/common/components/SignatureCanvas'
import {TamoMapSelect} from '@tamo/common/components/TamoMapSelect'
import {settings} from '@tamo/core/settings'
import {TamoButton, TamoText, TamoToast, TOKEN} from '@tamo/tamo'
import {useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {RemoteScreenProps} from '../types'
import {Sample, SamplePage} from './Sample'

/**
 * Read once, when the module loads, so the registry must be filled before this module is
 * evaluated. The two type imports vanish at compile time and do not load the component.
 */
const SignatureCanvas = __TAMO_COMPONENT__.SignatureCanvas as typeof Canvas

const help = `${settings.apiUrl}/help/store-order`
/**
 * Each key serves as button label, React key and title of the opened page. The entries take the
 * same path to TamoNewPage, so one press each shows a page that is meant to exist, one that is
 * not, and an address that is no web page.
 */
const pages = {说明网页: help, 不存在的网页: `${settings.apiUrl}/help/gone`, 不是网页: 'javascript:alert(1)'}

/**
 * The location serves as React key below, so it must be unique. The first address holds “&” and
 * “#”, which have a meaning of their own in URLs, and the second place has a very long name and
 * address.
 */
const places = [
  {location: '文三路店', pointLocation: '杭州市西湖区文三路 90 号 A&B 座 #102', latitude: 30.2791, longitude: 120.1452},
  {
    location: '华东区域生鲜冷链与常温商品综合配送中心（二期）北区收货月台',
    pointLocation:
      '嘉兴市秀洲区王店镇现代物流园吉祥西路 1288 号，从北门进入后沿货车通道直行至 7 号库，在 21 至 28 号月台排队',
    latitude: 30.6253,
    longitude: 120.7106,
  },
]

/**
 * SignDemo belongs to the remote app, so its route name is prefixed with remoteApp; TamoNewPage is
 * navigated to without a prefix. Both signature buttons open the same route and differ only in the
 * example parameter.
 */
export default function KitSign({navigation, remoteApp}: RemoteScreenProps) {
  return (
    <SamplePage title="签名、地图与网页">
      <Signature />
      <Sample name="SignatureDemo · SignatureExample">
        <TamoButton size="m" onPress={() => navigation.navigate(`${remoteApp}.SignDemo`)}>
          签名演示
        </TamoButton>
        <TamoButton size="m" onPress={() => navigation.navigate(`${remoteApp}.SignDemo`, {example: true})}>
          签名示例
        </TamoButton>
      </Sample>
      <Frame />
      <Sample name="TamoNewPage · FeatureHintIcon" note="没有网络时会提示，恢复后自动加载">
        {Object.entries(pages).map(([title, url]) => (
          <TamoButton key={title} size="m" onPress={() => navigation.navigate('TamoNewPage', {url, title})}>
            {title}
          </TamoButton>
        ))}
        <FeatureHintIcon showProps={{type: 'feature'}} url={help} title="功能说明" color={TOKEN.grey_45} />
      </Sample>
      <Maps />
    </SamplePage>
  )
}

/**
 * Signing again goes through the canvas's ref, since it is a command and not a state. Before the
 * canvas is mounted the ref is null and the press does nothing. The count rises on completion and
 * stays as it is on cancelling or clearing.
 */
function Signature() {
  const pad = useRef<SignatureCanvasHandle>(null)
  const [count, setCount] = useState(0)
  return (
    <Sample name="SignatureCanvas" note={`已签 ${count} 次`} stacked>
      <SignatureCanvas
        ref={pad}
        onSignatureComplete={() => setCount(count + 1)}
        onSignatureCancel={() => TamoToast.show('已取消签名')}
      />
      <TamoButton type="primary" onPress={() => pad.current?.clearAndResign()}>
        重新签名
      </TamoButton>
    </Sample>
  )
}

function Frame() {
  const [open, setOpen] = useState(false)
  return (
    <Sample name="SignaturePadBottomUp" note="只是外框，本身不能书写">
      <TamoButton size="m" onPress={() => setOpen(true)}>
        签名面板
      </TamoButton>
      <SignaturePadBottomUp
        canvasShow={open}
        setCanvasShow={setOpen}
        clearSignature={() => TamoToast.show('已清除')}
        definitiveSignature={() => setOpen(false)}
        onSignatureChange={() => TamoToast.show('已取消签名')}
      />
    </Sample>
  )
}

/**
 * Taking the two names out of a place leaves latitude and longitude, and that rest is passed as
 * distance. A further field added to a place would therefore travel along in distance as well.
 */
function Maps() {
  const [chosen, setChosen] = useState('无')
  return (
    <Sample name="TamoMapSelect" note="地址会复制到剪贴板；没有安装的地图，打开下载页" stacked>
      <View style={styles.ground}>
        {places.map(({location, pointLocation, ...distance}) => (
          <TamoMapSelect
            key={location}
            location={location}
            pointLocation={pointLocation}
            distance={distance}
            onSelect={setChosen}
          />
        ))}
      </View>
      <TamoText grey_45>已选：{chosen}</TamoText>
    </Sample>
  )
}

const styles = StyleSheet.create({
  ground: {padding: TOKEN.space_2, gap: TOKEN.space_2, borderRadius: 26, backgroundColor: '#EEF0F2'},
})
