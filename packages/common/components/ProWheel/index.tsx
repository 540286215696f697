/*
 * Draws a list of options as a wheel behind a fixed band and gives the middle row a darker colour.
 * The owner's `value` is turned into a row index for Wheel, and Wheel hands back the option it
 * settles on, whose `value` goes to `onChange`. No choice is kept here: after a change, the owner
 * has to pass the new `value` for the index to follow.
 */
import {wheelStyles} from '@tamo/common/styles'
import {colors} from '@tamo/theme/constants'
import {type GivenList, placesIn} from '@tamo/theme/entries'
import {Wheel, type WheelHandle} from '@tamo/theme/wheel'
import type {Ref} from 'react'
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native'
import {ProText} from '../ProText'

type ProWheelOption = {label: string; value: string | number}

type ProWheelProps<Option extends ProWheelOption> = {
  ref?: Ref<WheelHandle>
  options: GivenList<Option | ProWheelOption>
  value?: ProWheelOption['value'] | null
  onChange?: (value: Option['value'], option: Option) => void
  disabled?: boolean
  rowHeight?: number
  visibleRows?: number
  style?: StyleProp<ViewStyle>
  rowStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** A wheel of options; the one in the band is chosen. Without a value of its own it starts at the first. */
export function ProWheel<Option extends ProWheelOption>({
  ref,
  options,
  value,
  onChange,
  disabled = false,
  rowHeight = 44,
  visibleRows = 5,
  style,
  rowStyle,
  textStyle,
}: ProWheelProps<Option>) {
  // Empty entries are skipped, and a missing list counts as no match. The comparison is strict, so
  // "2" doesn't find an option whose value is 2; of two options with one value, the first is
  // taken.
  const chosen = options?.findIndex(option => option && option.value === value) ?? -1
  // A value that matches nothing is treated like a missing one: it falls to the first place that
  // `placesIn` gives, or to 0 when it gives none.
  const index = chosen < 0 ? (placesIn(options)[0] ?? 0) : chosen
  return (
    <View style={[wheelStyles.container, {height: visibleRows * rowHeight}, style]}>
      <View
        style={[wheelStyles.selectedIndicator, {height: rowHeight, marginTop: -rowHeight / 2}]}
        pointerEvents="none"
      />
      <Wheel
        ref={ref}
        style={wheelStyles.scrollView}
        rows={options as GivenList<Option>}
        rowHeight={rowHeight}
        visibleRows={visibleRows}
        index={index}
        onChange={(_place, option) => onChange?.(option.value, option)}
        disabled={disabled}
        renderRow={({label}, _place, isMiddle) => (
          <View style={[wheelStyles.option, rowStyle]}>
            <ProText
              numberOfLines={1}
              style={[{fontSize: 16, color: isMiddle && !disabled ? colors.black : colors.textGrey}, textStyle]}
            >
              {label}
            </ProText>
          </View>
        )}
      />
      {disabled ? <View style={wheelStyles.disableMask} /> : null}
    </View>
  )
}
ProWheel.displayName = 'ProWheel'
