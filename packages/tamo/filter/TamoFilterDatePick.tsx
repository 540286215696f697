/*
 * Puts a single date-range field into a filter panel behind a dropdown trigger. The range lives in
 * the form under `name`: the trigger reads it there for its text, and `pickerProps` turns it into
 * what the picker shows. A pick in the panel changes the form alone; the owner hears of it through
 * `onChange` once the panel's ok handler runs.
 */
import {type DateRangeValue, dayjs} from '@tamo/core/dates'
import {entriesIn, type GivenList} from '@tamo/theme/entries'
import type {FormInstance} from 'rc-field-form'
import {
  coverDateRangeValueToString,
  coverDateRangeValueType,
  DefaultDateRangeOptionsValue,
  TamoDateRangePicker,
  type TamoDateRangePickerProps,
} from '../date-picker'
import {DAY_FORMAT} from '../date-picker/calendar'
import {hasDates} from '../date-picker/quickRanges'
import {TamoDropdownListButton} from '../dropdown'
import {TamoForm} from '../form'
import {TamoFilter} from './TamoFilter'

/** The last so many days, today included. */
type CustomTimeOption = {label: string; value?: string | number; days: number}

type TamoFilterDatePickProps<Values, Params> = Omit<TamoDateRangePickerProps<Params>, 'onChange'> & {
  /** The field that holds the range. */
  name: string
  /** Without it the range shows, but `onChange` gets nothing. */
  form?: FormInstance<Values>
  initialValues?: Partial<Values>
  /** At "确定". */
  onChange?: (values: Values) => void
  placeholder?: string
  /** Of the dates on the trigger. */
  showFormat?: string
  textColor?: string
  activeTextColor?: string
  arrowColor?: string
  /** Gives the chip that stands for a range. */
  getValueProps?(range?: DateRangeValue): string | number | null | undefined
  /** Chips in the place of the usual ones. */
  customTimeOptions?: GivenList<CustomTimeOption>
}

/**
 * An empty text or 0 as `value` falls back to the days, so `{days: 7}` has the key "7". Options
 * that share a key all lead to the first of them.
 */
const keyOf = ({value, days}: CustomTimeOption) => value || String(days)

/**
 * Today is one of the days, so one less is subtracted: 7 days on 2025-03-05 go back 6, to
 * 2025-02-27. A format with hours and minutes gives 00:00 for the first day and 23:59 for today.
 */
function lastDays(days: number, format = DAY_FORMAT): DateRangeValue {
  const first = dayjs().subtract(days - 1, 'day')
  return [first.startOf('day').format(format), dayjs().endOf('day').format(format)]
}

/** A filter whose one field is a range of days. */
export function TamoFilterDatePick<Values extends object | undefined, Params = undefined>({
  name,
  form,
  initialValues,
  onChange,
  placeholder = '创建时间',
  showFormat = 'YYYY/MM/DD',
  sperator = '~',
  format,
  textColor,
  activeTextColor,
  arrowColor,
  getValueProps,
  getValueFromEvent,
  customTimeOptions: given,
  ...picker
}: TamoFilterDatePickProps<Values, Params>) {
  const customTimeOptions = entriesIn(given)
  // Spread after the picker's own props, so these win, though an `option` from the owner still
  // replaces the chips made here.
  const chips = customTimeOptions.length
    ? {
        option: picker.option ?? customTimeOptions.map(one => ({label: one.label, value: keyOf(one)})),
        getValueFromEvent(key: string | number) {
          // The comparison is strict, so a chip must report its key in the type that `keyOf` gave.
          // A key without a match, as an owner's `option` may bring, goes to the owner's
          // `getValueFromEvent`.
          const chosen = customTimeOptions.find(one => keyOf(one) === key)
          return chosen ? lastDays(chosen.days, format) : getValueFromEvent?.(key)
        },
      }
    : {getValueFromEvent}

  function pickerProps(range?: DateRangeValue) {
    const optionValue = getValueProps ? getValueProps(range) : coverDateRangeValueType(range, format)
    // `date` is filled for a custom range alone. An owner's `getValueProps` has to return that
    // same CUSTOM value to get it filled.
    return {value: range, optionValue, date: optionValue === DefaultDateRangeOptionsValue.CUSTOM ? range : undefined}
  }

  function trigger(held: FormInstance, visible: boolean) {
    const range: DateRangeValue | undefined = held.getFieldValue(name)
    console.debug('日期value', range)
    return (
      <TamoDropdownListButton {...{visible, textColor, activeTextColor, arrowColor}}>
        {hasDates(range)
          ? coverDateRangeValueToString(range, {format: showFormat, sperator, storedFormat: format})
          : placeholder}
      </TamoDropdownListButton>
    )
  }

  return (
    <TamoFilter
      formProps={{form, initialValues}}
      useScroll={false}
      buttonGroupProps={{onOk: () => onChange?.(form?.getFieldsValue() as Values)}}
      renderText={trigger}
    >
      <TamoForm.Item name={name} divider={false} getValueProps={pickerProps}>
        <TamoDateRangePicker {...picker} {...chips} format={format} sperator={sperator} />
      </TamoForm.Item>
    </TamoFilter>
  )
}
