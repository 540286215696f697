/*
 * Sets a new password for one of the accounts handed over by the route, together with the phone
 * number and captcha that came with them. The button and the keyboard's done key both lead to
 * `check`, which passes a chosen account on to `submit` only when the two passwords raise no
 * fault. After a successful answer the sign-in form is filled, and the page leaves by itself after
 * a pause.
 */
import {StackActions} from '@react-navigation/native'
import {Field, Glyph, PasswordField} from '@tamo/common/blocks/LoginField'
import {Loading} from '@tamo/common/components/Loading'
import type {ScreenProps} from '@tamo/core/navigation'
import {type AccountRecord, LoginApi} from '@tamo/core/requests/endpoints'
import {authModel, sleep} from '@tamo/core/sign-in'
import {recordsIn} from '@tamo/core/utilities'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {TamoText} from '@tamo/tamo/text'
import {showToast} from '@tamo/theme/floating'
import {TOKEN} from '@tamo/theme/foundation'
import {useRef, useState} from 'react'
import {Keyboard, Pressable, StyleSheet, type TextInput, View} from 'react-native'
import {AccountSheet} from './AccountSheet'
import {autofill} from './autofill'
import {RecoveryPage} from './RecoveryPage'
import {maskedPhone, resetFault} from './rules'
import {signInFormFiller} from './signInForm'
import {useSubmit} from './useSubmit'

/**
 * In milliseconds: how long the success toast stands before the page goes.
 */
const TIME_TO_READ = 800

/** The second step: one of the phone's accounts gets its new password. */
export function ResetPasswordScreen({route}: ScreenProps<'ResetPassword'>) {
  // The route may be opened without params. The defaults keep `tel` and `captcha` strings, and
  // `maskedPhone` reads the length of `tel` on every render.
  const {data, tel = '', captcha = ''} = route.params ?? {}
  const accounts = recordsIn(data?.user?.accounts)
  // The first account is preselected. With an empty list this is undefined, and `check` then asks
  // for an account instead of sending.
  const [chosen, setChosen] = useState(accounts.at(0))
  const [password, setPassword] = useState('')
  const [confirmation, setConfirmation] = useState('')
  const [choosing, setChoosing] = useState(false)
  const confirmationInput = useRef<TextInput>(null)

  const {submit, sending} = useSubmit(async ({id, company_id = '', account = ''}: AccountRecord) => {
    // Has to come before the request: the filler remembers the form as it is now and later fills
    // it only if it is still the same object.
    const fillSignIn = signInFormFiller()
    const reset = {password, captcha, company_id, phone: {phone_number: tel}, id}
    Loading.show()
    // The loading sign goes on success and on failure. A rejection skips all the steps below, so
    // the form is untouched and the page stays.
    await LoginApi.idaasResetpwdConfirm.data(reset).finally(Loading.hide)
    showToast('修改成功，即将返回登录页面')
    authModel.setAccount(account)
    // The same name can be another account in the organisation that was typed there.
    fillSignIn({company_id: String(company_id), account, pwd: ''})
    // The wait comes after the form is filled, so going back during it already shows the chosen
    // account there.
    await sleep(TIME_TO_READ)
    // Only describes the way out; `useSubmit` dispatches it against this page's own key.
    return StackActions.pop()
  })

  // The text is a parameter because the done key passes what the field holds at that moment, which
  // the state of this render may not have yet. The button passes the state.
  function check(confirmation: string) {
    if (sending) return
    if (!chosen) return showToast('请选择账号')
    const fault = resetFault(password, confirmation)
    if (fault) showToast(fault.text, {duration: fault.duration})
    else submit(chosen)
  }
  function openSheet() {
    Keyboard.dismiss()
    setChoosing(true)
  }
  function choose(account: AccountRecord) {
    setChosen(account)
    setChoosing(false)
  }

  // The account field is for display only: its wrapper takes no touches, so a tap on it reaches
  // the Pressable around it and opens the sheet.
  return (
    <RecoveryPage
      title="设置密码"
      subtitle={`短信已发送至 +${maskedPhone(tel)}`}
      button={{title: '提交', pale: !(chosen && password && confirmation), onPress: () => check(confirmation)}}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`更换账号 ${chosen?.account ?? ''}`}
        onPress={openSheet}
      >
        <View pointerEvents="none">
          <Field
            icon={<Glyph name="yonghu" />}
            placeholder="手机号码"
            {...autofill.account}
            editable={false}
            tabIndex={-1}
            value={chosen?.account ?? ''}
            suffix={
              <View style={styles.change}>
                <TamoText font_size_4 primary_10>
                  更换账号
                </TamoText>
                <TamoIconfontNew name="sanjiaoxiala1" size={10} color={TOKEN.primary_10} />
              </View>
            }
          />
        </View>
      </Pressable>
      <PasswordField
        {...autofill.newPassword}
        placeholder="请输入8-20位密码"
        value={password}
        onChangeText={setPassword}
        returnKeyType="next"
        onSubmitEditing={() => confirmationInput.current?.focus()}
      />
      <PasswordField
        {...autofill.newPassword}
        ref={confirmationInput}
        placeholder="请再次输入密码"
        value={confirmation}
        onChangeText={setConfirmation}
        returnKeyType="done"
        onSubmitEditing={({nativeEvent}) => check(nativeEvent.text)}
      />
      <AccountSheet visible={choosing} accounts={accounts} onChoose={choose} onClose={() => setChoosing(false)} />
    </RecoveryPage>
  )
}

const styles = StyleSheet.create({
  change: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_1, paddingLeft: TOKEN.space_3},
})
