/*
 * Shows the help page: the suggestions panel, a row that opens the feedback form and, for those
 * with the right to it, a footer for customer service. The footer's sheet hands the chosen entry
 * to `contact`, which opens either WeCom or the chat page in the web view. All addresses come from
 * `settings.help` and are read at the tap.
 */
import {ActionSheet, type ActionSheetItem} from '@tamo/common/components/ActionSheet'
import {SafeBottom} from '@tamo/common/components/SafeBottom'
import {useOpenRoute} from '@tamo/core/navigation'
import {hasRight} from '@tamo/core/permissions'
import {settings} from '@tamo/core/settings'
import {OpenWechat} from '@tamo/phone/wecom'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {TOKEN} from '@tamo/theme/foundation'
import {StyleSheet, Text, View} from 'react-native'
import {Item} from '../Item'
import {SettingsPage} from '../SettingsPage'
import {getSignature} from './getSignature'
import {Suggestions} from './Suggestions'

/**
 * `contact` compares `value`, so a new entry also needs a branch there; without one, choosing it
 * does nothing.
 */
const channels = [
  {label: 'Orvane系统客服', value: 'wechat'},
  {label: '本地生活客服', value: 'udesk'},
]

function ServiceBar() {
  const open = useOpenRoute()

  function contact({value}: ActionSheetItem) {
    const {weComCorpId, weComUrl, chatUrl} = settings.help
    // An error thrown while opening ends in the log and the page stays usable. Without an
    // `OpenWechat` module the first choice does nothing. The chat's signature is made here, at the
    // tap, so that its timestamp is that of the visit.
    try {
      if (value === 'wechat') OpenWechat?.openCustomerService({cropId: weComCorpId, url: weComUrl})
      if (value === 'udesk') open('baseWebView', {title: '本地生活客服', url: chatUrl + getSignature()})
    } catch (error) {
      console.warn('customer service not opened:', error)
    }
  }

  return (
    <View style={styles.bar}>
      <ActionSheet hiddenHeader showCancel showSafeBottom lists={channels} style={styles.button} onChange={contact}>
        <TamoIconfontNew name="xiaoxitixing" size={20} color={TOKEN.primary_10} />
        <Text style={styles.text}>在线客服</Text>
      </ActionSheet>
      <SafeBottom />
    </View>
  )
}

export function HelpPage() {
  const open = useOpenRoute()
  // Without the right, `footer` gets `false` and no bar is drawn.
  const mayContact = hasRight(['联系客服', '查询'])
  return (
    <SettingsPage title="客服与帮助" footer={mayContact && <ServiceBar />}>
      <Suggestions />
      <Item
        boxStyle="miniBox"
        label="产品反馈"
        subLabel="拍砖，吐槽！"
        onPress={() => open('baseWebView', {title: '用户需求反馈', url: settings.help.feedbackUrl})}
      />
    </SettingsPage>
  )
}

const styles = StyleSheet.create({
  bar: {backgroundColor: '#fff'},
  button: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: TOKEN.space_1, height: 52},
  text: {color: TOKEN.primary_10, fontSize: 16, fontWeight: '600'},
})
