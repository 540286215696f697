import {StackActions} from '@react-navigation/native'
import {icons} from '@tamo/common/assets'
import {Button} from '@tamo/common/components/Button'
import {PageWrapper} from '@tamo/common/components/PageWrapper'
import {XBottomFixed} from '@tamo/common/components/XBottomFixed'
import {XText} from '@tamo/common/components/XText'
import {useCountdown} from '@tamo/core/hooks'
import type {ScreenProps} from '@tamo/core/navigation'
import {REGEX} from '@tamo/core/numbers'
import {useSend} from '@tamo/core/requests'
import {authModel} from '@tamo/core/session'
import {showToast} from '@tamo/theme/floating'
import {colors, TOKEN} from '@tamo/theme/foundation'
import {FormProvider, useForm} from 'react-hook-form'
import {Image, StyleSheet, View} from 'react-native'
import {autofill} from './autofill'
import {CodeButton} from './CodeButton'
import {type ChangeForm, throughErp, throughIdaas} from './changeRequests'
import {type FormFieldRecord, FormItems} from './FormItems'
import {FormScroll} from './FormScroll'
import {changeFault, codeSentText, isStrong, mismatchText} from './rules'
import type {LoginInfoParams} from './screens'
import {useSubmit} from './useSubmit'

const startValues = ({company_id, account, password, tel = ''}: LoginInfoParams): ChangeForm => ({
  company_id: company_id || authModel.state.company_id,
  account: account || authModel.state.account,
  password: password || authModel.state.password,
  phone: REGEX.TEL.test(tel) ? tel : '',
  pwd: '',
  newPassword: '',
  code: '',
})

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
  const requests = idaas ? throughIdaas : throughErp(params)
  const form = useForm({defaultValues: startValues(params)})
  const values = form.watch()
  const {pwd, newPassword, phone} = values
  const countdown = useCountdown()

  const {send: sendCode} = useSend(async () => {
    await requests.sendCode(values)
    showToast(codeSentText(phone))
  })
  const {submit, sending} = useSubmit(async () => {
    await requests.confirm(values)
    authModel.setPassWord('')
    return StackActions.pop()
  })

  const askForCode = () =>
    countdown.start(async () => {
      if (!phone) showToast('手机号不能为空')
      return Boolean(phone) && sendCode()
    })
  function confirm() {
    if (sending) return
    const fault = changeFault(values, idaas)
    if (fault) showToast(fault)
    else submit()
  }

  const leadsTo = (name: keyof ChangeForm) =>
    ({require: true, returnKeyType: 'next', onSubmitEditing: () => form.setFocus(name)}) as const
  const secret = {...autofill.newPassword, secureTextEntry: true, placeholder: '请输入新密码'}
  const rows: FormFieldRecord[] = [
    {name: 'company_id', label: '授权机构号', editable: false},
    {name: 'account', label: '账号', editable: false, ...autofill.account},
    {name: 'password', label: '原密码', editable: false, require: true, secureTextEntry: true, ...autofill.oldPassword},
    {name: 'pwd', label: '新密码', ...secret, ...leadsTo('newPassword'), unitComp: hint(pwd && !isStrong(pwd))},
    {
      name: 'newPassword',
      label: '确认新密码',
      ...secret,
      ...leadsTo('phone'),
      unitComp: hint(newPassword && newPassword !== pwd, mismatchText),
    },
    {
      name: 'phone',
      label: '手机号',
      placeholder: '请输入手机号',
      ...autofill.phone,
      ...leadsTo('code'),
      unitComp: hint(phone && !REGEX.TEL.test(phone)),
    },
    {
      name: 'code',
      label: '验证码',
      placeholder: '请输入验证码',
      require: true,
      ...autofill.code,
      returnKeyType: 'done',
      onSubmitEditing: confirm,
      unitComp: <CodeButton countdown={countdown} color="#1C6AFF" onPress={askForCode} />,
    },
  ]

  const footer = (
    <View style={styles.footer}>
      <Button
        title="取消"
        radius={22}
        containerStyle={styles.half}
        buttonStyle={[styles.button, styles.cancel]}
        titleStyle={styles.cancelTitle}
        onPress={() => navigation.goBack()}
      />
      <Button
        title="确定"
        radius={22}
        containerStyle={styles.half}
        buttonStyle={[styles.button, sending && styles.sending]}
        onPress={confirm}
      />
    </View>
  )
  return (
    <PageWrapper title="信息编辑">
      <XBottomFixed footer={footer}>
        <FormScroll>
          <View style={styles.notice}>
            <Image source={icons.iconTips} style={styles.tips} />
            <View style={styles.half}>
              <XText size13 warning style={styles.noticeLine}>
                为保障您的信息安全，请修改密码，并绑定手机号
              </XText>
              <XText size13 warning style={styles.noticeLine}>
                密码至少设置8位数，且必须包含大小写字母
              </XText>
            </View>
          </View>
          <View style={styles.card}>
            <FormProvider {...form}>
              <FormItems data={rows} />
            </FormProvider>
          </View>
        </FormScroll>
      </XBottomFixed>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  notice: {flexDirection: 'row', gap: TOKEN.space_1, padding: TOKEN.space_3, backgroundColor: '#FEF7E7'},
  tips: {width: 16, height: 16, marginTop: 2},
  noticeLine: {lineHeight: 20},
  card: {margin: TOKEN.space_3, paddingHorizontal: TOKEN.space_3, borderRadius: 12, backgroundColor: colors.white},
  hint: {marginLeft: TOKEN.space_1},
  footer: {flexDirection: 'row', gap: TOKEN.space_3, padding: TOKEN.space_3, backgroundColor: colors.white},
  half: {flex: 1},
  button: {height: 44},
  sending: {backgroundColor: TOKEN.primary_3},
  cancel: {backgroundColor: colors.lineGrey},
  cancelTitle: {color: colors.black},
})
