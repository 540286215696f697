/*
 * Loads the accounts that belong to the signed-in person and shows them as cards, with the current
 * one marked. A tap runs `choose`, which turns some sessions away and otherwise passes the record
 * to `switchAccount` and leaves the screen. The whole answer travels along with the record,
 * because the ticket and the grant type that the switch needs sit on the answer.
 */
import {confirm} from '@tamo/common/components/confirm'
import {PageBody} from '@tamo/common/components/PageBody'
import {TitleHeader} from '@tamo/common/components/SearchFilterHeader/TitleHeader'
import type {ScreenProps} from '@tamo/core/navigation'
import {useLoad} from '@tamo/core/requests'
import {type AccountRecord, LoginApi, type OwnAccounts} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {recordsIn} from '@tamo/core/utilities'
import {TOKEN} from '@tamo/theme/foundation'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useAliCloudPush} from '../../push'
import {AccountCard} from './AccountCard'
import {switchAccount} from './switchAccount'

/**
 * Company and account together make the key, so company 7 with account `a1` gives `7 a1`. The
 * signed-in user has both fields too, which is how the current card is found.
 */
const keyOf = ({company_id, account}: Pick<AccountRecord, 'company_id' | 'account'>) => `${company_id} ${account}`

/**
 * The empty check and the list both read through this, so they agree on what counts as an account.
 */
const accountsIn = ({account_user_list}: OwnAccounts) => recordsIn(account_user_list)

/** The accounts of the signed-in person; a tap switches the whole app to one of them. */
export function AccountListView({navigation}: ScreenProps<'AccountListView'>) {
  const user = authModel.use(state => state.userInfos)
  useAliCloudPush()
  const {bottom} = useSafeAreaInsets()
  const load = useLoad(LoginApi.findAccounts, {
    company_id: user.company_id,
    phone_number: user.tel,
    account_id: user.id,
    idaas_login_type: user.login_type,
  })

  // A password sign-in gets an explanation instead of a switch; a temporary user's tap does
  // nothing.
  function choose(record: AccountRecord, accounts: OwnAccounts) {
    if (authModel.state.loginMethod === 'phone') {
      return void confirm({title: '提示', text: '账号密码登录用户无法切换账户', hideCancel: true})
    }
    // A second tap can come while the page slides away.
    if (user.isTemporarily || !navigation.isFocused()) return
    // The switch is not awaited. Going back at once takes the focus away, and that is what the
    // check above relies on.
    switchAccount(record, accounts)
    navigation.goBack()
  }

  return (
    <View style={styles.page}>
      <TitleHeader title="切换账号" />
      <PageBody load={load} empty="没有可切换的账号" isEmpty={accounts => !accountsIn(accounts).length}>
        {accounts => (
          <ScrollView style={styles.list} contentContainerStyle={{paddingBottom: bottom + TOKEN.space_3}}>
            {accountsIn(accounts).map(record => (
              <AccountCard
                key={keyOf(record)}
                record={record}
                userType={user.user_type}
                current={keyOf(record) === keyOf(user)}
                onPress={() => choose(record, accounts)}
              />
            ))}
          </ScrollView>
        )}
      </PageBody>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1},
  list: {borderBottomLeftRadius: TOKEN.border_radius_m, borderBottomRightRadius: TOKEN.border_radius_m},
})
