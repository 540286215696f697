/*
 * Fills in for a screen that the remote application doesn't have: `App` draws it when the host
 * gives a route but `screens` knows no such name. The menu entry of the route supplies the title
 * and the picture, and the props supply the technical facts. Those facts are listed under a header
 * that opens and closes them, with `open` as the only state of the page.
 */
import {PageWrapper, XCollapse} from '@tamo/common'
import {useMenuEntry} from '@tamo/common/config/remoteRoute'
import {TamoIconfont, TamoText, TOKEN} from '@tamo/tamo'
import {useState} from 'react'
import {Image, ScrollView, StyleSheet, View} from 'react-native'
import type {RemoteScreenProps} from './types'

/** Stands for a page that the application's own team builds. What the host has handed over is folded away. */
export default function PlainScreen({authModel, componentName, remoteApp, route}: RemoteScreenProps) {
  const user = authModel.use(state => state.userInfos.name)
  const {name, image} = useMenuEntry(route)
  const [open, setOpen] = useState(false)
  // The labels double as keys and are shown in this order. The route's parameters come last, so
  // one with the same name as a fact above takes over its value, and a route without parameters
  // adds nothing.
  const facts = {
    页面: `${remoteApp}.${componentName}`,
    版本: __VERSION__,
    当前用户: user || '未登录',
    ...route.params,
  }
  // An empty menu name gets the general title as well, because of `||`. An image given as a string
  // is taken as an address and wrapped in `uri`; anything else goes to `Image` as it is. The facts
  // are turned into rows only while the card is open: strings appear unchanged and other values as
  // JSON, so a parameter `{id: 7}` reads `{"id":7}`.
  return (
    <PageWrapper title={name || '业务应用'} theme="light-content">
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>
          {image ? (
            <Image
              source={typeof image === 'string' ? {uri: image} : image}
              resizeMode="contain"
              style={styles.picture}
            />
          ) : null}
          <TamoText grey_45 style={styles.note}>
            此页面由应用团队开发，演示环境中暂无内容
          </TamoText>
        </View>
        <View style={styles.card}>
          <XCollapse
            isExpanded={open}
            onToggle={setOpen}
            header={
              <View style={styles.row}>
                <TamoText grey_45 style={styles.value}>
                  技术信息
                </TamoText>
                <TamoIconfont name={open ? 'shangjiantou' : 'xiajiantou'} size={12} color={TOKEN.grey_45} />
              </View>
            }
          >
            {open
              ? Object.entries(facts).map(([label, value]) => (
                  <View key={label} style={styles.row}>
                    <TamoText grey_45 style={styles.label}>
                      {label}
                    </TamoText>
                    <TamoText style={styles.value}>
                      {typeof value === 'string' ? value : JSON.stringify(value)}
                    </TamoText>
                  </View>
                ))
              : null}
          </XCollapse>
        </View>
      </ScrollView>
    </PageWrapper>
  )
}

/**
 * Labels have a fixed width and values take the rest of the row, so the values line up in a
 * column.
 */
const styles = StyleSheet.create({
  page: {padding: TOKEN.space_3, gap: TOKEN.space_3},
  card: {borderRadius: TOKEN.border_radius_m, backgroundColor: '#fff'},
  picture: {alignSelf: 'center', width: 56, height: 56, marginTop: TOKEN.space_6},
  note: {padding: TOKEN.space_4, paddingBottom: TOKEN.space_6, textAlign: 'center'},
  row: {flexDirection: 'row', alignItems: 'center', padding: TOKEN.space_3},
  label: {width: 110},
  value: {flex: 1},
})
