import {useContext, useEffect, useState} from 'react'
import {FormSettingProvider} from '../form/settings'
import {useFormInstance} from '../form/useFormInstance'

const byForm = new WeakMap<object, Map<string, unknown>>()

/**
 * State that lasts as long as the form of the field `id`. A filter's controls are mounted anew at each opening and at
 * "重置", and would no longer know the names of their values.
 */
export function useFieldState<State>(kind: string, id: string | undefined, initial: State) {
  // The context is new with each panel; the form's methods are not.
  const form = useFormInstance().getFieldValue
  const inForm = useContext(FormSettingProvider).layout !== undefined
  const key = id && inForm ? `${kind} ${id}` : ''
  const [state, setState] = useState((byForm.get(form)?.get(key) ?? initial) as State)
  useEffect(() => {
    if (key) byForm.set(form, (byForm.get(form) ?? new Map()).set(key, state))
  }, [form, key, state])
  return [state, setState] as const
}
