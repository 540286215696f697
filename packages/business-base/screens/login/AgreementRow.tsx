/*
 * Draws the row where the person ticks the agreement and opens either of its texts. The tick lives
 * in the login store rather than here, so the form, the code request and the social buttons read
 * the same flag at the moment they need it. The two links stand outside the pressable box, so
 * reading a text doesn't toggle the tick; they go through `readAgreement`, which closes the
 * agreement modal before it navigates.
 */
import {Glyph} from '@tamo/common/blocks/LoginField'
import {useLoginStore} from '@tamo/core/sign-in'
import {CheckPress} from '@tamo/theme/check-press'
import {TOKEN} from '@tamo/theme/foundation/tokens'
import {StyleSheet, Text, View} from 'react-native'
import {readAgreement} from './agreement'
import {loginStyles} from './loginStyles'

export function AgreementRow() {
  const agreement = useLoginStore(state => state.agreement)
  const setAgreement = useLoginStore(state => state.setAgreement)
  return (
    <View style={styles.row}>
      <CheckPress
        checked={agreement}
        accessibilityLabel="已阅读并同意"
        style={styles.box}
        onPress={() => setAgreement(!agreement)}
      >
        <Glyph name={agreement ? 'xuanzhong1' : 'weixuanzhong1'} color={agreement ? TOKEN.primary_10 : TOKEN.grey_25} />
        <Text style={loginStyles.note}>已阅读并同意</Text>
      </CheckPress>
      <Text style={[loginStyles.link, styles.link]} onPress={() => readAgreement('privacy')}>
        《隐私协议》、
      </Text>
      <Text style={[loginStyles.link, styles.link]} onPress={() => readAgreement('user')}>
        《用户协议》
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginTop: TOKEN.space_1},
  box: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_1, paddingVertical: TOKEN.space_3},
  link: {paddingVertical: TOKEN.space_3},
})
