/*
 * Shows the avatar, name, phone number and company of the signed-in user, all read from the
 * session's userInfos, so that a change there draws them again. A button in the corner leads to
 * the screen where they are edited. The avatar falls back to a bundled picture, and taps on it are
 * counted towards the debugging panel.
 */
import {useNavigation} from '@react-navigation/native'
import {images} from '@tamo/common/assets'
import {PageSpyManager} from '@tamo/core/remote-debugging'
import {authModel} from '@tamo/core/session'
import {textIn} from '@tamo/core/utilities'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {TamoText} from '@tamo/tamo/text'
import {TOKEN} from '@tamo/theme/foundation'
import {useRef, useState} from 'react'
import {Image, Pressable, StyleSheet, TouchableOpacity, View} from 'react-native'

const TAPS_WITHIN = 3000

/** Six quick taps let support staff in. */
function useSupportGesture() {
  // A ref, because counting taps must not draw the component again.
  const run = useRef({taps: 0, last: 0}).current
  return () => {
    const now = Date.now()
    // The gap is measured from the previous tap, not the first: taps at 0, 2.9 and 5.8 seconds
    // count as 3, while a gap above 3000 ms starts again at 1.
    run.taps = now - run.last > TAPS_WITHIN ? 1 : run.taps + 1
    run.last = now
    if (run.taps <= 5) return
    run.taps = 0
    PageSpyManager.getInstance().show()
  }
}

/** Who is signed in, and for which company. */
export function Person() {
  const navigation = useNavigation()
  const {name, tel, company_id, company_name, avatar_url} = authModel.use(state => state.userInfos)
  // Keeps the address that failed instead of a flag, so a new avatar_url is tried even after the
  // old one broke.
  const [broken, setBroken] = useState<string>()
  const tap = useSupportGesture()
  return (
    <View style={styles.person}>
      <Pressable accessible={false} tabIndex={-1} onPress={tap}>
        <Image
          accessibilityLabel="头像"
          source={avatar_url && avatar_url !== broken ? {uri: avatar_url} : images.newAvatar}
          resizeMethod="resize"
          style={styles.avatar}
          onError={() => setBroken(avatar_url)}
        />
      </Pressable>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="编辑个人信息"
        style={styles.edit}
        onPress={() => navigation.navigate('RemoteAppBase.UserInfo')}
      >
        <TamoIconfontNew name="bianji" size={20} color={TOKEN.grey_7} />
      </TouchableOpacity>
      <TamoText semiBold numberOfLines={2} style={[styles.line, styles.name]}>
        {name}
      </TamoText>
      <TamoText grey_45 font_size_4 style={styles.line}>{` ${tel ?? ''}`}</TamoText>
      <TamoText grey_7 font_size_4 numberOfLines={2} style={styles.line}>
        {`${textIn(company_id)}｜${textIn(company_name)}`}
      </TamoText>
    </View>
  )
}

const styles = StyleSheet.create({
  person: {alignItems: 'center', gap: 4, paddingHorizontal: 16, paddingTop: 32},
  avatar: {width: 64, height: 64, borderRadius: 32, backgroundColor: TOKEN.grey_05},
  edit: {position: 'absolute', top: 12, right: 4, padding: 12},
  line: {textAlign: 'center'},
  name: {marginTop: 8, fontSize: 20},
})
