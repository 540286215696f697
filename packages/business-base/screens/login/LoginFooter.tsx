/*
 * Draws the foot of the login page: the WeChat and Feishu buttons when they may be offered, and
 * below them the app version and a download link, which show in every state. The buttons need the
 * store to be at the plain form, with no account list and no phone to verify or bind, and
 * `useSocialOffered` to have said yes. A press goes through `onceAgreed`, which starts the login
 * or leaves its name in the store behind the agreement modal.
 */
import type {PictureReference} from '@tamo/common/assets/references'
import {EnvironmentConfig} from '@tamo/core/settings'
import {useLoginStore} from '@tamo/core/sign-in'
import {whichPhone} from '@tamo/phone/device'
import {emit} from '@tamo/phone/events'
import {links} from '@tamo/phone/links'
import {onNetworkReturn} from '@tamo/phone/network/onNetworkReturn'
import {compareVersion, updateApi} from '@tamo/remote/update-api'
import {normalize} from '@tamo/theme/constants'
import {showToast} from '@tamo/theme/floating'
import {TOKEN} from '@tamo/theme/foundation/tokens'
import {useEffect, useState} from 'react'
import {Image, Pressable, StyleSheet, Text, View} from 'react-native'
import {askAgreement} from './agreement'
import {loginStyles} from './loginStyles'
import {pictures} from './pictures'
import {useWeChatLogin} from './weChat'

const {appVersion, ossDownloadUrl} = EnvironmentConfig

/** A version that an app store is reviewing offers no other ways in, and neither does one of which that isn't known. */
function useSocialOffered() {
  // Begins as false, so the buttons stay hidden until the first good read. A failed read doesn't
  // touch it: the last known answer stands.
  const [offered, setOffered] = useState(false)
  useEffect(() => {
    // No entry for this platform counts as nothing under review. With an `appVersion` of 2.1.0 and
    // `auditVersions` of ['2.1.0'], `compareVersion` gives 0, `some` is true and `offered` becomes
    // false.
    const read = () =>
      updateApi
        .requestApkConfig()
        .then(config => {
          const underReview = config[whichPhone()]?.auditVersions ?? []
          setOffered(!underReview.some(version => compareVersion(version, appVersion) === 0))
        })
        .catch(error => console.warn('the versions under review were not read:', error.message))
    read()
    // Reading again when the network returns lets a launch without a connection still get its
    // buttons. The returned value serves as the effect's cleanup.
    return onNetworkReturn(read)
  }, [])
  return offered
}

/**
 * `start` isn't kept when the agreement is missing. Just `type` goes into the store, as
 * `pendingLoginType`, so whatever goes on after the agreement has to begin the login from that
 * name.
 */
function onceAgreed(type: 'wechat' | 'feishu', start: () => unknown) {
  if (useLoginStore.getState().agreement) start()
  else askAgreement(type)
}

const handleDownloadLink = () => links.open(ossDownloadUrl).catch(() => showToast('无法打开下载地址'))

export function LoginFooter() {
  const atStart = useLoginStore(state => !state.verifyStatus && !state.isLogin)
  const offered = useSocialOffered()
  const startWeChat = useWeChatLogin()

  return (
    <View style={[loginStyles.column, styles.footer]}>
      {atStart && offered ? (
        <View style={styles.social}>
          <View style={styles.line}>
            <View style={styles.rule} />
            <Text style={loginStyles.note}>更多登录方式</Text>
            <View style={styles.rule} />
          </View>
          <View style={[styles.line, styles.buttons]}>
            <SocialButton
              name="微信登录"
              picture={pictures.wechat_login_icon}
              onPress={() => onceAgreed('wechat', startWeChat)}
            />
            <SocialButton
              name="飞书登录"
              picture={pictures.feishu_login_icon}
              onPress={() => onceAgreed('feishu', () => emit('requestFeishuLogin'))}
            />
          </View>
        </View>
      ) : null}
      <View style={styles.line}>
        <Text style={loginStyles.note}>版本号：V {appVersion}</Text>
        <View style={styles.divider} />
        <Text style={loginStyles.link} onPress={handleDownloadLink}>
          最新下载地址
        </Text>
      </View>
    </View>
  )
}

/**
 * The button shows a picture without text, so `name` is there for screen readers. `hitSlop` lets a
 * touch land up to 6 outside the edges.
 */
const SocialButton = ({name, picture, onPress}: {name: string; picture: PictureReference; onPress: () => void}) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={name}
    hitSlop={6}
    style={({pressed}) => pressed && styles.pressed}
    onPress={onPress}
  >
    <Image source={picture} style={loginStyles.login_icon} />
  </Pressable>
)

/**
 * The automatic top margin takes up the spare height of the page and so pushes the footer to the
 * bottom. `buttons` follows `line` in the style array, which makes its wider gap win.
 */
const styles = StyleSheet.create({
  footer: {marginTop: 'auto', gap: normalize(30), paddingVertical: TOKEN.space_5},
  social: {gap: TOKEN.space_4},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: TOKEN.space_3},
  buttons: {gap: TOKEN.space_8},
  pressed: {opacity: 0.7},
  rule: {width: normalize(64), height: StyleSheet.hairlineWidth, backgroundColor: TOKEN.grey_1},
  divider: {width: StyleSheet.hairlineWidth, height: normalize(12), backgroundColor: TOKEN.grey_15},
})
