/*
 * A filter field for a range, set with a two-ended slider or by a card with a ready range. Both
 * show the same range, kept beside the form by `useShown`: sliding changes it at once and the form
 * after a pause, a card changes both at once. Reset and closing bring back an earlier range
 * through the steps handed to `useField`.
 */
import {TamoSlide} from '@tamo/tamo/slider'
import {within} from '@tamo/tamo/slider/useValue'
import {colors} from '@tamo/theme/constants'
import type {GivenList} from '@tamo/theme/entries'
import {StyleSheet, Text, View} from 'react-native'
import {CardGrid} from './CardGrid'
import {asGroup, type GroupProps, useField, useShown} from './field'
import {ItemTitle} from './ItemTitle'

type Range = readonly number[]

type Preset = {label: string; value: Range}

type SliderGroupProps = GroupProps & {
  defaultValue?: Range | null
  min?: number | null
  max?: number | null
  options?: GivenList<Preset>
}

/**
 * The cards when no options are given: 20 becomes "20-40%" with the value [20, 40].
 */
const fifths: Preset[] = [0, 20, 40, 60, 80].map(low => ({label: `${low}-${low + 20}%`, value: [low, low + 20]}))

export const SliderGroup = asGroup(function SliderGroup(props: SliderGroupProps) {
  const {formState, title, defaultValue, options} = props
  const [min, max] = [props.min ?? 0, props.max ?? 100]
  const {initial, shown: chosen, show, steps} = useShown(defaultValue)
  // The bounds may come with the page's data, later than the choice.
  const bounded = (range?: Range | null) => within(range?.length ? range : [min, max], min, max)
  // Only the result is bounded; the choice itself stays as it was made, so bounds that arrive
  // later apply to the original.
  const shown = bounded(chosen)
  const {write, writeLater} = useField(props, bounded(initial), {
    ...steps,
    // The field may still hold a range made with earlier bounds. With no choice and a maximum that
    // went from 100 to 500, it has [0, 100] while [0, 500] is shown; confirming writes the shown
    // one before the values are read.
    onOperation(operation) {
      if (operation === 'CONFIRM') write(shown)
      steps.onOperation(operation)
    },
  })

  const slide = (range: number[]) => {
    show(range)
    writeLater(range)
  }
  // The slider reports nothing when it is set from outside.
  const pressPreset = (preset: unknown) => {
    // Writing at once also drops a slide that is still waiting, which would otherwise overwrite
    // the preset.
    const range = bounded((preset as Preset).value)
    show(range)
    write(range)
  }
  return (
    <View role="group" aria-label={typeof title === 'string' ? title : undefined}>
      <TamoSlide
        range
        title=""
        min={min}
        max={max}
        value={shown}
        onChange={slide}
        renderTitle={range => (
          <ItemTitle style={styles.title}>
            {title}
            <Text style={styles.range}> {range.join('-')}</Text>
          </ItemTitle>
        )}
        renderLabel={end => <Text style={styles.end}>{end === 'high' ? max : min}</Text>}
      />
      <CardGrid
        formState={formState}
        isOptionValue
        options={options ?? fifths}
        getOptionValue={({value}) => value.join(',')}
        value={shown.join(',')}
        onChange={pressPreset}
      />
    </View>
  )
})

const styles = StyleSheet.create({
  title: {flexShrink: 1},
  range: {fontSize: 14, color: colors.primary},
  end: {fontSize: 12, color: '#B2B4B1'},
})
