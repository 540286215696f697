/*
 * Lays out the academy card and below it one card for each menu group, using the bundled `hrsTab`
 * while the store holds no menu. `Card` picks the entries to show, and a pressed one comes back
 * here to be turned into a route.
 */
import {type HrsTabEntry, useRemoteRouteStore} from '@tamo/common/config/remoteRoute'
import {hrsTab} from '@tamo/common/config/remoteRoute/menus/hrsTab'
import {useOpenRoute} from '@tamo/core/navigation'
import {TOKEN} from '@tamo/theme/foundation'
import {ScrollView, StyleSheet, View} from 'react-native'
import {AcademyCard} from '../../academy'
import {PageWarpper} from '../../tab-frame'
import {Card} from './Card'

export function HrsStaging() {
  const menu = useRemoteRouteStore(state => state.hrsTabRoute) ?? hrsTab
  const open = useOpenRoute()

  function onRoute({route, routeKey, params}: HrsTabEntry) {
    // An entry without a `route` of its own goes to the shared H5 page, which gets its `routeKey`
    // and an empty object for missing params.
    if (route) open(`RemoteAppHrs.${route}`)
    else open('RemoteAppHrs.HRS_H5_PAGE', {routeKey, params: params ?? {}})
  }

  // Sticky index 1 is the first menu card, because the academy view is child 0. Another child put
  // before it would shift the pinning.
  return (
    <PageWarpper isSearch>
      <ScrollView stickyHeaderIndices={[1]}>
        <View style={styles.academy}>
          <AcademyCard />
        </View>
        {menu.map(({title, children}, place) => (
          <Card key={place} title={title} data={children} onRoute={onRoute} />
        ))}
      </ScrollView>
    </PageWarpper>
  )
}

const styles = StyleSheet.create({academy: {marginBottom: TOKEN.space_3}})
