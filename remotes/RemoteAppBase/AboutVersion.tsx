/*
 * Shows the version of the app, whether an update waits, and the version of each installed
 * application. Two loads feed the page, one for the list and one for the update mark. Pressing the
 * update cell checks for updates and then runs both loads again, so the list and the mark follow
 * from the same check. `nameOf` turns the names of containers into titles for the list.
 */
import {PageBody, PageWrapper} from '@tamo/common'
import {images} from '@tamo/common/assets'
import {systemData} from '@tamo/common/config/remoteRoute'
import {useLoad, useSend} from '@tamo/core/requests'
import {EnvironmentConfig} from '@tamo/core/settings'
import {installedVersions, updates} from '@tamo/remote/updates'
import {TamoCell, TamoText, TOKEN} from '@tamo/tamo'
import {Image, ScrollView, StyleSheet, View} from 'react-native'

/** Applications that are no business system. */
const others: Record<string, string | undefined> = {BASE: '基础应用', BI: '数据报表', IM: '消息'}

/**
 * Finds a title for a container by its name without the prefix, in capitals: `RemoteAppBase`
 * becomes `BASE` and is shown as 基础应用.
 */
function nameOf(container: string) {
  const key = container.replace('RemoteApp', '').toUpperCase()
  // The fixed names win over the business systems. A container that neither knows keeps its full
  // name, so its cell still has a title.
  return others[key] ?? systemData.find(({value}) => value === key)?.name ?? container
}

/** The versions of the app and of all that it has installed. */
export default function AboutVersion() {
  const versions = useLoad(installedVersions)
  // The arrow keeps `updates` as the `this` of the call, and keeps the arguments that `useLoad`
  // hands to its loader away from it.
  const waits = useLoad(() => updates.checkUpdateForRedDot())
  // The check has to end before the loads start again, or they could still read the state from
  // before it. If it fails, neither is repeated. Both are awaited, so the work counts as done only
  // when the page has its new data.
  const {send, sending} = useSend(async () => {
    await updates.triggerCheckUpdate()
    await Promise.all([versions.again(), waits.again()])
  })

  // While a check runs, its text takes the place of the update mark. An application with an empty
  // version is listed as not downloaded. The last cell has no divider: of three, only places 0 and
  // 1 are below `list.length - 1`.
  return (
    <PageWrapper title="版本管理" theme="light-content">
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.app}>
          <Image source={images.logoVersion} style={styles.logo} />
          <TamoText semiBold font_size_5>
            Orvane
          </TamoText>
          <TamoText grey_45 font_size_3>{`版本 ${EnvironmentConfig.appVersion}`}</TamoText>
        </View>
        <View style={styles.card}>
          <TamoCell
            title="检查更新"
            value={sending ? '正在检查...' : waits.data && <TamoText style={styles.news}>有新版本</TamoText>}
            divider={false}
            aria-busy={sending}
            onPress={() => send()}
          />
        </View>
        <TamoText grey_45 font_size_3 style={styles.caption}>
          已安装的应用
        </TamoText>
        <View style={styles.card}>
          <PageBody load={versions} inline>
            {list =>
              list.map(({name, version}, place) => (
                <TamoCell
                  key={name}
                  title={nameOf(name)}
                  value={version || '未下载'}
                  isLink={false}
                  divider={place < list.length - 1}
                />
              ))
            }
          </PageBody>
        </View>
      </ScrollView>
    </PageWrapper>
  )
}

/**
 * `overflow` on the card cuts the cells off at its rounded corners.
 */
const styles = StyleSheet.create({
  page: {padding: TOKEN.space_3},
  app: {alignItems: 'center', gap: TOKEN.space_1, paddingTop: TOKEN.space_3, paddingBottom: TOKEN.space_5},
  logo: {width: 72, height: 72, marginBottom: TOKEN.space_1},
  card: {overflow: 'hidden', borderRadius: TOKEN.border_radius_m, backgroundColor: '#fff'},
  news: {color: TOKEN.red_10, fontSize: 15},
  caption: {marginTop: TOKEN.space_4, marginBottom: TOKEN.space_2, marginLeft: TOKEN.space_1},
})
