import {authModel} from '@tamo/core/session'
import {colors} from '@tamo/theme/constants'
import {showToast} from '@tamo/theme/floating'
import {useState} from 'react'
import {Pressable, StyleSheet, Text, TextInput, View} from 'react-native'

export function LoginScreen() {
  const [fields, setFields] = useState({company_id: '', account: '', password: ''})
  const isLoading = authModel.use(state => state.isLoading)
  const locked = isLoading || Object.values(fields).some(value => !value)

  const field = (name: keyof typeof fields, placeholder: string, secret = false) => (
    <TextInput
      value={fields[name]}
      onChangeText={value => setFields({...fields, [name]: value})}
      placeholder={placeholder}
      placeholderTextColor={colors.placeholderGrey}
      secureTextEntry={secret}
      autoCapitalize="none"
      autoCorrect={false}
      style={styles.field}
    />
  )

  const signIn = () =>
    authModel
      .onePassIdaasLogin(
        {loginType: 'idaas_password', curTab: '2', ...fields},
        undefined,
        result => {
          if ('msg' in result && result.msg) showToast(result.msg, {kind: 'fail'})
        },
        {isHiddenMsg: true},
      )
      .catch(() => showToast('登录失败，请检查网络后重试', {kind: 'fail'}))

  return (
    <View style={styles.page}>
      <Text style={styles.title}>欢迎登录</Text>
      {field('company_id', '机构号')}
      {field('account', '账号')}
      {field('password', '密码', true)}
      <Pressable
        accessibilityRole="button"
        disabled={locked}
        onPress={signIn}
        style={({pressed}) => [styles.button, pressed && styles.pressed, locked && styles.locked]}
      >
        <Text style={styles.buttonText}>{isLoading ? '登录中...' : '登录'}</Text>
      </Pressable>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, paddingHorizontal: 32, paddingTop: 120, backgroundColor: colors.white},
  title: {marginBottom: 36, color: colors.black, fontSize: 26, fontWeight: '600'},
  field: {
    height: 48,
    marginBottom: 16,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: colors.greyBg,
    color: colors.black,
    fontSize: 15,
  },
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
})
