/*
 * Takes a phone number and the code sent to it by message or voice call. Both values live in the
 * store under tab '1'. A press goes through `ask`, which checks the countdown, the number and, for
 * a message, the agreement; `send` then makes the request inside `useCountdown`. When the
 * agreement is missing, `ask` just opens the modal, and the message goes out later, when the
 * screen calls `agreeCountdownfn` through the ref.
 */
import {CodeButton, codeLogin_style, codeSentText, Field, Glyph, PhoneField} from '@tamo/common/blocks/LoginField'
import {useCountdown} from '@tamo/core/hooks'
import {tellOnce} from '@tamo/core/requests'
import {useLoginStore} from '@tamo/core/sign-in'
import {showToast} from '@tamo/theme/floating'
import {TOKEN} from '@tamo/theme/foundation/tokens'
import {type Ref, useImperativeHandle, useRef, useState} from 'react'
import {StyleSheet, Text, type TextInput, View} from 'react-native'
import {askAgreement} from './agreement'
import {phoneFault} from './codes'
import {sendCode} from './laterParts'
import {loginStyles} from './loginStyles'

export type CodeLoginHandle = {
  /** Sends the message that was waiting for the agreement. */
  agreeCountdownfn(): void
}

export function CodeLoginForm({onSubmit, ref}: {onSubmit: () => void; ref?: Ref<CodeLoginHandle>}) {
  const {phone, code} = useLoginStore(state => state.params.code)
  const setParams = useLoginStore(state => state.setParams)
  const {start, counting, locked, label} = useCountdown()
  // Remembers how the last request was made, so the hint about an incoming call shows during the
  // countdown of a voice request and not of a message.
  const [byVoice, setByVoice] = useState(false)
  const codeField = useRef<TextInput>(null)

  const send = (by: 'message' | 'voice') =>
    start(async () => {
      // Read from the store when sending, so the number is the current one and not that of the
      // render in which `send` was made.
      const {phone} = useLoginStore.getState().params.code
      setByVoice(by === 'voice')
      const sent = await sendCode(phone, by).catch(tellOnce)
      if (sent && by === 'message') showToast(codeSentText(phone))
      return Boolean(sent)
    })

  // Goes straight to `send`, past the checks in `ask`, which had already accepted the number
  // before it opened the modal.
  useImperativeHandle(ref, () => ({agreeCountdownfn: () => void send('message')}))

  // A voice request skips the agreement and leaves the focus alone; a message needs the agreement
  // and, once sent, moves the focus to the code field.
  async function ask(by: 'message' | 'voice') {
    if (locked) return
    const fault = phoneFault(phone, by)
    if (fault) showToast(fault)
    else if (by === 'voice') await send(by)
    else if (!useLoginStore.getState().agreement) askAgreement('code')
    else if (await send(by)) codeField.current?.focus()
  }

  return (
    <>
      <View style={codeLogin_style.rows}>
        <PhoneField
          phone={phone}
          onChange={phone => setParams({phone}, '1')}
          onNext={() => codeField.current?.focus()}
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
          suffix={<CodeButton label={label} locked={locked} onPress={() => ask('message')} />}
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
  voice: {paddingVertical: TOKEN.space_3},
  voiceLink: {color: '#1C6AFF', fontSize: 12},
  voiceWaiting: {color: '#86909C'},
})
