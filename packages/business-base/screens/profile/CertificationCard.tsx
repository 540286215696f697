/*
 * Shows whether the user has completed the real-name certification and starts it on a press. For
 * an administrator it adds a second button, which only calls `onAuthorise` and leaves the rest to
 * the parent.
 */
import {references} from '@tamo/common/assets/references'
import {useSend} from '@tamo/core/requests'
import type {CertificationStatus} from '@tamo/core/requests/endpoints'
import {TamoText} from '@tamo/tamo/text'
import {TOKEN} from '@tamo/theme/foundation'
import {Image, ImageBackground, StyleSheet, TouchableOpacity, View} from 'react-native'
import {startCertification} from './startCertification'

type CertificationCardProps = {status?: CertificationStatus | null; onAuthorise: () => void}

const pictures = references({
  auth_bg: ['images/auth_bg', 927, 228],
  auth1: ['images/auth1', 132, 132],
  add: ['images/add', 80, 80],
})

export function CertificationCard({status, onAuthorise}: CertificationCardProps) {
  const {send} = useSend(startCertification)
  // Both conditions are needed, so an activated account whose operator is not verified still gets
  // the inviting texts. So does a status that is null or not there yet.
  const certified = status?.is_activated && status.proxy_operator_is_verified
  // The add button lies beside the pressable content and not inside it, so pressing it does not
  // start the certification too.
  return (
    <ImageBackground source={pictures.auth_bg} style={styles.card}>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} style={styles.content} onPress={() => send()}>
        <Image source={pictures.auth1} style={styles.icon} />
        <View style={styles.texts}>
          <TamoText font_size_6 semiBold>
            {certified ? '已实名认证' : '实名认证'}
          </TamoText>
          <TamoText font_size_2 grey_7>
            {certified ? '您已完成实名认证，享受在线签约服务' : '认证电子签，即享在线签约服务'}
          </TamoText>
        </View>
      </TouchableOpacity>
      {status?.admin ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="授权员工"
          style={styles.add}
          onPress={onAuthorise}
        >
          <Image source={pictures.add} style={styles.addPicture} />
        </TouchableOpacity>
      ) : null}
    </ImageBackground>
  )
}

/**
 * The hidden overflow cuts the background picture to the rounded corners. The padding of `add`
 * widens its 20 point picture to a touch area of 44.
 */
const styles = StyleSheet.create({
  card: {margin: 16, marginTop: 20, borderRadius: 12, overflow: 'hidden', backgroundColor: TOKEN.primary_1},
  content: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 16},
  icon: {width: 44, height: 44},
  texts: {flex: 1, gap: 4},
  add: {position: 'absolute', top: 6, right: 0, padding: 12},
  addPicture: {width: 20, height: 20},
})
