/*
 * Asks for consent to the agreements and then resumes the sign-in that was waiting for it.
 * Visibility, the waiting sign-in and the answer live in the login store, and both buttons and a
 * close request end in `answer`. That function reads what is waiting, clears it in the store and
 * only then goes on with WeChat, Feishu or the message code.
 */
import {XText} from '@tamo/common/components/XText'
import {useLoginStore} from '@tamo/core/sign-in'
import {emit} from '@tamo/phone/events'
import {ModalWindow} from '@tamo/theme/floating'
import {TOKEN} from '@tamo/theme/foundation/tokens'
import {Alert, Pressable, StyleSheet, Text, View} from 'react-native'
import type {AgreementType} from './agreement'
import {continueWithWeChat} from './weChat'

type AgreementModelProps = {
  /** Sends the message code that was waiting. */
  sendMeg: () => void
  /**
   * Receives the document whose link was pressed. The links give no answer and leave the login
   * store as it is.
   */
  setPrivacyAgreement: (type: AgreementType) => void
}

function continueWithFeishu() {
  try {
    // The catch covers only what is thrown during this call; a sign-in that fails later isn't
    // reported here.
    emit('requestFeishuLogin')
  } catch {
    Alert.alert('登录失败', '飞书登录失败，请重试')
  }
}

export function AgreementModel({sendMeg, setPrivacyAgreement}: AgreementModelProps) {
  const visible = useLoginStore(state => state.agreementModel)

  function answer(agreement: boolean) {
    // Read from the store at the time of the press, not from the render: a quick second press then
    // finds `agreementModel` already false and does nothing.
    const {agreementModel, pendingLoginType, isNeedSend} = useLoginStore.getState()
    // The buttons are still there while the window fades.
    if (!agreementModel) return
    // One update records the answer, closes the window and forgets the waiting sign-in. It comes
    // before anything is resumed, so the sign-in started below finds the agreement already given.
    // `isNeedSend` isn't reset here.
    useLoginStore.setState({agreement, agreementModel: false, pendingLoginType: null})
    // After a refusal nothing is waiting any more, so WeChat or Feishu has to be chosen again.
    if (!agreement) return
    // A waiting sign-in takes precedence over the message code: with 'wechat' pending and
    // `isNeedSend` true, only WeChat goes on. With neither, agreeing just closes the window.
    if (pendingLoginType === 'wechat') continueWithWeChat()
    else if (pendingLoginType === 'feishu') continueWithFeishu()
    else if (isNeedSend) sendMeg()
  }

  // A close request, such as Android's back button, counts as a refusal.
  return (
    <ModalWindow transparent animationType="fade" visible={visible} onRequestClose={() => answer(false)}>
      <View style={styles.backdrop}>
        <View style={styles.card}>
          <XText bold accessibilityRole="header" style={styles.title}>
            用户协议及隐私保护
          </XText>
          <Text style={styles.text}>
            为了更好地保障您的合法权益,请您阅读完整的
            <Text style={styles.link} onPress={() => setPrivacyAgreement('privacy')}>
              《隐私协议》
            </Text>
            和
            <Text style={styles.link} onPress={() => setPrivacyAgreement('user')}>
              《用户协议》
            </Text>
            了解其内容
          </Text>
          <View style={styles.buttons}>
            <Pressable
              accessibilityRole="button"
              style={[styles.button, styles.outlined]}
              onPress={() => answer(false)}
            >
              <Text style={styles.label}>不同意</Text>
            </Pressable>
            <Pressable accessibilityRole="button" style={[styles.button, styles.filled]} onPress={() => answer(true)}>
              <Text style={[styles.label, styles.onFilled]}>同意并继续</Text>
            </Pressable>
          </View>
        </View>
      </View>
    </ModalWindow>
  )
}

const styles = StyleSheet.create({
  backdrop: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.7)'},
  card: {width: '85%', maxWidth: 420, gap: 16, padding: 20, borderRadius: 12, backgroundColor: '#fff'},
  title: {fontSize: 17, textAlign: 'center'},
  text: {color: TOKEN.grey_7, fontSize: 13, lineHeight: 22},
  link: {color: '#1F84FF'},
  buttons: {flexDirection: 'row', gap: 12, marginTop: 4},
  button: {flex: 1, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 6},
  outlined: {borderWidth: 1, borderColor: TOKEN.grey_15},
  filled: {backgroundColor: TOKEN.primary_10},
  label: {color: TOKEN.grey_10, fontSize: 15},
  onFilled: {color: '#fff', fontWeight: '500'},
})
