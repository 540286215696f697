/*
 * Shows options as buttons in a grid and keeps one of them chosen. Options given directly or
 * fetched by `request` pass through `useRequestOptions`, whose result feeds both the loading state
 * and the grid. A press is stored here first and then reported, so the grid changes even if the
 * owner never passes the value back.
 */
import type {GivenList} from '@tamo/theme/entries'
import {TOKEN} from '@tamo/theme/foundation'
import {Col, Grid} from '@tamo/theme/grid'
import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native'
import type {TamoButtonProps} from '../button'
import {useMirror} from '../held'
import {OptionsState, useRequestOptions} from '../options'
import {coverWords} from '../text'
import {Heading} from './Heading'
import {OptionButton} from './OptionButton'
import {type FetchedOptions, keyOf, type SelectorOption} from './options'

type TamoSelectorProps<Value, Params, Option> = FetchedOptions<Value, Params> & {
  option?: GivenList<SelectorOption<Value> & Option>
  /** Replaces the choice whenever it changes. */
  value?: Value | null
  /**
   * Called on each press, also on the button that is already chosen.
   */
  onChange?: (value: Value) => void
  title?: ReactNode
  /** Follows the options in their grid; may be a `Col`. */
  extra?: ReactNode
  /** Of each option, out of 24. */
  span?: number
  textStyle?: StyleProp<TextStyle>
  /**
   * Left out, it counts as one line in `OptionButton`.
   */
  numberOfLines?: number
  /**
   * `NoInfer` leaves the inference of both types to the options and the value, so a renderer has
   * to fit them and can't widen them.
   */
  renderLabel?(option: SelectorOption<NoInfer<Value>> & NoInfer<Option>, chosen?: NoInfer<Value>): ReactNode
  /**
   * Spread last on each button: an `onPress` in here would take the place of the one that chooses.
   */
  buttonProps?: TamoButtonProps
}

/** A grid of buttons, of which one is chosen. */
export function TamoSelector<Value, Params = undefined, Option = unknown>({
  option: given,
  params,
  request,
  value,
  onChange,
  title,
  extra,
  span = 6,
  textStyle,
  numberOfLines,
  renderLabel,
  buttonProps,
}: TamoSelectorProps<Value, Params, Option>) {
  const load = useRequestOptions(given, params as Params, request)
  // Only a change of `value` counts. With "A" given and "B" pressed, rendering "A" again keeps
  // "B", while going from "A" to undefined clears the choice.
  const [selection, setSelection] = useMirror(value)

  // The choice is compared by `===`, so an option whose value is a record is chosen only while the
  // same object is held.
  return (
    <View>
      <Heading style={styles.title}>{title}</Heading>
      <OptionsState {...load} />
      <Grid role="radiogroup" gap={TOKEN.space_2} rowGap={0}>
        {load.options.map((option, index) => (
          <Col key={keyOf(option, index)} span={span}>
            <OptionButton
              chosen={option.value === selection}
              disabled={option.disabled}
              numberOfLines={numberOfLines}
              textStyle={textStyle}
              buttonProps={buttonProps}
              onPress={() => {
                // Sets and never toggles, so a second press on the same button can't clear it.
                setSelection(option.value)
                onChange?.(option.value)
              }}
            >
              {renderLabel ? renderLabel(option as SelectorOption<Value> & Option, selection as Value) : option.label}
            </OptionButton>
          </Col>
        ))}
        {coverWords(extra)}
      </Grid>
    </View>
  )
}
TamoSelector.displayName = 'TamoSelector'

const styles = StyleSheet.create({
  title: {marginBottom: TOKEN.space_3, marginLeft: TOKEN.space_1},
})
