/*
 * A period field for months; its sheet and format follow the spread, so props can't replace them.
 */
import type {DateFieldProps} from '../FormDate/DateRow'
import {PeriodField} from '../FormDate/PeriodField'
import {YearMonthPicker} from '../YearMonthPicker'

export const FormYearMonthPicker = (props: DateFieldProps) => (
  <PeriodField {...props} Sheet={YearMonthPicker} format="YYYY-MM" />
)
