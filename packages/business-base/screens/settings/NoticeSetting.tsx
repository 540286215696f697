/*
 * Draws the page of notice switches: the push switch, whose value the server holds, and on Android
 * two more for voice and font size, kept in the phone's storage and in authModel. Rows hold no
 * value of their own. A flip goes through useSend to the row's save function, and the new value
 * comes back as a prop from the mirrored server status or from authModel.
 */
import {FeatureHintIcon} from '@tamo/common/components/FeatureHintIcon'
import {TamoRed} from '@tamo/common/components/TamoRed'
import {reloadLists, useLoad, useReloading, useSend} from '@tamo/core/requests'
import {readNoticeStatus, updateNoticeStatus} from '@tamo/core/requests/endpoints/erpMdm'
import {authModel} from '@tamo/core/session'
import {FONT_STATE_KEY, jsonStorage, VOICE_STATE_KEY} from '@tamo/core/storage'
import {whichPhone} from '@tamo/phone/device'
import {emit} from '@tamo/phone/events'
import {useMirror} from '@tamo/tamo/held'
import {useEffect, useRef} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {itemStyles} from './Item'
import {SettingsPage} from './SettingsPage'
import {SwitchItem} from './SwitchItem'

/** The tabs that gather red dots. */
export const RouteTabs = [
  {key: 'home', title: '首页'},
  {key: 'application', title: '应用'},
  {key: 'mine', title: '我的'},
]

/**
 * usePushSwitch returns exactly `value` and `save`, so its result can be spread into a row;
 * renaming either field has to be done in both places.
 */
type NoticeRowProps = {
  title: string
  dotKey: string
  hint: string
  value: boolean
  save: (value: boolean) => Promise<void>
}

/**
 * `dotKey` names both the red dot and the hint icon, so the two must keep sharing one key. The dot
 * is filed under the third of RouteTabs, 'mine'; reordering that array would move it to another
 * tab.
 */
function NoticeRow({title, dotKey, hint, value, save}: NoticeRowProps) {
  const {send} = useSend(save)
  const label = (
    <View style={styles.label}>
      <Text numberOfLines={1} style={itemStyles.label}>
        {title}
      </Text>
      <View style={styles.dot}>
        <TamoRed redParams={{tabKey: RouteTabs[2].key, key: dotKey}} />
      </View>
      <FeatureHintIcon size={20} color="#C9CDD4" showProps={{type: 'tips', desc: hint, key: dotKey}} />
    </View>
  )
  return <SwitchItem label={title} renderLabel={label} value={value} onValueChange={send} />
}

function usePushSwitch() {
  const id = authModel.use(state => state.userInfos.id)
  // A ref, because changing it must not redraw the page; the loader reads it when it runs.
  const isReload = useRef(false)
  // The first time without the hook's options, so that the client tells of a failure: the page has no place for it.
  const {data, loading, again} = useLoad(
    (_, options) => readNoticeStatus.data({id}, isReload.current ? options : undefined),
    {id},
    {enabled: Boolean(id)},
  )
  // A save may outlast its page, which the phone's back key leaves.
  useReloading(() => {
    // Goes one way only: once a reload is asked for while nothing is loading, later loads get the
    // hook's options. A reload during the first load leaves it false, so that repeat still counts
    // as a first one.
    isReload.current ||= !loading
    again()
  })
  // What was saved holds until the next answer.
  const [status, setStatus] = useMirror(data)

  // Without a user id there is nothing to save to and the promise resolves quietly. A refused
  // update rejects, so the caller learns of it and the status keeps its old value.
  async function save(value: boolean) {
    if (!id) return
    // `finally` reloads the lists after a failure too, since the server may hold something other
    // than what is shown.
    await updateNoticeStatus.data({id, request_order_notice_state: value}).finally(reloadLists)
    setStatus({request_order_notice_state: value})
  }
  // Reads as off until the first answer has come.
  return {value: Boolean(status?.request_order_notice_state), save}
}

/**
 * Storage comes first: if the write fails, authModel and with it the switch keep the old value.
 */
async function saveVoice(value: boolean) {
  await jsonStorage.setItem(VOICE_STATE_KEY, value)
  authModel.setVoiceState(value)
}

async function saveFont(value: boolean) {
  await jsonStorage.setItem(FONT_STATE_KEY, value)
  authModel.setFontState(value)
  // Sent last, so that a listener finds the storage and authModel already changed.
  emit('WMSFontRefresh', value)
}

export function NoticeSetting() {
  const push = usePushSwitch()
  const voice = authModel.use(state => state.voiceState)
  const font = authModel.use(state => state.fontState)
  // The results are dropped here, as the rows read both values from authModel. One failed read is
  // logged and leaves the page usable.
  useEffect(() => {
    Promise.all([authModel.getVoiceState(), authModel.getFontState()]).catch(error =>
      console.warn('notice switches not read:', error),
    )
  }, [])

  return (
    <SettingsPage title="消息通知">
      <NoticeRow title="补货单推送状态" dotKey="storePush" hint="开启后可接收到门店补货的配送通知消息" {...push} />
      {whichPhone() === 'android' && (
        <>
          <NoticeRow
            title="语音播报"
            dotKey="voiceKey"
            hint="开启后拣货任务可接听语音播报"
            value={voice}
            save={saveVoice}
          />
          <NoticeRow
            title="字体大小跟随系统"
            dotKey="fontKey"
            hint="开启后拣货任务字体大小跟随系统设置"
            value={font}
            save={saveFont}
          />
        </>
      )}
    </SettingsPage>
  )
}

const styles = StyleSheet.create({
  label: {flexDirection: 'row', alignItems: 'center', flexShrink: 1},
  // Keeps its room when the dot goes, so that the icon stays under the finger.
  dot: {alignSelf: 'flex-start', width: 8},
})
