/*
 * A period field for whole years, with sheet and format fixed after the spread.
 */
import type {DateFieldProps} from '../FormDate/DateRow'
import {PeriodField} from '../FormDate/PeriodField'
import {YearPicker} from '../YearPicker'

export const FormYearPicker = (props: DateFieldProps) => <PeriodField {...props} Sheet={YearPicker} format="YYYY" />
