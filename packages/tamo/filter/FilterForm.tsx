import type {FormInstance} from 'rc-field-form'
import {useLayoutEffect, useState} from 'react'
import {TamoForm, type TamoFormProps} from '../form'

/**
 * Comes and goes with a panel while its values stay. A form that mounts blends its initial values into the held ones,
 * which would give a picked record the members of the initial one; so at first it is told only those that are missing.
 */
export function FilterForm({initialValues, ...props}: TamoFormProps & {form: FormInstance}) {
  const [mounted, setMounted] = useState(false)
  useLayoutEffect(() => setMounted(true), [])
  const held = props.form.getFieldsValue(true)
  const missing = Object.entries(initialValues ?? {}).filter(([name]) => !(name in held))
  return <TamoForm {...props} layout="vertical" initialValues={mounted ? initialValues : Object.fromEntries(missing)} />
}
