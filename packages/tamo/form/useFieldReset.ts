import type {FormInstance} from 'rc-field-form'
import {useContext} from 'react'
import {pathOf} from './fieldId'
import {FormSettingProvider} from './settings'
import {useFormInstance} from './useFormInstance'

/** Resets the field of a control's `id`, and gives what it holds then. Absent without `id`, and outside a form. */
export function useFieldReset<Value>(id?: string) {
  const form: FormInstance = useFormInstance()
  const inForm = useContext(FormSettingProvider).layout !== undefined
  if (!id || !inForm) return
  return () => {
    form.resetFields([pathOf(id)])
    return form.getFieldValue(pathOf(id)) as Value | undefined
  }
}
