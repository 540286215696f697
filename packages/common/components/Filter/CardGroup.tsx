import type {ReactNode} from 'react'
import {useWatch} from 'react-hook-form'
import {CardGrid, type CardGridProps} from './CardGrid'
import {asGroup, type GroupProps, useField, type Written} from './field'

type CardGroupProps<Option, Value = unknown> = GroupProps & CardGridProps<Option, Value> & {defaultValue?: unknown}

/** Chips on a field of the form. Where its caller keeps the `value`, it shows that and tells `onChange` instead. */
export const CardGroup = asGroup(function CardGroup(props: CardGroupProps<unknown>) {
  const {formState, name, defaultValue, value, onChange} = props
  const held = useWatch({control: formState.form.control, name})
  const {write} = useField(props, defaultValue)
  // A choice that the caller keeps may be none.
  const isKept = value !== undefined || ('value' in props && onChange)
  return isKept ? <CardGrid {...props} /> : <CardGrid {...props} value={held} onChange={write} />
}) as <Option, Value = unknown>(props: Written<CardGroupProps<Option, Value>>) => ReactNode
