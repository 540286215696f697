import {EmptyBox} from '@tamo/common/components/EmptyBox'
import {
  type ApplicationEntry,
  type ApplicationFields,
  applicationFields,
  systemData,
  useRemoteRouteStore,
} from '@tamo/common/config/remoteRoute'
import {rootNavigation} from '@tamo/core/navigation'
import {useHasAuth} from '@tamo/core/permissions'
import {authModel} from '@tamo/core/session'
import {colors} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import {useMemo} from 'react'
import {Image, type ImageSourcePropType, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'

const mayOpen = ({hiddenMenu, isHasAuth, hide, appType}: ApplicationEntry) =>
  !hiddenMenu && useHasAuth(isHasAuth, false, appType) && !useHasAuth(hide, false, appType)

const systemsOf = (menu: ApplicationFields) =>
  Object.entries(menu)
    .map(([key, entries]) => ({
      key,
      name: systemData.find(({value}) => value === key)?.name ?? key,
      entries: entries.filter(mayOpen),
    }))
    .filter(({entries}) => entries.length)

const pictureOf = ({image}: ApplicationEntry) =>
  (typeof image === 'string' ? {uri: image} : image) as ImageSourcePropType | undefined

/** Everything that the person may open, one card a system. */
export function Staging() {
  const {top} = useSafeAreaInsets()
  const menu = useRemoteRouteStore(state => state.remoteRoute) ?? applicationFields
  const authorities = authModel.use(state => state.userInfos.authorities)
  const systems = useMemo(() => systemsOf(menu), [menu, authorities])

  return (
    <View style={[styles.page, {paddingTop: top}]}>
      <Text style={styles.title}>工作台</Text>
      {systems.length ? null : <EmptyBox tips="暂无可用的应用" />}
      <ScrollView contentContainerStyle={styles.content}>
        {systems.map(({key, name, entries}) => (
          <View key={key} style={styles.card}>
            <Text style={styles.system}>{name}</Text>
            <View style={styles.tiles}>
              {entries.map(entry => (
                <Pressable
                  key={entry.route + entry.name}
                  accessibilityRole="button"
                  onPress={() =>
                    rootNavigation.navigate(entry.route, {
                      system: key,
                      pageName: entry.name,
                      moduleName: entry.moduleName,
                    })
                  }
                  style={({pressed}) => [styles.tile, pressed && styles.pressed]}
                >
                  <Image source={pictureOf(entry)} style={styles.picture} />
                  <Text numberOfLines={1} style={styles.name}>
                    {entry.name}
                  </Text>
                </Pressable>
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: TOKEN.bg},
  title: {lineHeight: 44, color: colors.black, fontSize: 18, fontWeight: '600', textAlign: 'center'},
  content: {paddingHorizontal: 12, paddingBottom: 12},
  card: {marginBottom: 12, paddingTop: 12, paddingBottom: 4, borderRadius: 8, backgroundColor: colors.white},
  system: {marginBottom: 12, marginLeft: 12, color: colors.black, fontSize: 15, fontWeight: '600'},
  tiles: {flexDirection: 'row', flexWrap: 'wrap'},
  tile: {width: '25%', marginBottom: 12, paddingHorizontal: 4, alignItems: 'center'},
  pressed: {opacity: 0.5},
  picture: {width: 40, height: 40},
  name: {marginTop: 6, color: colors.blackGray, fontSize: 12, lineHeight: 16},
})
