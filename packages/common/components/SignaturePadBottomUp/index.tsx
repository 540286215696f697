import {IconEraser} from '@tamo/common/assets/icons'
import {cs} from '@tamo/common/styles'
import {colors} from '@tamo/theme/constants'
import {Pressable, StyleSheet, View} from 'react-native'
import {SheetHeader} from '../../blocks/SheetHeader'
import {BottomUp} from '../BottomUp'

type SignaturePadBottomUpProps = {
  canvasShow: boolean
  setCanvasShow: (show: boolean) => void
  clearSignature?: () => void
  /** The sheet stays until the caller closes it. */
  definitiveSignature?: () => void
  /** Hears of "取消", as of an empty signature. */
  onSignatureChange?: (signature: {base64DataUrl: string}) => void
}

/** Only the frame: the signature, and what draws it, are the caller's. */
export function SignaturePadBottomUp({
  canvasShow,
  setCanvasShow,
  clearSignature,
  definitiveSignature,
  onSignatureChange,
}: SignaturePadBottomUpProps) {
  const cancel = () => {
    onSignatureChange?.({base64DataUrl: ''})
    setCanvasShow(false)
  }
  return (
    <BottomUp isVisible={canvasShow} bottomHeight={360} onBackdropPress={() => setCanvasShow(false)}>
      <SheetHeader
        title="签名"
        titleStyle={[cs.fz16, cs.fw600]}
        onCancel={cancel}
        onConfirm={() => definitiveSignature?.()}
      />
      <View style={styles.area} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="清除签名"
        hitSlop={10}
        style={styles.eraser}
        onPress={() => clearSignature?.()}
      >
        <IconEraser size={26} color={colors.primary} />
      </Pressable>
    </BottomUp>
  )
}

const styles = StyleSheet.create({
  // 20 below the head, which keeps 14 by itself.
  area: {height: 260, marginTop: 6, borderRadius: 20, backgroundColor: '#EEF0F2'},
  eraser: {position: 'absolute', top: 270, right: 50},
})
