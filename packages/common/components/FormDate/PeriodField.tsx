/*
 * Ties a period, held as text in a form field, to a row and to the picker sheet passed in by the
 * caller. The row shows the text and opens the sheet, which gets setShow to close itself.
 */
import {dateFormat} from '@tamo/core/dates'
import {textIn} from '@tamo/core/utilities'
import {type ComponentType, useState} from 'react'
import {useBoundField} from '../../blocks/useBoundField'
import type {PeriodSheetProps} from '../YearMonthPicker/PeriodSheet'
import {type DateFieldProps, DateRow} from './DateRow'

type PeriodFieldProps = DateFieldProps & {Sheet: ComponentType<PeriodSheetProps<string>>; format: string}

/** A month or a year of a form. While it is empty its sheet opens at the present. */
export function PeriodField({name = '', rules, onSelect, Sheet, format, ...row}: PeriodFieldProps) {
  const bound = useBoundField(name, rules)
  const [show, setShow] = useState(false)
  const text = textIn(bound.field.value)
  return (
    <>
      <DateRow {...row} bound={bound} text={text} onOpen={() => setShow(true)} />
      <Sheet
        show={show}
        setShow={setShow}
        dateStr={text || dateFormat(undefined, format)}
        handleOk={period => {
          // The field is written before onSelect runs, the reverse of FormDate's order on
          // confirming.
          bound.field.onChange(period)
          onSelect?.(period)
        }}
      />
    </>
  )
}
