/*
 * Takes a phone number and a code of six characters, looks up the accounts behind them and moves
 * on to ResetPassword with accounts, phone and code. The code can be asked for by message or by
 * call; both ways share one countdown, one phone check and one sending function. The button and
 * the done key of the keyboard meet in `next`, which decides whether the lookup is sent.
 */
import {StackActions} from '@react-navigation/native'
import {CodeButton, codeSentText, Field, Glyph, PhoneField} from '@tamo/common/blocks/LoginField'
import {Loading} from '@tamo/common/components/Loading'
import {useCountdown} from '@tamo/core/hooks'
import {REGEX} from '@tamo/core/numbers'
import {Failure, useSend} from '@tamo/core/requests'
import {LoginApi} from '@tamo/core/requests/endpoints'
import {showToast} from '@tamo/theme/floating'
import {colors, TOKEN} from '@tamo/theme/foundation'
import {useRef, useState} from 'react'
import {StyleSheet, Text, type TextInput, TouchableOpacity, View} from 'react-native'
import {autofill} from './autofill'
import {RecoveryPage} from './RecoveryPage'
import {phoneFault, wrongPhoneText} from './rules'
import {useSubmit} from './useSubmit'

const scene = {auth_scene: 'FORGET_PASSWORD', login_source: 'APP'} as const

/** The first step: the person proves the phone, and its accounts are looked up. */
export function ForgetPassWordScreen() {
  const [phone_number, setPhone] = useState('')
  const [captcha, setCaptcha] = useState('')
  // Worked out when the code changes, not when the phone does, so it can outlive an edit of the
  // phone. That is why `next` checks the phone once more.
  const [complete, setComplete] = useState(false)
  const [byVoice, setByVoice] = useState(false)
  const codeInput = useRef<TextInput>(null)
  const countdown = useCountdown()
  const phone = {phone_number}

  // The phone is verified first, and a rejection there ends the send before a code is asked for.
  // byVoice changes only after success, so a failed request for a call does not announce one.
  const {send: sendCode} = useSend(async (voice: boolean) => {
    await LoginApi.idaasVerifyTelV1.data({phone_number, ...scene})
    await (voice ? LoginApi.getIdaasVoiceCode : LoginApi.getIdaasResetpwdcode).data({phone})
    setByVoice(voice)
    if (!voice) showToast(codeSentText(phone_number))
  })

  // The code is a parameter, which hides the state of the same name: the done key may bring text
  // that the state does not hold yet.
  const {submit, sending} = useSubmit(async (captcha: string) => {
    Loading.show()
    const data = await LoginApi.getAccountInfo.data({phone, captcha, ...scene}).finally(Loading.hide)
    // Null, an empty object and an empty list have no keys alike, so all three end here as a
    // failure instead of opening the next step.
    if (!Object.keys(data ?? {}).length) throw new Failure('未找到账户信息')
    // A replace, not a push: going back from the next step does not lead to this form again.
    return StackActions.replace('ResetPassword', {data, tel: phone_number, captcha})
  })
  const nextEnabled = complete && !sending

  // Tells the fault itself and gives true only for a phone without one, so callers can put it in
  // front of a send with &&.
  function phonePasses(whenEmpty?: string) {
    const fault = phoneFault(phone_number, whenEmpty)
    if (fault) showToast(fault)
    return !fault
  }
  // The focus moves before the phone is checked or anything is sent, so the code field is ready
  // while the message is on its way.
  function askForMessage() {
    codeInput.current?.focus()
    countdown.start(async () => phonePasses(wrongPhoneText) && sendCode(false))
  }
  const askForCall = () => countdown.start(async () => phonePasses() && sendCode(true))
  const isComplete = (code: string) => code.length === 6 && REGEX.TEL.test(phone_number)
  // With '12345' in state and '123456' from the done key, `complete` is still false; the differing
  // text is therefore judged afresh and passes if the phone does.
  function next(code: string) {
    // Still so once the phone was cleared, which is then asked for.
    const ready = code === captcha ? complete : isComplete(code)
    if (ready && !sending && phonePasses()) submit(code)
  }

  function changeCode(text: string) {
    setCaptcha(text)
    setComplete(isComplete(text))
  }

  // The note about the call takes the place of the offer only while the countdown runs; afterwards
  // another call can be asked for.
  return (
    <RecoveryPage
      title="找回密码"
      subtitle="请按步骤填写信息找回密码"
      button={{title: '下一步', pale: !nextEnabled, disabled: !nextEnabled, onPress: () => next(captcha)}}
    >
      <PhoneField phone={phone_number} onChange={setPhone} onNext={() => codeInput.current?.focus()} />
      <Field
        ref={codeInput}
        icon={<Glyph oldFont name="yanzhengma" />}
        placeholder="验证码"
        {...autofill.code}
        maxLength={6}
        value={captcha}
        onChangeText={changeCode}
        returnKeyType="done"
        onSubmitEditing={({nativeEvent}) => next(nativeEvent.text)}
        suffix={<CodeButton {...countdown} onPress={askForMessage} />}
      />
      {byVoice && countdown.counting ? (
        <Text style={styles.note}>将语音播报验证码，请注意接听来电</Text>
      ) : (
        <View style={styles.voice}>
          <Text style={styles.note}>收不到短信？试试</Text>
          <TouchableOpacity accessibilityRole="button" hitSlop={8} onPress={askForCall}>
            <Text style={[styles.note, !countdown.locked && styles.link]}>语音验证</Text>
          </TouchableOpacity>
        </View>
      )}
    </RecoveryPage>
  )
}

const styles = StyleSheet.create({
  voice: {flexDirection: 'row', gap: TOKEN.space_1},
  note: {color: colors.textGrey, fontSize: TOKEN.font_size_3},
  link: {color: '#1C6AFF'},
})
