/*
 * Shows who is signed in, links to three pages and offers the sign-out. Nothing is kept here: the
 * person comes from authModel, a row hands its route to navigation, and the button only emits
 * 'logOut', leaving the work to whoever listens.
 */
import {PageWrapper} from '@tamo/common'
import {emit} from '@tamo/phone/events'
import {TamoButton, TamoCell} from '@tamo/tamo'
import {StyleSheet, View} from 'react-native'
import type {RemoteScreenProps} from '../types'

/**
 * The keys are route names and must match what the navigator knows. Their order is the order of
 * the rows.
 */
const pages = {NoticeSetting: '消息通知', HardwareSetting: '硬件设置', HelpPage: '客服与帮助'}

/** The settings behind the drawer: they lead to the host's own pages, and a person signs out here. */
export default function MinSetting({authModel, navigation}: RemoteScreenProps) {
  const {name, tel} = authModel.state.userInfos
  // Only the last row goes without a divider: with three pages, places 0 and 1 have one.
  return (
    <PageWrapper title="设置" theme="light-content">
      <View style={styles.card}>
        <TamoCell title="当前用户" value={name} isLink={false} />
        <TamoCell title="手机号" value={tel || '未绑定'} isLink={false} divider={false} />
      </View>
      <View style={[styles.card, styles.pages]}>
        {Object.entries(pages).map(([route, title], place, all) => (
          <TamoCell
            key={route}
            title={title}
            divider={place < all.length - 1}
            onPress={() => navigation.navigate(route)}
          />
        ))}
      </View>
      <TamoButton size="xl" style={styles.signOut} textStyle={styles.signOutText} onPress={() => emit('logOut')}>
        退出登录
      </TamoButton>
    </PageWrapper>
  )
}

/**
 * pages follows card in the style list, so its zero top margin wins and the gap between the cards
 * stays 12, not 24.
 */
const styles = StyleSheet.create({
  card: {margin: 12, borderRadius: 8, backgroundColor: '#fff'},
  pages: {marginTop: 0, overflow: 'hidden'},
  signOut: {marginHorizontal: 12, borderWidth: 0, borderRadius: 8, backgroundColor: '#fff'},
  signOutText: {color: '#F53F3F', fontWeight: '400'},
})
