/*
 * Draws the sign-in form and sends it. The store's `curTab` picks one of three sets of fields;
 * they write to the store and share one `submit`, so sending reads its input from there and not
 * from props. The outcome comes back through `answer`, which asks for the agreement, shows a
 * refusal or goes on to the LoginInfo page. While `verifyStatus` is set, a heading stands where
 * the tabs were.
 */
import {navigationRef} from '@tamo/core/navigation'
import {useSend} from '@tamo/core/requests'
import {authModel} from '@tamo/core/session'
import {type HotLoginResult, hotLogin, idaasHotLogin, useLoginStore} from '@tamo/core/sign-in'
import {normalize} from '@tamo/theme/constants'
import {showToast} from '@tamo/theme/floating'
import {TOKEN} from '@tamo/theme/foundation/tokens'
import {type Ref, useState} from 'react'
import {Image, Pressable, StyleSheet, Text, useWindowDimensions, View} from 'react-native'
import {AgreementRow} from './AgreementRow'
import {askAgreement} from './agreement'
import {CodeLoginForm, type CodeLoginHandle} from './CodeLoginForm'
import {LoginTabSwitcher} from './LoginTabSwitcher'
import {AuthCodeLoginForm, DialogComponent, PasswordLoginForm} from './laterParts'
import {loginStyles} from './loginStyles'
import {pictures} from './pictures'

type LoginFormProps = {
  ref?: Ref<CodeLoginHandle>
  /** The fields and their button. */
  fieldsRef?: Ref<View>
}

/**
 * Tab '3' has no entry here, so a tap can't lead to `AuthCodeLoginForm`; other code has to set
 * `curTab` for that.
 */
const tabs = [
  {label: '手机号', value: '1'},
  {label: '账号密码', value: '2'},
]

export function LoginForm({ref, fieldsRef}: LoginFormProps) {
  const curTab = useLoginStore(state => state.curTab)
  const bound = useLoginStore(state => state.verifyStatus === 'bound')
  // Closing keeps the object and turns `visible` to false. The dialog stays mounted with its text,
  // and the next refusal is a change from false to true, which `DialogComponent` needs to show
  // itself again.
  const [refusal, setRefusal] = useState<{visible: boolean; content?: string}>()

  // The shape of `result` decides. None at all opens the agreement modal, one without a `token` is
  // a refusal, shown with its `msg` or a default text when that is empty, and one with a `token`
  // leads on.
  function answer(_tab?: string | null, result?: HotLoginResult) {
    if (!result) return askAgreement()
    if (!('token' in result)) return setRefusal({visible: true, content: result.msg || '密码错误'})
    // What was typed is spread after `result`, so it wins over fields of the same name there.
    const {company_id, account, pwd} = useLoginStore.getState().params.phonePwd
    navigationRef.current?.navigate('LoginInfo', {...result, company_id, account, password: pwd})
  }

  const {send, sending} = useSend(() => {
    // Read when sending, not when rendering, so a submit that follows a change of the store at
    // once, as in `useHandedIn`, goes out with the new tab and agreement.
    const {isIdaasLogin, curTab, agreement} = useLoginStore.getState()
    return (isIdaasLogin ? idaasHotLogin : hotLogin)(curTab, agreement, answer)
  })
  const submit = () => void send()

  // React Native may drop a view that just lays out its children. `collapsable={false}` keeps the
  // one around the fields, so that `fieldsRef` has a native view to point to.
  return (
    <View style={loginStyles.column}>
      <Logo />
      <Heading />
      <View ref={fieldsRef} role="form" collapsable={false} style={styles.fields}>
        {curTab === '1' ? (
          <CodeLoginForm ref={ref} onSubmit={submit} />
        ) : curTab === '2' ? (
          <PasswordLoginForm onSubmit={submit} />
        ) : (
          <AuthCodeLoginForm onSubmit={submit} />
        )}
        <Pressable
          accessibilityRole="button"
          aria-busy={sending}
          style={({pressed}) => [loginStyles.login_imm, styles.button, (pressed || sending) && styles.pressed]}
          onPress={submit}
        >
          <Text style={styles.buttonText}>{bound ? '绑定并登录' : '立即登录'}</Text>
        </Pressable>
      </View>
      <AgreementRow />
      {refusal ? (
        <DialogComponent
          {...refusal}
          title="密码错误"
          confirmText="找回密码"
          cancelText="确定"
          onConfirm={() => navigationRef.current?.navigate('ForgetPassWord')}
          onClose={() => setRefusal({...refusal, visible: false})}
        />
      ) : null}
    </View>
  )
}

function switchMode() {
  // Holds the value from before the switch, which is why the message below reads it the other way
  // round: true means the new way was just left, so it names the old one.
  const {isIdaasLogin, setIsIdaasLogin} = useLoginStore.getState()
  setIsIdaasLogin(!isIdaasLogin)
  authModel.setAuthorization('')
  showToast(`已切换至${isIdaasLogin ? '旧' : '新'}登录方式`)
}

/** Held for five seconds, it changes between the identity service and the sign-in from before it. */
function Logo() {
  // A window lower than `normalize(600)` gets no logo, and the long press that switches the mode
  // goes with it.
  if (useWindowDimensions().height < normalize(600)) return null
  return (
    <Pressable
      testID="logo"
      accessible={false}
      tabIndex={-1}
      delayLongPress={5000}
      onLongPress={switchMode}
      style={[loginStyles.app_logo, styles.logo]}
    >
      <Image source={pictures.app_logo} style={loginStyles.app_logo} />
    </Pressable>
  )
}

function Heading() {
  const {curTab, setCurTab, verifyStatus} = useLoginStore()
  if (!verifyStatus) {
    return (
      <>
        <Text accessibilityRole="header" style={styles.onlySpoken}>
          手机号或账号密码登录
        </Text>
        <LoginTabSwitcher value={curTab} options={tabs} onChange={setCurTab} />
      </>
    )
  }
  // A status other than 'verify' gets the words for binding a phone. There are no tabs here; the
  // way back to them is the screen's `stepBack`, which clears the status.
  return (
    <View style={styles.heading}>
      <Text accessibilityRole="header" style={loginStyles.tabItem_active}>
        {verifyStatus === 'verify' ? '请验证手机号' : '请绑定您的手机号'}
      </Text>
      {verifyStatus === 'verify' ? (
        <Text style={loginStyles.note}>此客服账号本次登录发生的操作日志绑定此手机号</Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  logo: {marginTop: TOKEN.space_6, cursor: 'auto', outlineWidth: 0},
  // For a screen reader the page needs a title; the eye has the logo.
  onlySpoken: {position: 'absolute', width: 1, height: 1, overflow: 'hidden', color: 'transparent'},
  heading: {minHeight: normalize(46), justifyContent: 'center', gap: TOKEN.space_1},
  fields: {marginTop: TOKEN.space_5},
  button: {marginTop: TOKEN.space_3},
  pressed: {opacity: 0.7},
  buttonText: {color: '#fff', fontSize: TOKEN.font_size_7, fontWeight: '500'},
})
