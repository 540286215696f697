import {PageWrapper} from '@tamo/common'
import {emit} from '@tamo/phone/events'
import {TamoButton, TamoCell} from '@tamo/tamo'
import {StyleSheet, View} from 'react-native'
import type {RemoteScreenProps} from '../types'

/** The settings behind the drawer: where a person signs out. */
export default function MinSetting({authModel}: RemoteScreenProps) {
  const {name, tel} = authModel.state.userInfos
  return (
    <PageWrapper title="设置" theme="light-content">
      <View style={styles.card}>
        <TamoCell title="当前用户" value={name} isLink={false} />
        <TamoCell title="手机号" value={tel || '未绑定'} isLink={false} divider={false} />
      </View>
      <TamoButton size="xl" style={styles.signOut} textStyle={styles.signOutText} onPress={() => emit('logOut')}>
        退出登录
      </TamoButton>
    </PageWrapper>
  )
}

const styles = StyleSheet.create({
  card: {margin: 12, borderRadius: 8, backgroundColor: '#fff'},
  signOut: {marginHorizontal: 12, borderWidth: 0, borderRadius: 8, backgroundColor: '#fff'},
  signOutText: {color: '#F53F3F', fontWeight: '400'},
})
