/*
 * Shows the stored favourites as a grid of four columns, which can be rearranged in edit mode. The
 * hook supplies the resolved applications, the stored names, the menu and the state of the
 * request. Resolved applications come before that state, so what is already known stays visible
 * while the request runs or after it has failed. Without them the person sees the failure, the
 * wait, or an empty state, in that order.
 */
import {moveApp} from '@tamo/core/common-apps'
import {useOpenRoute} from '@tamo/core/navigation'
import {useWorkbenchStore, useWorkbenchSystemStore} from '@tamo/core/stores'
import {TamoIconfontNew} from '@tamo/tamo/iconfont'
import {StateLine} from '@tamo/tamo/page-body/StateLine'
import {TamoText} from '@tamo/tamo/text'
import {DraggableGrid} from '@tamo/theme/draggable-grid'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {useCallback} from 'react'
import {StyleSheet, TouchableOpacity, View} from 'react-native'
import {ApplicationIndex} from './ApplicationIndex'
import {useQuickAccessApps} from './useQuickAccessApps'

/** The grid of the person's own choice of applications. `readonly`: an empty one doesn't offer to add some. */
export function TamoNewCommApp({readonly}: {readonly?: boolean}) {
  const {apps, names, menu, load} = useQuickAccessApps()
  const isEdit = useWorkbenchStore(state => state.isEdit)
  const system = useWorkbenchSystemStore(state => state.system)
  const openRoute = useOpenRoute()

  // The applications of the other systems open without their names.
  const open = useCallback(
    (route: string) => {
      // Looks in the current system's part of the menu alone. A route that stands under another
      // key, or a system without an entry, gives empty strings, and the route opens all the same.
      const {name = '', moduleName = ''} = menu[system]?.find(entry => entry.route === route) ?? {}
      openRoute(route, {system, pageName: name, moduleName})
    },
    [menu, system, openRoute],
  )

  // A drag hands over the moved route, the order on screen and the stored names. The names are
  // needed because the screen may show fewer: some can lack a right or lie beyond the limit.
  if (apps.length) {
    return (
      <DraggableGrid
        columns={4}
        style={styles.grid}
        data={apps.map(app => ({...app, disabledDrag: !isEdit}))}
        renderItem={({name, route, image, source}) => (
          <ApplicationIndex type="access" text={name} route={route} image={image} source={source} onPress={open} />
        )}
        onDragRelease={(items, {route}) =>
          moveApp(
            route,
            items.map(item => item.route),
            names,
          )
        }
      />
    )
  }
  // Asked before the missing data, because a failed first request has none either and would
  // otherwise look like loading for good.
  if (load.failed) return <StateLine text={load.failed} onRetry={load.again} />
  if (!load.data) {
    return (
      <View style={readonly && styles.twoRows}>
        <StateLine text="加载中..." />
      </View>
    )
  }
  // Reached once the request has answered and nothing can be shown, which includes stored names
  // that match no permitted application.
  if (readonly) return <StateLine text="暂无常用应用" />
  // In edit mode the tap sets what is already set, so the button looks faint and gives no
  // feedback.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="添加常用"
      activeOpacity={isEdit ? 1 : 0.6}
      style={styles.add}
      onPress={() => useWorkbenchStore.getState().setIsEdit(true)}
    >
      <View style={[styles.label, isEdit && styles.faint]}>
        <TamoIconfontNew aria-hidden name="tianjia" size={18} color={TOKEN.grey_10} />
        <TamoText font_size_4 grey_7>
          添加常用
        </TamoText>
      </View>
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  grid: {paddingBottom: TOKEN.space_2},
  // What most people's take on the home page, whose modules below would jump.
  twoRows: {minHeight: normalize(164)},
  add: {
    height: normalize(44),
    alignItems: 'center',
    justifyContent: 'center',
    margin: TOKEN.space_3,
    marginTop: 0,
    borderRadius: 8,
    backgroundColor: TOKEN.bg,
  },
  label: {flexDirection: 'row', alignItems: 'center', gap: TOKEN.space_1},
  faint: {opacity: 0.3},
})
