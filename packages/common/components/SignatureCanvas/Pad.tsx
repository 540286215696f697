/*
 * Shows the drawing page in a web view and talks with it in JSON: orders go out through the
 * reference, notices come back to `hear`. The page's load sends the start order. "完成签名" only sets
 * `reading`; an effect then sends the read order as soon as the page is ready, and the image that
 * answers goes to the owner. A failure or a silence ends the reading and shows a text, after which
 * the button can be pressed again.
 */
import {IconClosed} from '@tamo/common/assets/icons'
import {WebView, type WebViewHandle, type WebViewMessage} from '@tamo/phone/web-view'
import {TamoButton} from '@tamo/tamo/button'
import {colors} from '@tamo/theme/constants'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {Image, StyleSheet, Text, TouchableOpacity, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {pictures} from './pictures'
import {type Notice, type Order, surface} from './surface'

/**
 * Milliseconds. The wait begins anew when the page becomes ready: pressed at 0 s and loaded at 8
 * s, it gives up at 18 s.
 */
const NO_ANSWER = 10_000

type PadProps = {
  /** What is on it at first, or the empty text. */
  image: string
  penColor: string
  backgroundColor: string
  onImage: (image: string) => void
  /**
   * The pad doesn't empty itself: the owner has to mount a new one, which also resets the states
   * below.
   */
  onResign: () => void
  onClose: () => void
}

/** The surface and its buttons over the whole window, sideways in an upright one. */
export function Pad({image, penColor, backgroundColor, onImage, onResign, onClose}: PadProps) {
  const page = useRef<WebViewHandle>(null)
  const [ready, setReady] = useState(false)
  // A start image counts as a signature until the page reports that it is empty.
  const [signed, setSigned] = useState(Boolean(image))
  const [reading, setReading] = useState(false)
  const [trouble, setTrouble] = useState('')

  const order = (order: Order) => page.current?.postMessage(JSON.stringify(order))

  const start = () => {
    order({type: 'start', image, penColor, backgroundColor})
    // Only after the start order, so that the effect's read order can't overtake it.
    setReady(true)
  }

  // `reading` tells a failed save from a failed load, so it picks the text before it is reset.
  // Resetting it also clears the timer, by the effect's cleanup.
  const fail = (why: string) => {
    console.error(`the signature pad failed: ${why}`)
    setTrouble(reading ? '签名保存失败，请重试' : '签名加载失败，请重新签名')
    setReading(false)
  }

  const hear = ({nativeEvent}: WebViewMessage) => {
    const notice: Notice = JSON.parse(nativeEvent.data)
    if (notice.type === 'error') return fail(notice.why)
    // A new stroke enables "完成签名" and takes an old error text away, but doesn't end a reading.
    if (notice.type === 'begun') {
      setSigned(true)
      return setTrouble('')
    }
    // Both notices left, empty and image, end the reading. An image that comes when none is being
    // read, as after the time ran out, is dropped.
    setReading(false)
    if (notice.type === 'empty') setSigned(false)
    else if (reading) onImage(notice.image)
  }

  // As effect events these two see the latest render without being dependencies; otherwise each
  // render would restart the timer and send another read order.
  const read = useEffectEvent(() => order({type: 'read'}))
  const giveUp = useEffectEvent(() => fail('the surface does not answer'))
  // With a start image "完成签名" can be pressed before the surface listens.
  useEffect(() => {
    if (!reading) return
    if (ready) read()
    const timer = setTimeout(giveUp, NO_ANSWER)
    return () => clearTimeout(timer)
  }, [reading, ready])

  const finish = () => {
    setTrouble('')
    setReading(true)
  }

  const window = useWindowDimensions()
  const insets = useSafeAreaInsets()
  // An upright window of 390 by 844 gets a frame of 844 by 390, turned clockwise by a quarter. The
  // frame is laid out wider than the window, so it fits only if its parent centres it.
  const upright = window.height > window.width
  const size = {width: Math.max(window.width, window.height), height: Math.min(window.width, window.height)}
  // Turned, the frame's right edge lies along the bottom of the phone.
  const covered = upright ? {top: insets.right, right: insets.bottom, bottom: insets.left} : insets
  const top = TOKEN.space_3 + covered.top
  // In an upright window with a bottom inset of 34, the buttons move 34 further in from the
  // frame's right edge.
  const right = TOKEN.space_3 + covered.right
  const bottom = TOKEN.space_3 + covered.bottom

  return (
    <View style={[styles.frame, size, {transform: [{rotate: upright ? '90deg' : '0deg'}]}]}>
      <WebView
        ref={page}
        html={surface}
        onLoad={start}
        onMessage={hear}
        onError={() => fail('the surface has ended')}
      />
      <View style={styles.over} pointerEvents="none">
        {signed ? null : <Text style={styles.watermark}>签 名 区</Text>}
        {trouble ? (
          <Text accessibilityRole="alert" style={styles.trouble}>
            {trouble}
          </Text>
        ) : null}
      </View>
      <CloseButton place={{top, right}} onPress={onClose} />
      <View style={[styles.toolbar, {right, bottom}]}>
        <TamoButton square size="xl" disabled={!signed && !trouble} style={styles.resign} onPress={onResign}>
          重签
        </TamoButton>
        <TamoButton square size="xl" type="primary" disabled={!signed} loading={reading} onPress={finish}>
          完成签名
        </TamoButton>
      </View>
    </View>
  )
}

function CloseButton({place, onPress}: {place: {top: number; right: number}; onPress: () => void}) {
  // Stays false until the picture has loaded; till then the icon is what can be seen of the
  // button.
  const [pictured, setPictured] = useState(false)
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="关闭"
      style={[styles.close, place]}
      onPress={onPress}
    >
      {/* The picture doesn't come without network, and an iPhone has no other way out. */}
      {pictured ? null : <IconClosed size={28} color={TOKEN.grey_45} />}
      <Image source={pictures.close} style={styles.closePicture} onLoad={() => setPictured(true)} />
    </TouchableOpacity>
  )
}

const closeSize = {width: normalize(82), height: normalize(82)}

const styles = StyleSheet.create({
  frame: {overflow: 'hidden', backgroundColor: '#F4F5F7'},
  over: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
  watermark: {color: 'rgba(31, 33, 38, 0.1)', fontSize: normalize(64)},
  trouble: {position: 'absolute', top: TOKEN.space_6, color: colors.danger, fontSize: TOKEN.font_size_6},
  close: {...closeSize, position: 'absolute', alignItems: 'center', justifyContent: 'center'},
  closePicture: {...closeSize, position: 'absolute'},
  toolbar: {position: 'absolute', flexDirection: 'row'},
  resign: {marginRight: TOKEN.space_3, backgroundColor: colors.white},
})
