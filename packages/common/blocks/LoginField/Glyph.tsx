import {later} from '@tamo/core/navigation'
import {normalize} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation/tokens'
import {View} from 'react-native'

// The tables of the fonts are long, and the fonts come after the first frame in any case.
const TamoIconfont = later(async () => (await import('@tamo/tamo/iconfont')).TamoIconfont)
const TamoIconfontNew = later(async () => (await import('@tamo/tamo/iconfont')).TamoIconfontNew)

type GlyphProps = {name: string; color?: string; oldFont?: boolean}

export const glyphSize = normalize(18)

/** A letter of the icon fonts, in a box that keeps its place until they have come. */
export function Glyph({name, color = TOKEN.grey_10, oldFont}: GlyphProps) {
  const Font = oldFont ? TamoIconfont : TamoIconfontNew
  return (
    <View aria-hidden style={{width: glyphSize}}>
      <Font name={name} size={glyphSize} color={color} />
    </View>
  )
}
