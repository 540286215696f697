/*
 * Lists the reports by topic, leaving out what the person has no right to, with a banner on top
 * for holders of a board right. The menu is the delivered one or, failing that, the built-in
 * `biTab`. Each tile reports its press to `onRoute`, which opens either a preloaded web page or an
 * ordinary route.
 */
import {useNavigation} from '@react-navigation/native'
import {modulePictures} from '@tamo/common/assets/modulePictures'
import {references} from '@tamo/common/assets/references'
import {type BiTabEntry, useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import {biTab} from '@tamo/common/config/remoteRoute/menus/biTab'
import {useOpenRoute} from '@tamo/core/navigation'
import {boardAuthorities, hasRight, useRights} from '@tamo/core/permissions'
import {TamoCard} from '@tamo/tamo/card'
import {showToast} from '@tamo/theme/floating'
import {colors, normalize} from '@tamo/theme/foundation'
import {Image, ScrollView, StyleSheet, TouchableOpacity, View} from 'react-native'
import {handlePreloadPage, preWebView} from '../../preload-page'
import {PageWarpper} from '../../tab-frame'
import {Report} from './Report'

const banner = references(modulePictures)['banner-data']

/**
 * Only entries that aren't remote are checked against their system. For a remote entry `appType`
 * is withheld, so `isHasAuth` alone goes into the decision.
 */
const isAllowed = ({isHasAuth, appType, source}: BiTabEntry) =>
  hasRight(isHasAuth, false, source === 'remote' ? undefined : appType)

/** The reports that the person may read, by topic. */
export function Data() {
  // Null or undefined falls back to the built-in menu; an empty delivered list does not, and shows
  // no topics.
  const menu = useRemoteRouteStore(state => state.biTabRoute) ?? biTab
  // The result is not used. The call makes the page render again when rights change, which the
  // plain `hasRight` calls below can't do.
  useRights()
  const navigation = useNavigation()
  const open = useOpenRoute()

  function onRoute({route}: BiTabEntry) {
    // Preloaded pages are looked up by route name and take precedence over normal navigation. An
    // entry without a route matches no name here and ends at the check below.
    const preloaded = Object.entries(preWebView).find(([name]) => name === route)?.[1]
    if (preloaded) return void handlePreloadPage(navigation, {path: preloaded.url, appType: 'ERP'})
    if (!route) return
    // The page name comes from the first entry in the menu with this route, so entries that share
    // a route open under one name.
    const first = menu.flatMap(({children}) => children).find(entry => entry.route === route)
    open(route, {pageName: first?.title ?? ''})
  }

  return (
    <PageWarpper>
      <ScrollView contentContainerStyle={styles.content}>
        {boardAuthorities.some(id => hasRight(id)) && (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label="数据看板"
            activeOpacity={0.5}
            onPress={() => showToast('敬请期待', {position: 'top'})}
            style={styles.banner}
          >
            <Image source={banner} resizeMode="stretch" style={styles.picture} />
          </TouchableOpacity>
        )}
        {menu.map(({title, children}, place) => {
          // A topic without a readable entry gives null, so no card appears with a title and
          // nothing under it.
          const allowed = children.filter(isAllowed)
          return allowed.length ? (
            <TamoCard key={place} title={title} containerStyle={place === 0 && styles.firstCard}>
              <View style={styles.row}>
                {allowed.map((entry, index) => (
                  <Report key={index} entry={entry} onRoute={onRoute} />
                ))}
              </View>
            </TamoCard>
          ) : null
        })}
      </ScrollView>
    </PageWarpper>
  )
}

const styles = StyleSheet.create({
  content: {paddingBottom: 12},
  banner: {
    height: normalize(100),
    marginHorizontal: normalize(12),
    marginBottom: 12,
    borderRadius: 8,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  picture: {width: '100%', height: '100%'},
  firstCard: {marginTop: 0},
  row: {flexDirection: 'row', flexWrap: 'wrap'},
})
