/*
 * Draws a text whose colour, size and weight can be set by boolean flags such as `red_10`. The
 * flags are turned into styles and kept from the `Text` below, which gets the other properties as
 * they are.
 */
import {semiBoldWeight} from '@tamo/theme/constants'
import {TOKEN} from '@tamo/theme/foundation'
import {StyleSheet, Text, type TextProps, type TextStyle} from 'react-native'

/** Where several are set, the later one wins. */
const colourNames = [
  'primary_10',
  'primary_5',
  'primary_3',
  'green_10',
  'green_5',
  'green_3',
  'red_10',
  'red_5',
  'red_3',
  'yellow_10',
  'yellow_5',
  'yellow_3',
  'grey_7',
  'grey_45',
  'grey_25',
  'grey_15',
  'purple_10',
  'purple_5',
  'purple_3',
  'purple_1',
] as const

const sizeNames = [
  'font_size_1',
  'font_size_2',
  'font_size_3',
  'font_size_4',
  'font_size_5',
  'font_size_6',
  'font_size_7',
  'font_size_8',
] as const

type Flag = (typeof colourNames)[number] | (typeof sizeNames)[number] | 'grey_10' | 'semiBold'

export type TamoTextProps = TextProps & Partial<Record<Flag, boolean>>

/**
 * The order of the entries decides which flag wins, whatever order the properties are written in.
 * `grey_10` is empty because the base style has that colour already, so beside `red_10` it changes
 * nothing.
 */
const flags: Record<Flag, TextStyle> = {
  ...(Object.fromEntries(colourNames.map(name => [name, {color: TOKEN[name]}])) as Record<Flag, TextStyle>),
  ...(Object.fromEntries(sizeNames.map(name => [name, {fontSize: TOKEN[name]}])) as Record<Flag, TextStyle>),
  grey_10: {},
  semiBold: {fontWeight: semiBoldWeight},
}
const flagNames = Object.keys(flags) as Flag[]

export function TamoText({style, ...props}: TamoTextProps) {
  const rest: TamoTextProps = {...props}
  const looks = flagNames.filter(name => props[name]).map(name => flags[name])
  for (const name of flagNames) delete rest[name]
  // Later styles win: base colour, then flags, then the caller's `style`.
  return <Text {...rest} style={[styles.text, ...looks, style]} />
}
TamoText.displayName = 'TamoText'
// Lets `isText` in the parts recognise this component as a text.
TamoText.isText = true

const styles = StyleSheet.create({text: {color: TOKEN.grey_10}})
