import {dateFormat, MINUTE_FORMAT, type MomentLimits} from '@tamo/core/dates'
import {textIn} from '@tamo/core/utilities'
import {useState} from 'react'
import {DateSheet} from '../../blocks/DateSheet'
import {useBoundField} from '../../blocks/useBoundField'
import {type DateFieldProps, DateRow} from './DateRow'

type FormDateProps = DateFieldProps & MomentLimits & {dateMode?: 'date' | 'datetime'}

/** A day of a form, or a day and a time. The field follows the wheels while they turn. */
export function FormDate({name = '', rules, dateMode, minimumDate, maximumDate, onSelect, ...row}: FormDateProps) {
  const bound = useBoundField(name, rules)
  const {value, onChange} = bound.field
  const [open, setOpen] = useState(false)
  const [turned, setTurned] = useState<{from: unknown; to: string}>()
  // Only the wheels' own writing is undone: the form may get its record while the sheet is open.
  const before = turned && turned.to === value ? turned.from : value
  const withTime = dateMode === 'datetime'
  const text = value ? dateFormat(value, withTime ? MINUTE_FORMAT : undefined) || textIn(value) : ''

  function close() {
    setOpen(false)
    setTurned(undefined)
  }

  return (
    <>
      <DateRow {...row} bound={bound} text={text} onOpen={() => setOpen(true)} />
      <DateSheet
        visible={open}
        start={text}
        withTime={withTime}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onTurn={to => {
          setTurned({from: before, to})
          onChange(to)
        }}
        onCancel={() => {
          if (before !== value) onChange(before)
          close()
        }}
        onConfirm={date => {
          onSelect?.(date)
          onChange(date)
          close()
        }}
      />
    </>
  )
}
