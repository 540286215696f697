/*
 * Shows the search results as a grid, four to a row, each with a badge that adds the entry to the
 * favourites or removes it. The search text and the favourites both come from the workbench store,
 * so a change of either draws the grid again and filters the whole catalogue anew. Nothing is kept
 * here: the badge turns only when quickAccessApps in the store has changed.
 */
import {images} from '@tamo/common/assets'
import {applicationsArr} from '@tamo/common/config/remoteRoute'
import {changeApps, deleteApps} from '@tamo/core/common-apps'
import {useWorkbenchStore} from '@tamo/core/stores'
import {TamoText} from '@tamo/tamo/text'
import {atFirstTap} from '@tamo/theme/floating'
import {colors, normalize, TOKEN} from '@tamo/theme/foundation'
import {Image, StyleSheet, TouchableOpacity, View} from 'react-native'
import {ApplicationPicture} from '../../quick-access/ApplicationPicture'
import {NothingFound} from './NothingFound'

/**
 * The new route goes to the end of a new array. Whether it is there already isn't checked here;
 * the badge picks this function only for a route that isn't held.
 */
const add = (route: string) => changeApps(names => [...names, route])

/** Every screen of the catalogue whose name holds the search text. Neither rights nor the favourites' limit count. */
export function SearchCard() {
  const text = useWorkbenchStore(state => state.name)
  const favourites = useWorkbenchStore(state => state.quickAccessApps)
  // The comparison minds upper and lower case. An empty text is part of every name, so it lists
  // the whole catalogue.
  const found = applicationsArr.filter(({name}) => name.includes(text))
  if (!found.length) return <NothingFound />

  return (
    <View style={styles.card}>
      {found.map((entry, at) => {
        // Favourites are kept as routes, so two entries with one route would turn their badges
        // together.
        const held = favourites.includes(entry.route)
        return (
          <View key={at} style={styles.cell}>
            <View style={styles.corner}>
              <ApplicationPicture image={entry.image} style={styles.picture} />
              <TouchableOpacity
                accessibilityRole="button"
                aria-label={`${held ? '移除' : '添加'}${entry.name}`}
                style={styles.badge}
                onPress={() => atFirstTap(() => (held ? deleteApps : add)(entry.route))}
              >
                <Image source={held ? images.appDelete : images.appAddToQuickAccess} style={styles.sign} />
              </TouchableOpacity>
            </View>
            <TamoText font_size_2 numberOfLines={2} style={styles.name}>
              {entry.name}
            </TamoText>
          </View>
        )
      })}
    </View>
  )
}

/**
 * The sign of 18 with its padding of 6 makes a badge 30 square. The picture begins 12 in from the
 * corner's top and right edges, so the sign, lying from 6 to 24, covers 12 of it each way.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingBottom: TOKEN.space_3,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  cell: {width: '25%', alignItems: 'center', gap: TOKEN.space_1},
  // Holds the badge whole: Android hears no touch outside a view's parent.
  corner: {paddingTop: 12, paddingHorizontal: 12},
  picture: {width: normalize(48), height: normalize(48)},
  badge: {position: 'absolute', top: 0, right: 0, padding: 6},
  sign: {width: 18, height: 18},
  name: {paddingHorizontal: 2, textAlign: 'center'},
})
