import {memo} from 'react'
import {Text, type TextProps} from 'react-native'
import {type GlyphRecord, glyphMap} from './glyphMap'
import {iconfont} from './glyphs/iconfont'
import {iconfontNew} from './glyphs/iconfontNew'

export type {GlyphRecord}

export const iconfontGlyphMap = glyphMap(iconfont, 30000000)
export const iconfontNewGlyphMap = glyphMap(iconfontNew, 40000000)

interface IconfontProps<Name extends string> extends TextProps {
  /** Names that come from elsewhere may be unknown to the font; it then draws "?". */
  name?: Name | (string & {})
  size?: number
  color?: string
}

function fontIcon<Name extends string>(fontFamily: string, glyphs: Readonly<Record<Name, GlyphRecord>>) {
  const isKnown = (name: string): name is Name => Object.hasOwn(glyphs, name)
  const glyph = (name?: string) => {
    if (!name) return ''
    return isKnown(name) ? String.fromCharCode(glyphs[name].unicode_decimal) : '?'
  }

  function FontIcon({name, size = 14, color = 'black', style, children, ...rest}: IconfontProps<Name>) {
    // A screen reader has no word for a glyph. One that is pressed alone is a control, for its owner to name.
    const isMute = !rest.onPress && !rest.accessibilityLabel && !rest['aria-label'] && typeof children !== 'string'
    return (
      <Text
        aria-hidden={isMute || undefined}
        {...rest}
        style={[{fontFamily, fontWeight: 'normal', fontStyle: 'normal', fontSize: size, color}, style]}
      >
        {glyph(name)}
        {typeof children === 'string' ? children : null}
      </Text>
    )
  }
  return Object.assign(memo(FontIcon), {isMovable: true})
}

export const TamoIconfont = fontIcon('iconfont', iconfontGlyphMap)
export const TamoIconfontNew = fontIcon('iconfontNew', iconfontNewGlyphMap)
