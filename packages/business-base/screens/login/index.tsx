import {loginPictures} from '@tamo/common/assets/loginPictures'
import {references} from '@tamo/common/assets/references'
import {navigationRef} from '@tamo/core/navigation'
import {dataOf, useSend} from '@tamo/core/requests'
import {LoginApi} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {type HotLoginResult, type LoginAccount, useAliOnepass, useLoginStore} from '@tamo/core/sign-in'
import {emit} from '@tamo/phone/events'
import {colors} from '@tamo/theme/constants'
import {showToast} from '@tamo/theme/floating'
import {Image, ImageBackground, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native'
import {Field} from './Field'

const images = references(loginPictures)

const tabs = [
  {key: '1', title: '验证码登录'},
  {key: '2', title: '密码登录'},
]

export function LoginScreen() {
  const {isLogin, accountList, setIsLogin} = useLoginStore()
  return (
    <ImageBackground source={images.loginBackground} style={styles.page}>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Image source={images.loginLogo} style={styles.logo} />
        <Text style={styles.title}>{isLogin ? '选择账号' : '欢迎登录'}</Text>
        {isLogin ? <Accounts accounts={accountList} onBack={() => setIsLogin(false)} /> : <Form />}
      </ScrollView>
    </ImageBackground>
  )
}

function tellResult(_tab?: string | null, result?: HotLoginResult) {
  if (!result) return
  if (!('token' in result)) return showToast(result.msg || '密码错误', {kind: 'fail'})
  const {company_id, account, pwd} = useLoginStore.getState().params.phonePwd
  showToast('该账号需要先修改密码')
  navigationRef.current?.navigate('LoginInfo', {...result, company_id, account, password: pwd})
}

function Form() {
  const {curTab, verifyStatus, setCurTab, setVerifyStatus, idaasHotLogin} = useLoginStore()
  const {init} = useAliOnepass(false)
  const isLoading = authModel.use(state => state.isLoading)
  const {send: signIn, sending} = useSend(() => idaasHotLogin(curTab, true, tellResult))
  const locked = isLoading || sending

  const backToTabs = () => {
    setCurTab(verifyStatus === 'verify' ? '2' : '1')
    setVerifyStatus(null)
  }

  return (
    <>
      {verifyStatus ? (
        <Text style={styles.hint}>请先验证手机号</Text>
      ) : (
        <View style={styles.tabs}>
          {tabs.map(({key, title}) => (
            <Text
              key={key}
              accessibilityRole="tab"
              aria-selected={curTab === key}
              onPress={() => setCurTab(key)}
              style={[styles.tab, curTab === key && styles.chosenTab]}
            >
              {title}
            </Text>
          ))}
        </View>
      )}
      {curTab === '1' ? <CodeFields /> : <PasswordFields />}
      <Pressable
        accessibilityRole="button"
        disabled={locked}
        onPress={() => signIn()}
        style={({pressed}) => [styles.button, pressed && styles.pressed, locked && styles.locked]}
      >
        <Text style={styles.buttonText}>{locked ? '登录中...' : '登录'}</Text>
      </Pressable>
      <View style={styles.others}>
        {verifyStatus ? (
          <Other title="返回" onPress={backToTabs} />
        ) : (
          <>
            <Other title="本机号码一键登录" onPress={init} />
            <Other title="飞书登录" onPress={() => emit('requestFeishuLogin')} />
          </>
        )}
      </View>
    </>
  )
}

const Other = ({title, onPress}: {title: string; onPress: () => unknown}) => (
  <Text accessibilityRole="button" style={styles.other} onPress={onPress}>
    {title}
  </Text>
)

function CodeFields() {
  const {phone, code} = useLoginStore(state => state.params.code)
  const {verifyStatus, setParams} = useLoginStore()
  const {send: sendCode, sending} = useSend(async () => {
    const send = verifyStatus === 'verify' ? LoginApi.getCustomerLoginCode : LoginApi.getIdaasLoginCode
    await dataOf(send({phone: {phone_number: phone}}))
    showToast('验证码已发送')
  })

  return (
    <>
      <Field label="手机号" value={phone} keyboardType="phone-pad" onChange={value => setParams({phone: value}, '1')} />
      <Field label="验证码" value={code} keyboardType="number-pad" onChange={value => setParams({code: value}, '1')}>
        <Text
          accessibilityRole="button"
          disabled={sending || !phone}
          onPress={() => sendCode()}
          style={[styles.send, (sending || !phone) && styles.locked]}
        >
          获取验证码
        </Text>
      </Field>
    </>
  )
}

function PasswordFields() {
  const {company_id, account, pwd} = useLoginStore(state => state.params.phonePwd)
  const setParams = useLoginStore(state => state.setParams)
  return (
    <>
      <Field label="机构号" value={company_id} onChange={value => setParams({company_id: value}, '2')} />
      <Field label="账号" value={account} onChange={value => setParams({account: value}, '2')} />
      <Field label="密码" value={pwd} secret onChange={value => setParams({pwd: value}, '2')} />
    </>
  )
}

function Accounts({accounts, onBack}: {accounts: LoginAccount[]; onBack: () => void}) {
  const {send: signIn} = useSend((account: LoginAccount) => authModel.onePassIdaasLogin(account))
  return (
    <>
      {accounts.length ? null : <Text style={styles.hint}>没有可用的账号</Text>}
      {accounts.map(account => (
        <Pressable
          key={`${account.company_id}-${account.account}`}
          accessibilityRole="button"
          onPress={() => signIn(account)}
          style={({pressed}) => [styles.account, pressed && styles.pressed]}
        >
          <Text style={styles.accountName}>{account.account}</Text>
          <Text style={styles.accountPlace}>{account.store_name || account.company_name}</Text>
        </Pressable>
      ))}
      <View style={styles.others}>
        <Other title="返回" onPress={onBack} />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.white},
  content: {paddingHorizontal: 32, paddingTop: 88, paddingBottom: 32},
  logo: {width: 72, height: 72, marginBottom: 24},
  title: {marginBottom: 28, color: colors.black, fontSize: 26, fontWeight: '600'},
  hint: {marginBottom: 20, color: colors.textGrey, fontSize: 14},
  tabs: {flexDirection: 'row', gap: 24, marginBottom: 20},
  tab: {paddingVertical: 6, color: colors.textGrey, fontSize: 16},
  chosenTab: {color: colors.black, fontWeight: '600'},
  send: {color: colors.primary, fontSize: 14},
  button: {
    height: 48,
    marginTop: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: colors.primary,
  },
  pressed: {opacity: 0.8},
  locked: {opacity: 0.4},
  buttonText: {color: colors.white, fontSize: 16, fontWeight: '500'},
  others: {flexDirection: 'row', justifyContent: 'center', gap: 32, marginTop: 28},
  other: {padding: 6, color: colors.blackGray, fontSize: 14},
  account: {marginBottom: 12, padding: 16, borderRadius: 8, backgroundColor: colors.white},
  accountName: {color: colors.black, fontSize: 16, fontWeight: '500'},
  accountPlace: {marginTop: 4, color: colors.textGrey, fontSize: 13},
})
