/*
 * Has a person set a new password and confirm a phone before the account is let in. One form holds
 * the values, and the route's type picks which set of requests sends the code and confirms the
 * change. Confirming checks the form, sends it, empties the old password where it was kept and
 * pops the screen. Removing the screen, by whichever way, ends the unfinished sign-in.
 */
import {StackActions} from '@react-navigation/native'
import {icons} from '@tamo/common/assets'
import {CodeButton, codeSentText} from '@tamo/common/blocks/LoginField'
import {Button} from '@tamo/common/components/Button'
import {type FormFieldRecord, FormItems} from '@tamo/common/components/FormItems'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {XBottomFixed} from '@tamo/common/components/XBottomFixed'
import {XText} from '@tamo/common/components/XText'
import {useCountdown, useKeyboardTop} from '@tamo/core/hooks'
import type {ScreenProps} from '@tamo/core/navigation'
import {REGEX} from '@tamo/core/numbers'
import {useSend} from '@tamo/core/requests'
import {authModel, endUnfinishedSignIn} from '@tamo/core/session'
import {showToast} from '@tamo/theme/floating'
import {colors, TOKEN} from '@tamo/theme/foundation'
import {type RefObject, useEffect, useRef} from 'react'
import {FormProvider, useForm} from 'react-hook-form'
import {Image, StyleSheet, type TextInput, View} from 'react-native'
import {autofill} from './autofill'
import {type ChangeForm, throughErp, throughIdaas} from './changeRequests'
import {FormScroll} from './FormScroll'
import {changeFault, isStrong, mismatchText} from './rules'
import type {LoginInfoParams} from './screens'
import {signInFormFiller} from './signInForm'
import {useSubmit} from './useSubmit'

/**
 * Route params win over the stored sign-in; `||` lets an empty string fall back as well. A tel
 * that does not pass as a phone number is dropped, so the person starts with an empty field
 * instead of one with a format hint.
 */
const startValues = ({company_id, account, password, tel = ''}: LoginInfoParams): ChangeForm => ({
  company_id: company_id || authModel.state.company_id,
  account: account || authModel.state.account,
  password: password || authModel.state.password,
  phone: REGEX.TEL.test(tel) ? tel : '',
  pwd: '',
  newPassword: '',
  code: '',
})

// Leaves a small phone room for the hints.
const narrow = {newStyle: true, labelStyles: {width: 88}}

/**
 * A falsy `shown`, '' included, gives null. Callers can thus pass `pwd && !isStrong(pwd)` and an
 * untouched field shows no complaint.
 */
const hint = (shown: unknown, text = '请检查格式') =>
  shown ? (
    <XText size12 danger style={styles.hint}>
      {text}
    </XText>
  ) : null

/** For an account that is not let in before it has a new password and a phone. */
export function LoginInfo({route, navigation}: ScreenProps<'LoginInfo'>) {
  const params = route.params ?? {}
  const idaas = params.type === 'idaas'
  // Both sets offer sendCode and confirm and take the same form values, so nothing below needs to
  // know which one is in use, except the check in confirm().
  const requests = idaas ? throughIdaas : throughErp(params)
  const form = useForm({defaultValues: startValues(params)})
  // Watching the whole form renders the screen again on each change, which the hints in the rows
  // rely on.
  const values = form.watch()
  const {pwd, newPassword, phone} = values
  const countdown = useCountdown()
  const maxHeight = useKeyboardTop()
  // The form's own `setFocus` waits for a timer, and a quick key would land in the field before.
  const confirmationInput = useRef<TextInput>(null)
  const phoneInput = useRef<TextInput>(null)
  const codeInput = useRef<TextInput>(null)

  // The tokens of the refused sign-in are not left to the next at this phone.
  useEffect(() => navigation.addListener('beforeRemove', endUnfinishedSignIn), [navigation])

  const {send: sendCode} = useSend(async () => {
    await requests.sendCode(values)
    showToast(codeSentText(phone))
  })
  // The two passwords are emptied only after confirm has succeeded, since the old one is then out
  // of date; a rejected request leaves them for another try. The values are read from the form at
  // the moment of sending, not from the last render.
  const {submit, sending} = useSubmit(async () => {
    const fillSignIn = signInFormFiller()
    await requests.confirm(form.getValues())
    authModel.setPassWord('')
    fillSignIn({pwd: ''})
    return StackActions.pop()
  })

  // An empty phone is told and makes the callback give false without asking for a code. Otherwise
  // the callback passes on what sendCode gives.
  const askForCode = () =>
    countdown.start(async () => {
      if (!phone) showToast('手机号不能为空')
      return Boolean(phone) && sendCode()
    })
  // Reached from the button and from the done key of the last field. Neither is disabled during a
  // send, so the first line is what stops a second request. A fault is told and nothing is sent.
  function confirm() {
    if (sending) return
    const fault = changeFault(form.getValues(), idaas)
    if (fault) showToast(fault)
    else submit()
  }

  // The keyboard stays, for the next field or the next try.
  const asked = {require: true, submitBehavior: 'submit'} as const
  // Chains the fields by their refs: new password, confirmation, phone, code. The ref is read when
  // the key is pressed, because it is still empty while the rows are being built.
  const leadsTo = (next: RefObject<TextInput | null>) =>
    ({
      ...asked,
      returnKeyType: 'next',
      inputAccessoryViewButtonLabel: '下一项',
      onSubmitEditing: () => next.current?.focus(),
    }) as const
  const secret = {...autofill.newPassword, secureTextEntry: true, placeholder: '请输入新密码'}
  // For the rows that show whose password is being changed. The blank placeholder keeps an empty
  // one from prompting for text that cannot be entered.
  const fixed = {editable: false, placeholder: ' ', inputStyle: styles.fixed}
  // The names are the keys of ChangeForm and tie each row to its value. Hints appear while typing:
  // with 'Abcd1234' as the new password, a confirmation of 'Abcd' shows the mismatch until the
  // rest is typed. They do not block anything themselves; confirm() does that.
  const rows: FormFieldRecord[] = [
    {name: 'company_id', label: '授权机构号', ...fixed},
    {name: 'account', label: '账号', ...fixed, ...autofill.account},
    {name: 'password', label: '原密码', ...fixed, require: true, secureTextEntry: true, ...autofill.oldPassword},
    {name: 'pwd', label: '新密码', ...secret, ...leadsTo(confirmationInput), unitComp: hint(pwd && !isStrong(pwd))},
    {
      name: 'newPassword',
      ref: confirmationInput,
      label: '确认新密码',
      ...secret,
      ...leadsTo(phoneInput),
      unitComp: hint(newPassword && newPassword !== pwd, mismatchText),
    },
    {
      name: 'phone',
      ref: phoneInput,
      label: '手机号',
      placeholder: '请输入手机号',
      ...autofill.phone,
      ...leadsTo(codeInput),
      unitComp: hint(phone && !REGEX.TEL.test(phone)),
    },
    {
      name: 'code',
      ref: codeInput,
      label: '验证码',
      placeholder: '请输入验证码',
      ...asked,
      ...autofill.code,
      returnKeyType: 'done',
      inputAccessoryViewButtonLabel: '完成',
      onSubmitEditing: confirm,
      unitComp: (
        <CodeButton {...countdown} style={[styles.send, countdown.locked && styles.waiting]} onPress={askForCode} />
      ),
    },
  ]

  // Cancel goes back only while the screen has focus, so a second tap during the closing does not
  // take the page below as well. The confirm button turns pale during a send but goes on taking
  // taps, which confirm() drops.
  const footer = (
    <View style={styles.footer}>
      <Button
        title="取消"
        radius={22}
        containerStyle={styles.fill}
        buttonStyle={[styles.button, styles.cancel]}
        titleStyle={styles.cancelTitle}
        onPress={() => navigation.isFocused() && navigation.goBack()}
      />
      <Button
        title="确定"
        radius={22}
        containerStyle={styles.fill}
        buttonStyle={[styles.button, sending && styles.sending]}
        onPress={confirm}
      />
    </View>
  )
  // The limit from the keyboard is set on the outermost view, so the footer moves up with the page
  // and the form scrolls in what remains. The page's own keyboard spacer is off, as room would
  // otherwise be made twice.
  return (
    <View style={[styles.fill, {maxHeight}]}>
      <PageWrapper title="信息编辑" disabeldKeybordSpacer>
        <XBottomFixed footer={footer}>
          <FormScroll>
            <View style={styles.notice}>
              <Image source={icons.iconTips} style={styles.tips} />
              <View style={styles.fill}>
                <XText size13 warning style={styles.noticeLine}>
                  为保障您的信息安全，请修改密码，并绑定手机号
                </XText>
                <XText size13 warning style={styles.noticeLine}>
                  密码须为8～20位，含大小写字母和数字，不能有符号
                </XText>
              </View>
            </View>
            <View style={styles.card}>
              <FormProvider {...form}>
                <FormItems data={rows.map(row => ({...row, ...narrow}))} style={styles.rows} />
              </FormProvider>
            </View>
          </FormScroll>
        </XBottomFixed>
      </PageWrapper>
    </View>
  )
}

/**
 * `waiting`, `sending` and `cancel` carry just a colour: they are laid over a base style in an
 * array, where the later entry wins.
 */
const styles = StyleSheet.create({
  notice: {flexDirection: 'row', gap: TOKEN.space_1, padding: TOKEN.space_3, backgroundColor: '#FEF7E7'},
  tips: {width: 16, height: 16, marginTop: 2},
  noticeLine: {lineHeight: 20},
  card: {margin: TOKEN.space_3, paddingHorizontal: TOKEN.space_3, borderRadius: 12, backgroundColor: colors.white},
  rows: {marginTop: 0, paddingLeft: 10},
  fixed: {color: colors.textGrey},
  hint: {marginLeft: TOKEN.space_1},
  send: {color: '#1C6AFF', fontSize: TOKEN.font_size_4},
  waiting: {color: colors.textGrey},
  footer: {flexDirection: 'row', gap: TOKEN.space_3, padding: TOKEN.space_3, backgroundColor: colors.white},
  fill: {flex: 1},
  button: {height: 44},
  sending: {backgroundColor: TOKEN.primary_3},
  cancel: {backgroundColor: colors.lineGrey},
  cancelTitle: {color: colors.black},
})
