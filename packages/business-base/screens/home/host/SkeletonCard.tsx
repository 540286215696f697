import {TamoCard} from '@tamo/tamo/card'
import {colors} from '@tamo/theme/constants'
import {normalize, TOKEN} from '@tamo/theme/foundation'
import {StyleSheet, View} from 'react-native'

const CARD_HEIGHT = 180

/** About what these modules take, so that the page doesn't jump when they come. */
const heights = new Map([
  ['globalFastEntrance', 88],
  ['globalAnnounce', 78],
  ['globalApplicationList', 204],
  ['globalNews', 118],
])

const rows = ['100%', '100%', '70%', '100%', '100%'] as const

/** Stands in the place of a module that is yet to come. */
export function SkeletonCard({moduleKey = ''}: {moduleKey?: string}) {
  const height = normalize(heights.get(moduleKey) ?? CARD_HEIGHT)
  return (
    <TamoCard accessible role="progressbar" aria-label="加载中" containerStyle={[styles.card, {height}]}>
      {rows.slice(0, Math.floor(height / 32)).map((width, row) => (
        <View key={row} style={[styles.row, {width}]} />
      ))}
    </TamoCard>
  )
}

const styles = StyleSheet.create({
  card: {justifyContent: 'space-around', marginTop: 0, marginHorizontal: 0, marginBottom: TOKEN.space_3},
  row: {height: 16, borderRadius: TOKEN.border_radius_s, backgroundColor: colors.btnGrey},
})
