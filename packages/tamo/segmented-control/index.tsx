/*
 * A row of tabs, one of which is chosen. The choice is held here: a press sets it and then reports
 * it, while a changed `selectKey` replaces it without a report. If no choice is given, the first
 * segment is taken, also without a report.
 */
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {normalize} from '@tamo/theme/foundation'
import type {ReactNode} from 'react'
import {Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native'
import {useFollow, useHeld} from '../held'

type TamoSegmentedControlProps<Value> = {
  /** The segments, not the choice. */
  value: GivenList<{label: ReactNode; value: Value}>
  /** Replaces the choice whenever it changes, unless to none. */
  selectKey?: Value | null
  /**
   * Called on a press, even of the segment that is already chosen.
   */
  onChange?: (value: Value) => void
  containerStyle?: StyleProp<ViewStyle>
  tabListStyle?: StyleProp<ViewStyle>
  /**
   * Takes the place of the default look instead of adding to it, as do the three styles below; the
   * layout in `styles.segment` stays underneath.
   */
  tabStyle?: StyleProp<ViewStyle>
  activeTabStyle?: StyleProp<ViewStyle>
  fontStyle?: StyleProp<TextStyle>
  activeFontStyle?: StyleProp<TextStyle>
}

export function TamoSegmentedControl<Value extends string | number | boolean>({
  value: given,
  selectKey,
  onChange,
  containerStyle,
  tabListStyle,
  tabStyle = styles.tab,
  activeTabStyle = styles.activeTab,
  fontStyle = styles.font,
  activeFontStyle = styles.activeFont,
}: TamoSegmentedControlProps<Value>) {
  const segments = entriesIn(given)
  const first = segments.at(0)?.value
  const [current, setCurrent] = useHeld(selectKey ?? first)
  // Covers segments that arrive after the first render. It is set while rendering and can't
  // repeat, since `current` is no longer undefined afterwards.
  if (current === undefined && first !== undefined) setCurrent(first)
  // Going from a key to null keeps the present choice, so the owner can't clear it.
  useFollow(selectKey, () => setCurrent(selectKey ?? current))

  // The keys are made as JSON so that 1 and "1" stay two segments, just as the strict comparison
  // keeps them apart.
  return (
    <View style={[styles.ground, containerStyle]}>
      <View role="tablist" style={[styles.ground, styles.bar, tabListStyle]}>
        {segments.map(({label, value}) => (
          <Pressable
            key={JSON.stringify(value)}
            role="tab"
            aria-selected={value === current}
            style={[styles.segment, tabStyle, value === current && activeTabStyle]}
            onPress={() => {
              setCurrent(value)
              onChange?.(value)
            }}
          >
            <Text numberOfLines={1} style={[styles.label, fontStyle, value === current && activeFontStyle]}>
              {label}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  )
}
TamoSegmentedControl.displayName = 'TamoSegmentedControl'

/**
 * The bar is 38 high with 3 of padding above and below, which leaves exactly the 32 of a segment.
 */
const styles = StyleSheet.create({
  ground: {flexDirection: 'row', borderRadius: 8, backgroundColor: '#F4F5F7'},
  bar: {flex: 1, alignItems: 'center', justifyContent: 'center', height: normalize(38), padding: normalize(3)},
  segment: {
    flex: 1,
    minWidth: 24,
    height: normalize(32),
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: normalize(4),
  },
  label: {textAlign: 'center'},
  tab: {backgroundColor: 'transparent'},
  activeTab: {backgroundColor: '#fff'},
  font: {color: 'rgba(30, 33, 38, 0.45)', fontWeight: '500', fontSize: normalize(14)},
  activeFont: {color: 'rgba(31, 33, 38, 1)', fontWeight: '600'},
})
