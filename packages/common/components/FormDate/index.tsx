import {dateFormat, MINUTE_FORMAT, type MomentLimits} from '@tamo/core/dates'
import {textIn} from '@tamo/core/utilities'
import {useState} from 'react'
import {useController} from 'react-hook-form'
import {DateSheet} from '../DateSheet'
import {type DateFieldProps, DateRow} from './DateRow'

type FormDateProps = DateFieldProps & MomentLimits & {dateMode?: 'date' | 'datetime'}

/** A day of a form, or a day and a time. The field follows the wheels while they turn. */
export function FormDate({name = '', rules, dateMode, minimumDate, maximumDate, onSelect, ...row}: FormDateProps) {
  const bound = useController({name, rules})
  const {value, onChange} = bound.field
  const [opened, setOpened] = useState<{before: unknown}>()
  const withTime = dateMode === 'datetime'
  const text = value ? dateFormat(value, withTime ? MINUTE_FORMAT : undefined) || textIn(value) : ''

  return (
    <>
      <DateRow {...row} bound={bound} text={text} onOpen={() => setOpened({before: value})} />
      <DateSheet
        visible={Boolean(opened)}
        start={text}
        withTime={withTime}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        onTurn={onChange}
        onCancel={() => {
          if (opened && opened.before !== value) onChange(opened.before)
          setOpened(undefined)
        }}
        onConfirm={date => {
          onSelect?.(date)
          onChange(date)
          setOpened(undefined)
        }}
      />
    </>
  )
}
