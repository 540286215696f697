import {XText} from '@tamo/common/components/XText'
import type {ContractState} from '@tamo/core/requests/endpoints'
import {ScanStr} from '@tamo/phone/scan-str'
import {Boundary, FailurePage} from '@tamo/theme/boundary'
import {colors} from '@tamo/theme/constants'
import {Modal, Portal} from '@tamo/theme/floating'
import {ScrollBox} from '@tamo/theme/scroll-box'
import {StyleSheet, TouchableOpacity, View} from 'react-native'
import {messageOf} from './message'

type GateProps = {content: string | ContractState}

const leave = () => ScanStr.killAppProcess()

/**
 * A window keeps the back button and the keys to itself. On the layer of the toasts it opens anew over every window
 * that comes later; as a `ModalWindow` it would be such a one itself.
 */
const GateWindow = ({content}: GateProps) => (
  <Modal transparent statusBarTranslucent animationType="none" accessibilityLabel="温馨提示" onRequestClose={() => {}}>
    <View style={styles.backdrop} accessibilityViewIsModal>
      <View style={styles.box}>
        <XText size16 semiBold style={styles.text}>
          温馨提示
        </XText>
        <ScrollBox>
          <XText style={styles.text}>{typeof content === 'string' ? content : messageOf(content)}</XText>
        </ScrollBox>
        <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={leave}>
          <XText white>知道了</XText>
        </TouchableOpacity>
      </View>
    </View>
  </Modal>
)

/** Nobody gets past a gate that can't be drawn. */
const plainGate = (_: Error, again: () => void) => (
  <FailurePage
    title="温馨提示"
    text={'您有合同等待签署，签署完成后可继续使用。\n详细内容显示失败，请重试。'}
    ways={[
      {text: '重试', onPress: again},
      {text: '知道了', onPress: leave},
    ]}
  />
)

export const Gate = (props: GateProps) => (
  <Portal layer="toast" onBack={() => {}}>
    <Boundary fallback={plainGate}>
      <GateWindow {...props} />
    </Boundary>
  </Portal>
)

const styles = StyleSheet.create({
  backdrop: {flex: 1, justifyContent: 'center', padding: 24, backgroundColor: 'rgba(0,0,0,.15)'},
  box: {maxHeight: '80%', gap: 16, padding: 20, borderRadius: 12, backgroundColor: colors.white},
  text: {lineHeight: 22, textAlign: 'center'},
  button: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.primary,
  },
})
