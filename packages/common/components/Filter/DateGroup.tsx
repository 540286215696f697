/*
 * Offers date presets as chips, with a custom range after them if wanted, and writes the dates of
 * the choice to a form field. The chips know a choice by its key, while the field gets what its
 * `getValue` returns; `choose` sets both, so that they stay in step. Presets arrive through
 * `pressPreset` and ranges through `pickRange`, and the form's reset and confirmation come in
 * through the callbacks given to `useField`.
 */
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import {CardGrid, type CardGridProps} from './CardGrid'
import {DateRangePickerButton, type DateRangePickerButtonProps} from './DateRangePickerButton'
import {
  DATE_TYPE_KEYS,
  type DatePresetOption,
  DateTypeEnum,
  DEFAULT_DATE_CONFIG,
  formatDate,
  getDateRangeMap,
} from './datePresets'
import {asGroup, type GroupProps, useField, useShown} from './field'

export {DATE_TYPE_KEYS, DateTypeEnum}

type DateGroupProps = GroupProps &
  Omit<CardGridProps<DatePresetOption>, 'options' | 'value' | 'onChange' | 'multiple' | 'isOptionValue'> & {
    /** Wins over `dateTypes`. */
    dateOptions?: GivenList<DatePresetOption>
    /** Keys of the usual presets, with presets of the caller's own among them. */
    dateTypes?: GivenList<string | DatePresetOption>
    /** The key of a preset. */
    defaultValue?: string
    /** Offers a custom range after the presets. */
    isCustomSelect?: boolean
    monthRange?: number
    customProps?: DateRangePickerButtonProps
  }

/**
 * `customRange` is set for a custom range only, so choosing a preset empties the range button
 * again.
 */
type Choice = {key: string; getValue: () => unknown; customRange?: Date[]}

export const DateGroup = asGroup(function DateGroup({
  dateOptions,
  dateTypes,
  defaultValue = DateTypeEnum.ALL,
  cancelable = false,
  isCustomSelect = false,
  monthRange,
  customProps,
  ...props
}: DateGroupProps) {
  // A key without a config adds no chip, since the empty list is flattened away.
  const options = entriesIn<string | DatePresetOption>(dateOptions ?? dateTypes ?? DATE_TYPE_KEYS).flatMap(type =>
    typeof type === 'string' ? (DEFAULT_DATE_CONFIG[type] ?? []) : type,
  )
  const {initial, shown, show, steps} = useShown<Choice>({
    key: defaultValue,
    getValue: getDateRangeMap[defaultValue] ?? (() => options.find(({value}) => value === defaultValue)?.getValue()),
  })
  // A page can stay open over night, so a preset's dates are worked out whenever they count.
  const {write} = useField(props, initial.getValue(), {
    onReset: () => choose(initial),
    onOperation(operation) {
      // With "today" chosen on the 15th and confirmed on the 16th, the field gets the 16th.
      if (operation === 'CONFIRM') write(shown.getValue())
      steps.onOperation(operation)
    },
  })

  function choose(choice: Choice) {
    show(choice)
    write(choice.getValue())
  }
  // A chosen chip that is tapped off arrives as undefined: the chips go back to ALL, and the field
  // gets the empty text.
  const pressPreset = (pressed: unknown) => {
    const preset = pressed as DatePresetOption | undefined
    choose(
      preset ? {key: preset.value, getValue: () => preset.getValue()} : {key: DateTypeEnum.ALL, getValue: () => ''},
    )
  }
  const pickRange = (customRange: Date[]) =>
    choose({
      key: DateTypeEnum.CUSTOM,
      customRange,
      // `false` asks for the end of the day: the 3rd to the 15th of May 2024 gives 2024-05-03
      // 00:00:00 and 2024-05-15 23:59:59.
      getValue: () => [formatDate(customRange[0]), formatDate(customRange[1], false)],
    })

  return (
    <CardGrid
      {...props}
      isOptionValue
      options={options}
      cancelable={cancelable}
      value={shown.key}
      onChange={pressPreset}
    >
      {isCustomSelect ? (
        <DateRangePickerButton
          value={shown.customRange}
          onChange={pickRange}
          monthRange={monthRange}
          {...customProps}
        />
      ) : null}
    </CardGrid>
  )
})
