import type {FormInstance} from 'rc-field-form'
import {useEffect, useLayoutEffect, useState} from 'react'
import {TamoForm, type TamoFormProps} from '../form'
import {ReturnedValues} from '../form/useInitialValue'

/** Those whose panel was there before. What a page writes into a form before that says nothing of the person. */
const closed = new WeakSet<FormInstance>()

/**
 * Comes and goes with a panel while its values stay. A form that mounts blends its initial values into the held ones,
 * which would give a picked record the members of the initial one; so at first it is told only those that are missing.
 */
export function FilterForm({initialValues, ...props}: TamoFormProps & {form: FormInstance}) {
  const [mounted, setMounted] = useState(false)
  useLayoutEffect(() => setMounted(true), [])
  const held = props.form.getFieldsValue(true)
  const [returned] = useState(closed.has(props.form) && props.preserve !== false ? held : {})
  useEffect(() => () => void closed.add(props.form), [props.form])
  // One that is given as undefined would pass for a field that was emptied.
  const given = Object.entries(initialValues ?? {}).filter(
    ([name, value]) => value !== undefined && (mounted || !(name in held)),
  )
  return (
    <ReturnedValues value={returned}>
      <TamoForm {...props} layout="vertical" initialValues={Object.fromEntries(given)} />
    </ReturnedValues>
  )
}
