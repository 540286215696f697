/*
 * Draws exclusive choices as a rounded track of pressable segments and keeps no state. Which item
 * is active comes in with `items`, a press only reports an index, and the component that uses it
 * decides what happens next. Colours come from a `ToggleLook`, picked for each segment by its
 * active flag.
 */
import {XText} from '@tamo/common/components/XText'
import {colors} from '@tamo/theme/constants'
import {givingWay} from '@tamo/theme/long-label'
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'

export type ToggleItem = {label: string; value: string | number}

export type ToggleLook = {
  toggleItemStyle?: StyleProp<ViewStyle>
  /** Of the track. */
  toggleBoxStyle?: StyleProp<ViewStyle>
  activeBgColor?: string
  inActiveBgColor?: string
  activeTextColor?: string
  inActiveTextColor?: string
}

type SegmentsProps = {
  items: readonly (ToggleItem & {active?: boolean})[]
  look: ToggleLook
  boldActive?: boolean
  style?: StyleProp<ViewStyle>
  /**
   * The index counts within `items`, so a caller that filtered its own list before has to map it
   * back.
   */
  onPress: (index: number) => void
}

/**
 * The track itself has the same `primary_reduce` background, so inactive segments blend into it
 * and only the active one stands out.
 */
export const blueLook: ToggleLook = {
  activeBgColor: colors.white,
  inActiveBgColor: colors.primary_reduce,
  activeTextColor: colors.primary,
  inActiveTextColor: colors.white,
}

/** The track of both toggles. */
export function Segments({items, look, boldActive, style, onPress}: SegmentsProps) {
  if (!items.length) return null
  // A caller's own margin ends the centring. `marginVertical` would win over its `margin`.
  const {margin = 'auto'} = StyleSheet.flatten(style) ?? {}
  // A style of `{margin: 8}` gives `marginVertical: 8`, and one without a margin gives 'auto'.
  return (
    <View style={[styles.row, {marginVertical: margin}, style]}>
      <View role="radiogroup" style={[styles.track, look.toggleBoxStyle]}>
        {items.map(({label, value, active = false}, index) => {
          const backgroundColor = active ? look.activeBgColor : look.inActiveBgColor
          // A look without a text colour leaves this undefined, and the colour of `XText` then
          // stays.
          const color = active ? look.activeTextColor : look.inActiveTextColor
          // `value` is the React key, so it must be unique among the items.
          return (
            <Pressable
              key={value}
              role="radio"
              aria-checked={active}
              style={[styles.item, givingWay(label), {backgroundColor}, look.toggleItemStyle]}
              onPress={() => onPress(index)}
            >
              <XText semiBold={boldActive && active} numberOfLines={1} style={[styles.label, color ? {color} : null]}>
                {label}
              </XText>
            </Pressable>
          )
        })}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  // Its margins keep it in the middle: on a phone, 100% of a parent without a height would be that of the page.
  row: {minHeight: 28, flexShrink: 1, maxWidth: '100%', flexDirection: 'row', alignItems: 'center'},
  track: {
    height: 28,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 4,
    borderRadius: 20,
    backgroundColor: colors.primary_reduce,
  },
  item: {height: 24, minWidth: 24, justifyContent: 'center', paddingHorizontal: 12, borderRadius: 20},
  label: {textAlign: 'center'},
})
