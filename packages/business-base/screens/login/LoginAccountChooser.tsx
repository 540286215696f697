/*
 * Lists the accounts in the store's `accountList` and signs in with the one that is pressed.
 * `LoginScreen` shows it in place of the form while `isLogin` is set, so clearing that flag leads
 * back to the form. A press passes through `useSend` and `whileLocked` to `signIn`, which can turn
 * the entry down, then waits for the device check, and at last makes one of two `authModel` calls.
 */
import {useSend} from '@tamo/core/requests'
import {authModel, whileLocked} from '@tamo/core/session'
import {devicesNumCheck, type LoginAccount, useLoginStore} from '@tamo/core/sign-in'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {normalize} from '@tamo/theme/constants'
import {showToast} from '@tamo/theme/floating'
import {TOKEN} from '@tamo/theme/foundation/tokens'
import {Image, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native'
import {loginStyles, roleList} from './loginStyles'
import {pictures} from './pictures'

async function signIn(entry: LoginAccount) {
  // Taken before the device check is awaited, so `onLogin` works with the `accountInfo` that was
  // in the store when signing in began.
  const {setIsLogin, accountInfo} = useLoginStore.getState()
  // Applies just to entries from the password tab, '2'. The person is told why and sent back to
  // the form before the device check is made.
  if (entry.curTab === '2' && !entry.enable_login_account_password) {
    showToast('该账号不支持账号密码登录')
    return setIsLogin(false)
  }
  // A falsy answer ends the attempt here, with no message from this function and `isLogin` left as
  // it is.
  if (!(await devicesNumCheck(entry))) return
  // An entry with a `loginType` is handed over whole; the others sign in by account, company and
  // login token.
  if (entry.loginType) await authModel.onePassIdaasLogin(entry)
  else await authModel.onLogin(entry.account ?? '', entry.company_id, accountInfo.login_token, 'login')
}

export function LoginAccountChooser() {
  const accountList = useLoginStore(state => state.accountList)
  const {send} = useSend((entry: LoginAccount) => whileLocked(() => signIn(entry)))
  // Entries are keyed by place, so two that look alike still have different keys. Empty parts drop
  // out together with their separator: a `company_id` of 12 without a `company_name` reads "12",
  // with no bar after it.
  return (
    <View style={[loginStyles.column, styles.chooser]}>
      <Image source={pictures.app_logo} style={loginStyles.app_logo} />
      <Text accessibilityRole="header" style={[loginStyles.tabItem_active, styles.title]}>
        选择账号
      </Text>
      <ScrollView nestedScrollEnabled style={roleList.list} contentContainerStyle={styles.entries}>
        {accountList.map((entry, place) => (
          <Pressable
            key={place}
            accessibilityRole="button"
            style={({pressed}) => [styles.entry, pressed && styles.pressed]}
            onPress={() => send(entry)}
          >
            <View style={styles.lines}>
              <Text style={styles.company}>{[entry.company_id, entry.company_name].filter(Boolean).join(' | ')}</Text>
              <Text style={styles.account}>{[entry.store_name, entry.account].filter(Boolean).join('-')}</Text>
            </View>
            <TamoIconfontNew name="youjiantou" size={normalize(16)} color={TOKEN.grey_45} aria-hidden />
          </Pressable>
        ))}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  // On a phone that lies on its side the page scrolls, and some of the list is left.
  chooser: {flexGrow: 1, flexBasis: 0, minHeight: normalize(320), paddingTop: TOKEN.space_6},
  title: {marginBottom: TOKEN.space_6, textAlign: 'center'},
  entries: {gap: TOKEN.space_3},
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: TOKEN.space_2,
    padding: TOKEN.space_4,
    borderRadius: TOKEN.border_radius_s,
    backgroundColor: TOKEN.bg,
  },
  pressed: {opacity: 0.7},
  lines: {flex: 1, gap: TOKEN.space_1},
  company: {color: TOKEN.grey_10, fontSize: TOKEN.font_size_6, fontWeight: '500'},
  account: {color: TOKEN.grey_45, fontSize: TOKEN.font_size_3},
})
