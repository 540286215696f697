/*
 * Draws a short label on one line in a small box. One colour is settled first, and `fill` then
 * decides how it is spread over background, border and letters.
 */
import {colors, normalize, TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'

type TamoTagProps = {
  fill?: 'solid' | 'outline' | 'hazy'
  color?: string | null
  /** Seen with the fill "hazy" only. */
  backgroundColor?: string
  children?: ReactNode
}

export function TamoTag({fill = 'solid', color, backgroundColor = '', children}: TamoTagProps) {
  // Undefined, null, an empty string and "default" all come to the same grey.
  const borderColor = !color || color === 'default' ? '#666' : color
  const looks = {
    solid: {box: {backgroundColor: borderColor, borderColor, borderWidth: 0}, text: {color: colors.white}},
    outline: {
      box: {backgroundColor: 'transparent', borderColor, borderWidth: StyleSheet.hairlineWidth},
      text: {color: borderColor},
    },
    hazy: {box: {backgroundColor, borderColor, borderWidth: 0}, text: {color: borderColor}},
  }
  // A fill outside the table finds nothing, and the tag keeps just its shared styles.
  const look = looks[fill]
  return (
    <View style={styles.row}>
      <View style={[styles.box, look?.box]}>
        <Text style={[styles.text, look?.text]} numberOfLines={1}>
          {children}
        </Text>
      </View>
    </View>
  )
}
TamoTag.displayName = 'TamoTag'
// Read by `isMovable` in the text parts: the tag may be moved into a line of text or out of it,
// where another element would be held in place.
TamoTag.isMovable = true

// A browser puts the part of a pixel under the letters, which then stand too high.
const line = Math.round(normalize(16))

const styles = StyleSheet.create({
  row: {maxWidth: '100%', flexDirection: 'row', position: 'relative', overflow: 'visible'},
  box: {
    flexShrink: 1,
    paddingHorizontal: normalize(4),
    paddingVertical: normalize(2),
    borderRadius: TOKEN.border_radius_xs,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: {fontSize: normalize(12), minHeight: line, lineHeight: line, textAlign: 'center'},
})
