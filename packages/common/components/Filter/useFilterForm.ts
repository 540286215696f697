import type {GivenRecord} from '@tamo/theme/entries'
import {useRef, useState} from 'react'
import {type UseFormReturn, useForm} from 'react-hook-form'

export type FilterValues = GivenRecord

/** The popup was confirmed, or closed in any other way. */
export type OperationType = 'CONFIRM' | 'CANCEL'

export type FilterFormState = {
  form: UseFormReturn<FilterValues>
  /** What "重置" gives the field, and how its group brings back what it shows. */
  setResetValue(name: string, value: unknown, onReset?: () => void): void
  setOperationCallback(name: string, callback: (operation: OperationType) => void): void
  /** For a group that leaves: the page gets its value no more. */
  removeField(name: string): void
  handleReset(): void
  handleSubmit(): void
  handleClose(): void
}

export type FilterHandlers = {onSubmit?: (values: FilterValues) => void; onReset?: () => void; onClose?: () => void}

function createFormState(form: FilterFormState['form'], owner: () => FilterHandlers): FilterFormState {
  const resets = new Map<string, {value: unknown; onReset?: () => void}>()
  const callbacks = new Map<string, (operation: OperationType) => void>()
  const confirmed = new Map<string, unknown>()
  const tell = (operation: OperationType) => {
    for (const callback of callbacks.values()) callback(operation)
  }

  return {
    form,
    // A group may record them as the whole of an effect, whose result React would call at its end.
    setResetValue: (name, value, onReset) => void resets.set(name, {value, onReset}),
    setOperationCallback: (name, callback) => void callbacks.set(name, callback),
    removeField(name) {
      for (const records of [resets, callbacks, confirmed]) records.delete(name)
      form.unregister(name)
    },
    handleReset() {
      for (const [name, {value, onReset}] of resets) {
        form.setValue(name, value)
        onReset?.()
      }
      owner().onReset?.()
    },
    handleSubmit() {
      // Groups may still write now, so the values are read afterwards.
      tell('CONFIRM')
      for (const name of resets.keys()) confirmed.set(name, form.getValues(name))
      owner().onSubmit?.(form.getValues())
      owner().onClose?.()
    },
    handleClose() {
      tell('CANCEL')
      for (const [name, {value}] of resets) form.setValue(name, confirmed.has(name) ? confirmed.get(name) : value)
      owner().onClose?.()
    },
  }
}

/** The one form state of a popup. "重置" confirms nothing: closing after it brings back the confirmed values. */
export function useFilterForm(handlers: FilterHandlers) {
  const form = useForm<FilterValues>()
  const owner = useRef(handlers)
  owner.current = handlers
  const [formState] = useState(() => createFormState(form, () => owner.current))
  return formState
}
