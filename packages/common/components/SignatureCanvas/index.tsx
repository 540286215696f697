import {colors} from '@tamo/theme/constants'
import {ModalWindow} from '@tamo/theme/floating'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {type Ref, useCallback, useEffect, useImperativeHandle, useState} from 'react'
import {Animated, Image, StyleSheet, Text, TouchableOpacity} from 'react-native'
import {Pad} from './Pad'
import {pictures} from './pictures'

export type SignatureCanvasHandle = {
  /** Forgets the signature and opens an empty pad. */
  clearAndResign(): void
}

export type SignatureCanvasProps = {
  /** Gets the signature as a data URL. */
  onSignatureComplete?: (image: string) => void
  /** The pad was left by its close button. */
  onSignatureCancel?: () => void
  /** A signature to start with; later ones are not followed. */
  signatureData?: string | null
  /** Address of what the box shows while there is no signature. */
  triggerImage?: string
  /** False: there is no box, and the pad is opened through the reference. */
  showTriggerImage?: boolean
  penColor?: string
  backgroundColor?: string
  /** These three are taken and not drawn. */
  descriptionText?: string
  clearText?: string
  confirmText?: string
  ref?: Ref<SignatureCanvasHandle>
}

/** A box with the signature; a tap opens the pad on which it is written. */
export default function SignatureCanvas({
  onSignatureComplete,
  onSignatureCancel,
  signatureData,
  triggerImage,
  showTriggerImage = true,
  penColor = '#000000',
  backgroundColor = 'rgba(255,255,255,0)',
  ref,
}: SignatureCanvasProps) {
  const [image, setImage] = useState(signatureData ?? '')
  const [pad, setPad] = useState<'hidden' | 'opening' | 'open' | 'fading'>('hidden')
  const [generation, setGeneration] = useState(0)
  const [opacity] = useState(() => new Animated.Value(0))

  useEffect(() => {
    if (pad === 'hidden' || pad === 'open') return
    const opening = pad === 'opening'
    const fade = Animated.timing(opacity, {toValue: opening ? 1 : 0, duration: 300, useNativeDriver: true})
    const next = opening ? 'open' : 'hidden'
    fade.start(() => setPad(now => (now === pad ? next : now)))
    return () => fade.stop()
  }, [pad, opacity])

  const clearAndResign = useCallback(() => {
    setImage('')
    setGeneration(last => last + 1)
    setPad(now => (now === 'open' ? now : 'opening'))
  }, [])
  useImperativeHandle(ref, () => ({clearAndResign}), [clearAndResign])

  const complete = (signature: string) => {
    setImage(signature)
    setPad('fading')
    onSignatureComplete?.(signature)
  }

  const cancel = () => {
    setPad('hidden')
    onSignatureCancel?.()
  }

  const shown = image || triggerImage
  return (
    <>
      {showTriggerImage ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={image ? '修改签名' : '签名'}
          activeOpacity={0.8}
          style={styles.box}
          onPress={() => setPad('opening')}
        >
          {shown ? (
            <Image source={{uri: shown}} resizeMode="contain" style={styles.image} />
          ) : (
            <Text style={styles.placeholder}>签 名 范 围</Text>
          )}
          <Image source={pictures.magnify} style={styles.magnify} />
        </TouchableOpacity>
      ) : null}
      {pad === 'hidden' ? null : (
        <ModalWindow visible animationType="none" onRequestClose={() => setPad('fading')}>
          {/* Deaf while it comes: the second tap of a double one would leave a dot, which passes for a signature. */}
          <Animated.View style={[styles.layer, {opacity}]} pointerEvents={pad === 'open' ? 'auto' : 'none'}>
            <Pad
              key={generation}
              image={image}
              penColor={penColor}
              backgroundColor={backgroundColor}
              onImage={complete}
              onResign={clearAndResign}
              onClose={cancel}
            />
          </Animated.View>
        </ModalWindow>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    width: '100%',
    minHeight: 160,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: '#F4F5F7',
  },
  image: StyleSheet.absoluteFill,
  placeholder: {color: 'rgba(31, 33, 38, 0.1)', fontSize: 30},
  magnify: {
    position: 'absolute',
    top: TOKEN.space_3,
    right: TOKEN.space_3,
    width: normalize(16),
    height: normalize(16),
  },
  layer: {flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: colors.white},
})
