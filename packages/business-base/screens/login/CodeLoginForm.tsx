import {useCountdown} from '@tamo/core/hooks'
import {tellOnce} from '@tamo/core/requests'
import {useLoginStore} from '@tamo/core/sign-in'
import {showToast} from '@tamo/theme/floating'
import {TOKEN} from '@tamo/theme/foundation/tokens'
import {type Ref, useImperativeHandle, useRef, useState} from 'react'
import {Pressable, StyleSheet, Text, type TextInput, View} from 'react-native'
import {askAgreement} from './agreement'
import {digitsOf, grouped, phoneFault} from './codes'
import {Field} from './Field'
import {Glyph} from './Glyph'
import {sendCode} from './laterParts'
import {codeLogin_style, loginStyles} from './loginStyles'

export type CodeLoginHandle = {
  /** Sends the message that was waiting for the agreement. */
  agreeCountdownfn(): void
}

export function CodeLoginForm({onSubmit, ref}: {onSubmit: () => void; ref?: Ref<CodeLoginHandle>}) {
  const {phone, code} = useLoginStore(state => state.params.code)
  const setParams = useLoginStore(state => state.setParams)
  const {start, counting, locked, label} = useCountdown()
  const [byVoice, setByVoice] = useState(false)
  const codeField = useRef<TextInput>(null)

  const send = (by: 'message' | 'voice') =>
    start(async () => {
      const {phone} = useLoginStore.getState().params.code
      setByVoice(by === 'voice')
      const sent = await sendCode(phone, by).catch(tellOnce)
      if (sent && by === 'message') showToast(`验证码已发送到尾号为${phone.slice(-4)}的手机上`)
      return Boolean(sent)
    })

  useImperativeHandle(ref, () => ({agreeCountdownfn: () => void send('message')}))

  async function ask(by: 'message' | 'voice') {
    if (locked) return
    const fault = phoneFault(phone, by)
    if (fault) showToast(fault)
    else if (by === 'voice') await send(by)
    else if (!useLoginStore.getState().agreement) askAgreement('code')
    else if (await send(by)) codeField.current?.focus()
  }

  const changePhone = (text: string) => {
    const digits = digitsOf(text)
    if (digits.length <= 11) setParams({phone: digits}, '1')
  }

  return (
    <>
      <View style={codeLogin_style.rows}>
        <Field
          icon={<Glyph name="caidan-shouji" />}
          placeholder="手机号码"
          value={grouped(phone)}
          onChangeText={changePhone}
          maxLength={13}
          keyboardType="numeric"
          autoComplete="tel-national"
          textContentType="telephoneNumber"
          clear="always"
          returnKeyType="next"
          onSubmitEditing={() => codeField.current?.focus()}
        />
        <Field
          ref={codeField}
          icon={<Glyph oldFont name="yanzhengma" />}
          placeholder="验证码"
          value={code}
          onChangeText={code => setParams({code}, '1')}
          keyboardType="numeric"
          autoComplete="one-time-code"
          returnKeyType="done"
          onSubmitEditing={onSubmit}
          suffix={
            <Pressable accessibilityRole="button" style={styles.send} onPress={() => ask('message')}>
              <Text style={[styles.sendText, locked && styles.waiting]}>{label}</Text>
            </Pressable>
          }
        />
      </View>
      <Text style={[loginStyles.note, styles.voice]}>
        {counting && byVoice ? (
          '将语音播报验证码，请注意接听来电'
        ) : (
          <>
            收不到短信？试试
            <Text style={[styles.voiceLink, locked && styles.voiceWaiting]} onPress={() => ask('voice')}>
              语音验证
            </Text>
          </>
        )}
      </Text>
    </>
  )
}

const styles = StyleSheet.create({
  send: {height: 44, justifyContent: 'center', paddingLeft: TOKEN.space_2},
  sendText: {color: TOKEN.primary_10, fontSize: TOKEN.font_size_5, fontVariant: ['tabular-nums']},
  waiting: {color: TOKEN.grey_45},
  voice: {paddingVertical: TOKEN.space_3},
  voiceLink: {color: '#1C6AFF', fontSize: 12},
  voiceWaiting: {color: '#86909C'},
})
