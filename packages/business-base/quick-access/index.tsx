import {StateLine} from '@tamo/common/components/PageBody/StateLine'
import {applicationFields, useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import {rootNavigation} from '@tamo/core/navigation'
import {authModel} from '@tamo/core/session'
import {TamoText} from '@tamo/tamo/text'
import {colors, normalize, TOKEN} from '@tamo/theme/foundation'
import {useMemo} from 'react'
import {StyleSheet, View} from 'react-native'
import {ApplicationIndex} from './ApplicationIndex'
import {filterAuthorizedApps, processQuickAccessData} from './resolve'
import {useQuickAccessApps} from './useQuickAccessApps'

/** The applications of the other systems open without their names. */
const system = 'ERP'

/** The card with the person's own choice of applications. */
export function QuickAccess(_: {readonly?: boolean}) {
  const {names, load} = useQuickAccessApps()
  const menu = useRemoteRouteStore(state => state.remoteRoute) ?? applicationFields
  const authorities = authModel.use(state => state.userInfos.authorities)
  const allowed = useMemo(() => filterAuthorizedApps(Object.values(menu).flat()), [menu, authorities])
  const apps = useMemo(() => processQuickAccessData(names, allowed), [names, allowed])
  const waiting = !apps.length && load.data === undefined
  const state = load.failed ?? (load.data === undefined ? '加载中...' : '暂无常用应用')

  function open(route: string) {
    const {name = '', moduleName = ''} = menu[system]?.find(entry => entry.route === route) ?? {}
    rootNavigation.navigate(route, {system, pageName: name, moduleName})
  }

  return (
    <View style={[styles.card, waiting && !load.failed && styles.loading]}>
      <TamoText font_size_5 semiBold style={styles.title}>
        我的常用
      </TamoText>
      <View style={styles.grid}>
        {apps.map(({key, name, route, image}) => (
          <ApplicationIndex key={key} text={name} route={route} image={image} onPress={open} />
        ))}
      </View>
      {!apps.length && <StateLine text={state} onRetry={load.failed ? load.again : undefined} />}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {borderRadius: 8, backgroundColor: colors.white, overflow: 'hidden'},
  loading: {minHeight: normalize(204)},
  title: {margin: TOKEN.space_3},
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
})
