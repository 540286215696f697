/**
 * The full record of one icon, which the function below builds from a short table of code points
 * and labels.
 */
export interface GlyphRecord {
  icon_id: string
  name: string
  font_class: string
  unicode: string
  unicode_decimal: number
}

/** Code point and label of each icon name. */
export type GlyphCodes = Record<string, readonly [code: number, label: string]>

/**
 * With a `firstId` of 100, the code 58880 gives the `icon_id` "58980" and the `unicode` "e600".
 */
export function glyphMap<Name extends string>(codes: Record<Name, GlyphCodes[string]>, firstId: number) {
  const records = Object.entries<GlyphCodes[string]>(codes).map(([font_class, [code, name]]) => {
    return [
      font_class,
      {icon_id: `${firstId + code}`, name, font_class, unicode: code.toString(16), unicode_decimal: code},
    ]
  })
  return Object.fromEntries(records) as Readonly<Record<Name, GlyphRecord>>
}
