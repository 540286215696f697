/*
 * Draws a titled card with a grid of entries and leaves out those the person has no right to. A
 * press hands the whole entry back to the caller, which decides where it leads. The card keeps no
 * state of its own and filters the list anew on each render.
 */
import {sourceOf} from '@tamo/common/assets/sourceOf'
import type {HrsTabEntry} from '@tamo/common/config/remoteRoute'
import {hasRight, useRights} from '@tamo/core/permissions'
import {TamoText} from '@tamo/tamo/text'
import {colors, normalize, TOKEN} from '@tamo/theme/foundation'
import {Image, StyleSheet, TouchableOpacity, View} from 'react-native'

type CardProps = {title: string; data: HrsTabEntry[]; onRoute(entry: HrsTabEntry): void}

/** The entries of one group that the person may use; nothing without any. */
export function Card({title, data, onRoute}: CardProps) {
  // Called for its effect on rendering alone: the result is unused, and `hasRight` does the asking
  // below. It has to stay above the early return, since hooks must run on each render.
  useRights()
  const allowed = data.filter(({isHasAuth}) => hasRight(isHasAuth))
  // Without this, a group whose entries are all refused would leave a card with only a title.
  if (!allowed.length) return null
  return (
    <View style={styles.card}>
      <TamoText role="heading" style={styles.title}>
        {title}
      </TamoText>
      <View style={styles.row}>
        {allowed.map((entry, place) => (
          <TouchableOpacity
            key={place}
            accessibilityRole="button"
            activeOpacity={0.5}
            onPress={() => onRoute(entry)}
            style={styles.cell}
          >
            <Image source={sourceOf(entry.image)} resizeMode="contain" style={styles.picture} />
            <TamoText font_size_2 grey_7 numberOfLines={2} style={styles.name}>
              {entry.name}
            </TamoText>
          </TouchableOpacity>
        ))}
      </View>
    </View>
  )
}

/**
 * Cells of 25% wrap after the fourth, so six entries make one row of four and one of two.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: TOKEN.space_3,
    marginBottom: TOKEN.space_3,
    borderRadius: 8,
    backgroundColor: colors.white,
    // Sets the pinned card off from those that pass under it.
    boxShadow: '0 2px 6px rgba(31, 33, 38, 0.08)',
  },
  title: {margin: TOKEN.space_3, fontSize: 16, fontWeight: '600'},
  row: {flexDirection: 'row', flexWrap: 'wrap'},
  cell: {width: '25%', alignItems: 'center', gap: TOKEN.space_1, paddingHorizontal: 2, paddingBottom: TOKEN.space_3},
  picture: {width: normalize(48), height: normalize(50)},
  name: {textAlign: 'center'},
})
