import {baseTheme} from '@tamo/theme/base'
import type {ViewProps, ViewStyle} from 'react-native'

const shortNames = {
  w: 'width',
  h: 'height',
  minW: 'minWidth',
  maxW: 'maxWidth',
  minH: 'minHeight',
  maxH: 'maxHeight',
  bg: 'backgroundColor',
  bgColor: 'backgroundColor',
  rounded: 'borderRadius',
  space: 'gap',
  p: 'padding',
  px: 'paddingHorizontal',
  py: 'paddingVertical',
  pt: 'paddingTop',
  pr: 'paddingRight',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  m: 'margin',
  mx: 'marginHorizontal',
  my: 'marginVertical',
  mt: 'marginTop',
  mr: 'marginRight',
  mb: 'marginBottom',
  ml: 'marginLeft',
} as const

/** Style entries as properties, by their own or their short names. A space of 1 to 7 is a step of the base theme. */
export type BoxStyleProps = ViewStyle & {[name in keyof typeof shortNames]?: number | string}

const longNames: Record<string, string> = shortNames
const steps: Record<string, number> = baseTheme.space
const palette: Record<string, Record<string, string>> = baseTheme.colors

function entryValue(name: string, value: unknown) {
  const text = String(value)
  if (/^-?[\d.]+px$/.test(text)) return Number.parseFloat(text)
  if (/^(padding|margin|gap)/.test(name)) return steps[text] ?? value
  const [hue, shade] = text.split('.')
  return (name.endsWith('Color') && palette[hue]?.[shade]) || value
}

const boxNames = new Set([...Object.entries(shortNames).flat(), 'flex'])

function split<Props extends object>(props: Props, isLook: (name: string) => boolean) {
  const part = (ofBox: boolean) => Object.fromEntries(Object.entries(props).filter(([name]) => isLook(name) === ofBox))
  return [boxStyle(part(true)), part(false) as Props] as const
}

/** Parts the sizes, spaces and colours of a box from a control's other properties. */
export const splitBox = <Props extends object>(props: Props) => split(props, name => boxNames.has(name))

const ofView =
  /^(on[A-Z]|accessib|aria-|importantFor|(role|id|nativeID|testID|hitSlop|pointerEvents|collapsable|style|children)$)/

/** For a plain box, where all is look that isn't a view's own property. */
export const splitView = (props: BoxStyleProps & ViewProps) => split<ViewProps>(props, name => !ofView.test(name))

export function boxStyle(props: BoxStyleProps): ViewStyle {
  const entries = Object.entries(props).flatMap(([given, value]) => {
    const name = longNames[given] ?? given
    return value === undefined ? [] : [[name, entryValue(name, value)]]
  })
  return Object.fromEntries(entries)
}
