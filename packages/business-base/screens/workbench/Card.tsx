/*
 * Draws the applications of one system as white cards, one for each group in showList. All cards
 * get the same cells, and each picks its own by comparing moduleName with its title, so nobody has
 * to sort the entries into groups beforehand. A press sends the route back up through onRoute to
 * goTo, which adds the system and its apps.
 */
import type {ApplicationEntry} from '@tamo/common/config/remoteRoute'
import {colors, TOKEN} from '@tamo/theme/foundation'
import {memo, useCallback} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {ApplicationIndex} from '../../quick-access/ApplicationIndex'
import type {Section} from './systems'
import type {GoTo} from './useGoTo'

type CardProps = {title: string; data: ApplicationEntry[]; onRoute(route: string): void}

/** Those of the entries that belong to the group with this title, four to a row. */
export function Card({title, data, onRoute}: CardProps) {
  return (
    <View style={styles.card}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <View style={styles.row}>
        {data
          .filter(({moduleName}) => moduleName === title)
          .map(({name, route, image, source, createTime}, at) => (
            <View key={at} style={styles.cell}>
              <ApplicationIndex type="module" text={name} onPress={onRoute} {...{route, image, source, createTime}} />
            </View>
          ))}
      </View>
    </View>
  )
}

type SystemCardsProps = Pick<Section, 'showList' | 'apps' | 'cells'> & {system: string; goTo: GoTo}

/**
 * Memo helps only while the arrays and goTo keep their identity. Staging builds them with useMemo
 * and useCallback, so its sections stay as they are when it renders again.
 */
export const SystemCards = memo(function SystemCards({system, showList, apps, cells, goTo}: SystemCardsProps) {
  // The full apps go along, not the cells: useGoTo looks the route up there for its name and
  // module, and counts the opening because apps is given.
  const onRoute = useCallback((route: string) => goTo({route, apps, system}), [goTo, apps, system])
  return (
    <View style={styles.cards}>
      {showList.map(({title}, at) => (
        <Card key={at} title={title} data={cells} onRoute={onRoute} />
      ))}
    </View>
  )
})

const styles = StyleSheet.create({
  cards: {gap: TOKEN.space_2},
  card: {paddingBottom: TOKEN.space_2, borderRadius: 8, backgroundColor: colors.white},
  title: {margin: TOKEN.space_3, marginBottom: TOKEN.space_1, color: TOKEN.grey_10, fontSize: 16, fontWeight: '600'},
  row: {flexDirection: 'row', flexWrap: 'wrap'},
  cell: {width: '25%'},
})
