import {FieldContext} from 'rc-field-form'
import type {FieldProps} from 'rc-field-form/es/Field'
import type {InternalFormInstance} from 'rc-field-form/es/interface'
import {createContext, useContext, useLayoutEffect, useState} from 'react'

/** The values that a form already had when it came back. */
export const ReturnedValues = createContext<object>({})

/** A field takes its own initial value when it joins. One that was emptied before gets it afterwards, for a reset. */
export function useInitialValue(name: FieldProps['name'], {initialValue, preserve}: FieldProps) {
  const returned = useContext(ReturnedValues)
  const {prefixName = [], getFieldsValue} = useContext(FieldContext) as InternalFormInstance
  const [wasEmptied, setWasEmptied] = useState(() => {
    const path = [...prefixName, ...[name ?? []].flat()]
    const key = path.pop()
    // A reset since, or another row in its place, begins anew.
    return [returned, getFieldsValue(true)].every(values => {
      const record = Object(path.reduce<unknown>((value, step) => Object(value)[step], values))
      return preserve !== false && key !== undefined && key in record && record[key] === undefined
    })
  })
  useLayoutEffect(() => setWasEmptied(false), [])
  return wasEmptied ? undefined : initialValue
}
