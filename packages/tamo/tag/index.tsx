import {colors, normalize, TOKEN} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'

export type TamoTagProps = {
  fill?: 'solid' | 'outline' | 'hazy'
  color?: string
  /** Seen with the fill "hazy" only. */
  backgroundColor?: string
  children?: ReactNode
}

export function TamoTag({fill = 'solid', color = 'default', backgroundColor = '', children}: TamoTagProps) {
  const borderColor = color === 'default' ? '#666' : color
  const looks = {
    solid: {box: {backgroundColor: borderColor, borderColor, borderWidth: 0}, text: {color: colors.white}},
    outline: {
      box: {backgroundColor: 'transparent', borderColor, borderWidth: StyleSheet.hairlineWidth},
      text: {color: borderColor},
    },
    hazy: {box: {backgroundColor, borderColor, borderWidth: 0}, text: {color: borderColor}},
  }
  const look = looks[fill]
  return (
    <View style={styles.row}>
      <View style={[styles.box, look?.box]}>
        <Text style={[styles.text, look?.text]}>{children}</Text>
      </View>
    </View>
  )
}
TamoTag.displayName = 'TamoTag'

const styles = StyleSheet.create({
  row: {flexDirection: 'row', position: 'relative', overflow: 'visible'},
  box: {
    paddingHorizontal: normalize(4),
    paddingVertical: normalize(2),
    borderRadius: TOKEN.border_radius_xs,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: {fontSize: normalize(12), height: normalize(16), lineHeight: normalize(16), textAlign: 'center'},
})
