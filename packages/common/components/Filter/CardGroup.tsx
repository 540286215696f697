import type {ReactNode} from 'react'
import {useWatch} from 'react-hook-form'
import {CardGrid, type CardGridProps} from './CardGrid'
import {asGroup, type GroupProps, useField, type Written} from './field'

type CardGroupProps<Option> = GroupProps & CardGridProps<Option> & {defaultValue?: unknown}

/** Chips on a field of the form. Given a `value`, it shows that and tells `onChange` instead. */
export const CardGroup = asGroup(function CardGroup(props: CardGroupProps<unknown>) {
  const {formState, name, defaultValue, value} = props
  const held = useWatch({control: formState.form.control, name})
  const {write} = useField(props, defaultValue)
  return value === undefined ? <CardGrid {...props} value={held} onChange={write} /> : <CardGrid {...props} />
}) as <Option>(props: Written<CardGroupProps<Option>>) => ReactNode
