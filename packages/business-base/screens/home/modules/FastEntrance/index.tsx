/*
 * Draws a row of figures that open a screen when pressed. The layout's list decides which appear
 * and in what order, `counters` gives each its label and action, and `useCounts` gives the figure.
 * The key joins the three, so a new counter needs an entry in both `counters` and the result of
 * `useCounts`.
 */
import {rootNavigation} from '@tamo/core/navigation'
import {authModel} from '@tamo/core/session'
import {recordsIn} from '@tamo/core/utilities'
import {normalize} from '@tamo/theme/constants'
import {showToast} from '@tamo/theme/floating'
import {TOKEN} from '@tamo/theme/foundation'
import {Fragment} from 'react'
import {StyleSheet, Text, TouchableHighlight, View} from 'react-native'
import {mayOrderWork} from '../../../../todos'
import {ModuleCard} from '../ModuleCard'
import type {ModuleProps} from '../types'
import {useCounts} from './useCounts'

type Counter = {label: string; open(): unknown}

/**
 * `satisfies` checks the entries but keeps their exact keys, from which `Choice` and the lookup in
 * `counts` are typed.
 */
const counters = {
  pending: {label: '待办', open: () => rootNavigation.navigate('Message')},
  workOrder: {
    label: '工单',
    // The right is asked for at the press, not when drawing; without it nothing is opened.
    open: () => mayOrderWork() && rootNavigation.navigate('RemoteAppEms.emsWebRouteWorkOrderClient'),
  },
  announcement: {label: '公告', open: () => rootNavigation.navigate('RemoteAppBase.Notice')},
  approval: {
    label: '审批',
    open: () =>
      authModel.state.userInfos.tel
        ? rootNavigation.navigate('RemoteAppBpm.OA_H5_PAGE', {params: {onlyCenter: true}})
        : showToast('暂无权限', {position: 'top'}),
  },
} satisfies Record<string, Counter>

/**
 * The type is a promise only: the list comes from the layout, so a key may be one that `counters`
 * lacks.
 */
type Choice = {key: keyof typeof counters; checked?: unknown}

/** The counters that the layout has checked, in its order. */
export function FastEntrance({customerData, onRef}: ModuleProps & {onRef?: (row: View) => void}) {
  const counts = useCounts()
  const chosen = recordsIn(customerData?.list as Choice[]).filter(({checked}) => checked)
  // An unknown key keeps an empty cell, so the others stay in their places. `Object.hasOwn`
  // matters here, as a plain lookup of 'constructor' would find something inherited. The ref's
  // callback is wrapped in `void` because React would take a returned function for a cleanup.
  return (
    <ModuleCard>
      <View ref={row => void (row && onRef?.(row))} style={styles.row}>
        {chosen.map(({key}, place) => (
          <Fragment key={place}>
            {place > 0 && <View style={styles.line} />}
            {Object.hasOwn(counters, key) ? (
              <Cell {...counters[key]} count={counts[key]} />
            ) : (
              <View style={styles.cell} />
            )}
          </Fragment>
        ))}
      </View>
    </ModuleCard>
  )
}

/**
 * `??` replaces only a missing figure, so a real 0 is still shown as 0.
 */
function Cell({label, open, count}: Counter & {count?: number}) {
  // A figure that is on its way, or has failed, must not pass for none.
  const figure = count ?? '-'
  return (
    <TouchableHighlight
      accessibilityRole="button"
      aria-label={`${label} ${figure}`}
      underlayColor="#DDDDDD"
      onPress={open}
      style={styles.cell}
    >
      <View style={styles.words}>
        <Text numberOfLines={1} style={styles.count}>
          {figure}
        </Text>
        <Text style={styles.label}>{label}</Text>
      </View>
    </TouchableHighlight>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  cell: {flex: 1, height: normalize(88), justifyContent: 'center'},
  // Firefox may draw what is half a point wide as nothing: only a border always shows, and in a page that is drawn smaller
  // only one that is turned.
  line: {
    height: normalize(40),
    borderLeftWidth: 0.5,
    borderColor: 'rgba(0, 0, 0, 0.1)',
    transform: [{rotate: '0.001deg'}],
  },
  words: {alignItems: 'center', gap: 2},
  count: {color: TOKEN.grey_10, fontSize: normalize(24), fontFamily: 'HarmonyOS_Sans_Bold', fontWeight: 'bold'},
  label: {color: TOKEN.grey_7, fontSize: normalize(14)},
})
