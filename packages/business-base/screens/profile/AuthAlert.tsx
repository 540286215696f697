/*
 * Takes an employee's phone and name, has them certified by the back end and then shows the
 * returned link as a QR code. `Dialog` holds the result and by it chooses between the form and the
 * code; `Entry` holds what is typed and hands a result up only when the reply brings a link. The
 * dialog is mounted only while the alert is shown, so each opening starts with an empty form.
 */
import {KeyboardSpacer} from '@tamo/common/components/KeyboardSpacer'
import {XAlert} from '@tamo/common/components/XAlert'
import {REGEX} from '@tamo/core/numbers'
import {failureOf, useSend} from '@tamo/core/requests'
import {certifyEmployee} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {whichPhone} from '@tamo/phone/device'
import {useSteps} from '@tamo/tamo/held'
import {announce} from '@tamo/theme/floating'
import {type Ref, useRef, useState} from 'react'
import {Pressable, StyleSheet, Text, TextInput, type TextInputProps, View} from 'react-native'
import {QrCode} from './QrCode'

type AuthAlertProps = {alertShow: boolean; onCancel: () => void}

/** Of a name. */
const mostLetters = 11

/**
 * The employee as sent, cut and trimmed, together with the link from the reply.
 */
type Authorised = {name: string; tel: string; link: string}

/** An administrator authorises an employee to sign. What it holds, and what it still waits for, goes when it closes. */
export const AuthAlert = ({alertShow, onCancel}: AuthAlertProps) => (alertShow ? <Dialog onClose={onCancel} /> : null)

function Dialog({onClose}: {onClose: () => void}) {
  const [authorised, setAuthorised] = useState<Authorised>()
  // The last height at which the keyboard opened. Closing does not reset it to 0.
  const [keyboard, setKeyboard] = useState(0)
  // Only the form is lifted. Once the code is shown the margin falls away, although the height is
  // still held.
  const lifted = !authorised && {marginBottom: keyboard}
  return (
    <XAlert show isBottomButton={false} showHeight={false} alertstyle={[styles.alert, lifted]}>
      {authorised ? (
        <Code {...authorised} onClose={onClose} />
      ) : (
        <Entry onAuthorised={setAuthorised} onClose={onClose} />
      )}
      {/* An iPhone's stays lifted: a button must not move away under the press that closes the keyboard. */}
      <KeyboardSpacer style={styles.unseen} onToggle={(open, height) => open && setKeyboard(height)} />
    </XAlert>
  )
}

function Entry({onAuthorised, onClose}: {onAuthorised: (employee: Authorised) => void; onClose: () => void}) {
  const {store, store_id} = authModel.use(state => state.userInfos)
  const [entered, setEntered] = useState({tel: '', name: ''})
  const [error, setError] = useState('')
  // `edit` works on the entries before it, so changing one field keeps the other, and it clears
  // the error of the last attempt. `latest` is for handlers, whose own `entered` belongs to the
  // render that made them.
  const [latest, edit] = useSteps(entered, next => {
    setEntered(next)
    setError('')
  })
  const nameField = useRef<TextInput>(null)

  // Shows the text in the form and passes it to `announce` as well. It returns nothing, so `return
  // refuse(...)` ends a send quietly, without a failure.
  const refuse = (text: string) => {
    setError(text)
    announce(text)
  }

  // The name is an argument because the done key passes the field's own text, while the button
  // passes the latest entry. The phone is checked first, so with both wrong only its text appears.
  const {send, sending} = useSend(async (name: string) => {
    const {tel} = latest.current
    if (!REGEX.TEL.test(tel)) return refuse('请输入正确手机号')
    if (!name) return refuse('请输入正确姓名')
    setError('')
    // Spreading splits by code points, so a rare character made of two UTF-16 units is not cut in
    // half. A name of 13 letters is sent with its first 11, and trimming last also removes a blank
    // that the cut left at the end.
    const employee = {tel: tel.trim(), name: [...name].slice(0, mostLetters).join('').trim()}
    const reply = await certifyEmployee({...employee, store_id, end_point: 'H5'})
    // The refusal is shown in the form and then thrown, so that this send ends as a failure and
    // not as completed. What was typed stays for another try.
    if (reply.code !== 0) {
      refuse(reply.msg ?? '')
      throw failureOf(reply, reply.msg)
    }
    // Replaces the form by the code, which can only be drawn from a link.
    if (reply.data?.console_url) onAuthorised({...employee, link: reply.data.console_url})
  })

  return (
    <View style={[styles.face, styles.entry]}>
      <Text style={styles.title}>授权员工</Text>
      <Text style={styles.text}>{store?.store_name}</Text>
      <Field
        label="手机号"
        keyboardType="numeric"
        maxLength={11}
        returnKeyType="next"
        inputAccessoryViewButtonLabel="下一项"
        value={entered.tel}
        onChangeText={tel => edit(before => ({...before, tel}))}
        onSubmitEditing={() => nameField.current?.focus()}
      />
      {/* An iPhone counts the letters of pinyin while it is composed, so the name is cut when it is sent. */}
      <Field
        ref={nameField}
        label="姓名"
        maxLength={whichPhone() === 'ios' ? undefined : mostLetters}
        returnKeyType="done"
        value={entered.name}
        onChangeText={name => edit(before => ({...before, name}))}
        onSubmitEditing={({nativeEvent}) => send(nativeEvent.text)}
      />
      {error ? (
        <Text role="alert" style={styles.error}>
          {error}
        </Text>
      ) : null}
      <View style={styles.buttons}>
        <Button plain text="取消" onPress={onClose} />
        <Button busy={sending} text={sending ? '加载中' : '确定'} onPress={() => send(latest.current.name)} />
      </View>
    </View>
  )
}

/**
 * Has nothing left to send: its button just closes the alert. The picture is one labelled element
 * to a screen reader.
 */
const Code = ({name, tel, link, onClose}: Authorised & {onClose: () => void}) => (
  <View style={[styles.face, styles.code]}>
    <Text style={styles.title}>授权码</Text>
    <Text style={styles.hint}>请使用下方的手机号微信扫码认证</Text>
    <Text style={styles.text}>{`${name} ${tel}`}</Text>
    <View accessible role="img" aria-label="认证二维码" style={styles.qr}>
      <QrCode value={link} size={190} />
    </View>
    <View style={styles.buttons}>
      <Button text="确定" onPress={onClose} />
    </View>
  </View>
)

/** No autofill: it would offer the administrator's own name and number. */
const Field = ({label, ...input}: TextInputProps & {label: string; ref?: Ref<TextInput>}) => (
  <View style={styles.field}>
    <Text style={styles.label}>{label}</Text>
    <TextInput
      accessibilityLabel={label}
      placeholder="请输入"
      autoComplete="off"
      blurOnSubmit={false}
      style={styles.input}
      {...input}
    />
  </View>
)

type ButtonProps = {text: string; plain?: boolean; busy?: boolean; onPress: () => void}

/**
 * `busy` dims the button and marks it for assistive technology, but does not disable it: a press
 * still reaches `onPress`.
 */
const Button = ({text, plain, busy, onPress}: ButtonProps) => (
  <Pressable
    accessibilityRole="button"
    aria-busy={busy}
    style={({pressed}) => [styles.button, plain && styles.plain, pressed && styles.pressed, busy && styles.busy]}
    onPress={onPress}
  >
    <Text style={[styles.text, !plain && styles.white]}>{text}</Text>
  </Pressable>
)

/**
 * The spacer has no height because it only reports the keyboard; the margin on the alert does the
 * lifting. The automatic top margin of `buttons` pushes them to the bottom of a face that is
 * shorter than its minimum height, and `minWidth: 0` lets an input shrink beside its label.
 */
const styles = StyleSheet.create({
  alert: {width: 295},
  unseen: {height: 0},
  face: {width: 295, alignItems: 'center', padding: 20},
  entry: {minHeight: 298, gap: 10},
  code: {minHeight: 398, gap: 8},
  title: {color: '#1D2129', fontSize: 17, fontWeight: '500', lineHeight: 24},
  text: {color: '#1D2129', fontSize: 15, lineHeight: 20, textAlign: 'center'},
  hint: {color: '#FF6F00', fontSize: 13},
  error: {alignSelf: 'stretch', color: 'rgba(255, 33, 33, 1)', fontSize: 14, lineHeight: 20},
  field: {
    width: 255,
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '#F4F5F7',
  },
  label: {width: 60, color: '#1D2129', fontSize: 15},
  input: {flex: 1, minWidth: 0, height: '100%', padding: 0, color: '#1D2129', fontSize: 15},
  qr: {width: 200, minHeight: 187, alignItems: 'center', backgroundColor: '#fff'},
  buttons: {alignSelf: 'stretch', flexDirection: 'row', gap: 13, marginTop: 'auto'},
  button: {flex: 1, height: 40, justifyContent: 'center', borderRadius: 4, backgroundColor: '#1A6AFF'},
  plain: {borderWidth: StyleSheet.hairlineWidth, borderColor: '#C9CDD4', backgroundColor: '#fff'},
  pressed: {opacity: 0.8},
  busy: {opacity: 0.4},
  white: {color: '#fff'},
})
