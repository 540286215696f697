/*
 * Shows up to eight application tiles for one business system and opens the one tapped. The
 * configured entries are narrowed by name and right before the cut, and a tap hands the tile's
 * route to `open`, which finds the page name for it again.
 */
import {applicationFields} from '@tamo/common/config/remoteRoute'
import {useOpenRoute} from '@tamo/core/navigation'
import {hasRight} from '@tamo/core/permissions'
import {authModel} from '@tamo/core/session'
import {useWorkbenchSystemStore} from '@tamo/core/stores'
import {colors} from '@tamo/theme/constants'
import {StyleSheet, View} from 'react-native'
import {XApplication} from '../../components/XApplication'

const MOST_SHOWN = 8

/** The other systems show their first applications. */
const chosenNames: Record<string, string[] | undefined> = {
  ERP: ['门店往来对账', '线上交易记录', '零售调价', '门店补货', '采购收货单', '调入单', '调出单', '采购退货单'],
  SCM: ['发货单', '备货单', '新品申请', '样品寄送'],
}

/** A card with the most used applications of the person's business system. */
export function TamoCommApp() {
  const current = useWorkbenchSystemStore(state => state.system)
  // A person with `supplier` set gets SCM, whatever system the workbench store holds.
  const system = authModel.state.userInfos.supplier ? 'SCM' : current
  const openRoute = useOpenRoute()
  const entries = applicationFields[system] ?? []
  // A system without a list in `chosenNames` keeps all its names. The cut comes after the check of
  // rights, so a refused entry leaves its place to the next one.
  const shown = entries
    .filter(({name, isHasAuth}) => (chosenNames[system]?.includes(name) ?? true) && hasRight(isHasAuth))
    .slice(0, MOST_SHOWN)

  const open = (route: string) =>
    openRoute(route, {pageName: entries.find(entry => entry.route === route)?.name ?? '', system})

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        {shown.map(({name, image, route}, place) => (
          <View key={`application-${place}`} style={styles.cell}>
            <XApplication text={name} image={image} route={route} onPress={open} />
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {flex: 1, marginBottom: 10, paddingBottom: 8, borderRadius: 10, backgroundColor: colors.white},
  row: {flexDirection: 'row', flexWrap: 'wrap'},
  cell: {width: '25%'},
})
