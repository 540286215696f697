/*
 * Asks whether the store's payment certification is due and, if so, shows a notice with two ways
 * on: to the certification page, or to a second dialog that asks whether it is really done. Only
 * confirming there sends the update. The notice depends on the loaded answer and on the answer
 * last closed, the second dialog on a flag of its own.
 */
import {useNavigation} from '@react-navigation/native'
import {images} from '@tamo/common/assets'
import {useChanges} from '@tamo/core/hooks'
import {type RequestOptions, tellRefusal, useLoad, useSend} from '@tamo/core/requests'
import {checkPaymentNotice, updatePaymentNotice} from '@tamo/core/requests/endpoints'
import {authModel} from '@tamo/core/session'
import {sendUserType} from '@tamo/core/utilities'
import {TamoButton} from '@tamo/tamo/button'
import {TamoModal} from '@tamo/tamo/modal'
import {TamoText} from '@tamo/tamo/text'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {useState} from 'react'
import {Image, StyleSheet, View} from 'react-native'

/**
 * Reads the session at the moment of the call, so the check and the later update each name the
 * store that is current then.
 */
function merchant() {
  const user = authModel.state.userInfos
  return {store_id: user.store_id, merchants_type: sendUserType(user).merchants_type}
}

/** A record, so that each answer is another one. */
async function check(_: object, options?: RequestOptions) {
  // A code other than 0 makes `due` false, so a refused check brings up no notice.
  const {code, data} = await tellRefusal(checkPaymentNotice(merchant(), options))
  return {due: code === 0 && data}
}

/**
 * Ends in a comma because the bold sentence that follows it in the notice carries it on.
 */
const warning = `${' '.repeat(8)}为提升门店服务品质，认证完成后将开通更多支付优惠渠道。此认证事关门店正常经营及资金安全，未按时完成认证将导致门店无法正常收银！请务必尽快完成认证操作，`

/** Tells a store that it has to be certified with the payment services, until somebody says that it is. */
export function AuthenticationDialog() {
  const navigation = useNavigation()
  const user = authModel.use(state => state.userInfos)
  // `check` ignores `profile` and reads the session itself, so the parameter serves only to tell
  // loads apart. The check is enabled only for a user with a store.
  const {data: answer} = useLoad(check, {profile: useChanges(user)}, {enabled: Boolean(user.store_id)})
  const {send} = useSend(updatePaymentNotice)
  // Holds the closed answer itself instead of a flag. The comparison is by identity: after another
  // load, a new `{due: true}` differs from the closed `{due: true}`, and the notice shows again.
  const [seen, setSeen] = useState<typeof answer>()
  const [confirming, setConfirming] = useState(false)

  // Marks the notice as seen in the same press that moves on, so it doesn't stay over the second
  // dialog or the page being opened.
  const closeAnd = (next: () => void) => () => {
    setSeen(answer)
    next()
  }
  // Sends nothing and leaves `seen` alone, so the notice stays closed until a load gives another
  // answer.
  const cancel = () => setConfirming(false)
  function confirm() {
    setConfirming(false)
    // Not awaited: the dialog is closed whatever becomes of the request. The store is read anew
    // here, not kept from the check.
    send({...merchant(), notice_window: 0})
  }

  return (
    <>
      <TamoModal isVisible={Boolean(answer?.due) && answer !== seen} showClose={false} bodyStyle={styles.card}>
        <Image source={images.authenticationDialog} style={styles.picture} />
        <TamoText semiBold font_size_8 role="heading" style={styles.title}>
          支付通道升级通知
        </TamoText>
        <TamoText font_size_4 style={styles.text}>
          {'致各加盟商及门店负责人: '}
        </TamoText>
        <TamoText font_size_4 style={styles.text}>
          {warning}
          <TamoText semiBold font_size_4>
            逾期将影响门店收银。
          </TamoText>
          时间紧迫，请立即处理!感谢理解与配合！
        </TamoText>
        <View style={styles.buttons}>
          <TamoButton type="ghost" style={styles.button} onPress={closeAnd(() => setConfirming(true))}>
            已认证
          </TamoButton>
          <TamoButton
            type="primary"
            style={styles.button}
            onPress={closeAnd(() => navigation.navigate('RemoteAppBms.acquiringAuthentication'))}
          >
            去认证
          </TamoButton>
        </View>
      </TamoModal>
      <TamoModal
        isVisible={confirming}
        title="是否完成认证？"
        onClose={cancel}
        onBackdropPress={cancel}
        onBackButtonPress={cancel}
      >
        <TamoText font_size_4 style={[styles.text, styles.question]}>
          请您确认是否已完成支付宝和微信商家认证
        </TamoText>
        <View style={styles.buttons}>
          <TamoButton style={styles.button} onPress={cancel}>
            未完成
          </TamoButton>
          <TamoButton type="primary" style={styles.button} onPress={confirm}>
            已完成
          </TamoButton>
        </View>
      </TamoModal>
    </>
  )
}

const styles = StyleSheet.create({
  card: {paddingTop: 0},
  picture: {width: normalize(200), height: normalize(120), alignSelf: 'center', marginTop: normalize(-72)},
  title: {marginBottom: TOKEN.space_3, textAlign: 'center'},
  text: {lineHeight: normalize(22)},
  question: {textAlign: 'center'},
  buttons: {flexDirection: 'row', gap: TOKEN.space_3, marginTop: TOKEN.space_5},
  button: {flex: 1},
})
