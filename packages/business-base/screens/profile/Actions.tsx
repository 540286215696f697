/*
 * Lists the drawer's actions as rows: switching the account, theme, help, settings and version.
 * Most rows open a page under one common prefix, while switching the account first looks at the
 * signed-in user. The user's details come from the shared session state.
 */
import {useNavigation} from '@react-navigation/native'
import {useDeviceInfo} from '@tamo/core/hooks'
import {authModel} from '@tamo/core/session'
import {EnvironmentConfig} from '@tamo/core/settings'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {showToast} from '@tamo/theme/floating'
import {TOKEN} from '@tamo/theme/foundation'
import {StyleSheet, View} from 'react-native'
import {Cell, iconLook} from './Cell'

export function Actions({updateWaits}: {updateWaits?: boolean}) {
  const navigation = useNavigation()
  const {store_name, account, access_token, isTemporarily} = authModel.use(state => state.userInfos)
  const {isPDA} = useDeviceInfo()
  // Gives back a press handler and does not navigate by itself: `open('HelpPage')` leads to
  // `RemoteAppBase.HelpPage` once the row is pressed.
  const open = (page: string) => () => navigation.navigate(`RemoteAppBase.${page}`)

  // A temporary session gets no reaction at all, and a token of six characters or fewer gets a
  // toast. Otherwise the account list opens, also when the token is not a string.
  function switchAccount() {
    if (isTemporarily) return
    if (typeof access_token === 'string' && access_token.length <= 6) showToast('无操作权限')
    else navigation.navigate('AccountListView', {})
  }

  // Empty parts are dropped before joining, so a missing store name leaves just the account,
  // without a dash.
  return (
    <View>
      <Cell
        title="切换账号"
        iconName={<TamoIconfontNew name="caidan-qiehuanzhanghao" {...iconLook} />}
        value={[store_name, account].filter(Boolean).join('-')}
        valueTextNumberOfLines={1}
        onPress={switchAccount}
      />
      {isPDA ? null : <Cell title="切换主题" iconName="iconPifu" onPress={open('SwitchTheme')} />}
      <Cell title="客服与帮助" iconName="bangzhu" onPress={open('HelpPage')} />
      <Cell title="设置" iconName="shezhi" onPress={open('MinSetting')} />
      <Cell
        title="版本管理"
        iconName="guanyu"
        value={EnvironmentConfig.appVersion}
        valueExtra={updateWaits ? <View role="img" aria-label="有新版本" style={styles.dot} /> : null}
        onPress={open('AboutVersion')}
      />
    </View>
  )
}

const styles = StyleSheet.create({dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: TOKEN.red_10}})
