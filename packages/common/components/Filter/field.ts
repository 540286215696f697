import type {NavigationAction} from '@react-navigation/native'
import {type ComponentType, memo, type ReactNode, useEffect, useRef, useState} from 'react'
import type {FilterFormState, OperationType} from './useFilterForm'

/** What the popup adds to each of its children. */
export type FilterFieldProps = {
  formState: FilterFormState
  popupVisible?: boolean
  /** While it is set, the popup follows this and not its owner. */
  forcePopupVisible?: boolean
  setForcePopupVisible: (visible?: boolean) => void
  navigation: {dispatch(action: NavigationAction): void; isFocused(): boolean}
  isPageFocused: boolean
}

export type GroupProps = FilterFieldProps & {name: string; title?: ReactNode}

/** A group as its callers write it: without what the popup adds. */
export type Written<Props> = Omit<Props, keyof FilterFieldProps> & Partial<FilterFieldProps>

export const asGroup = <Props extends GroupProps>(Group: ComponentType<Props>) =>
  memo(Group) as unknown as ComponentType<Written<Props>>

type FieldSteps = {onReset?: () => void; onOperation?: (operation: OperationType) => void}

/** Typing and sliding reach the form once they have paused for so long. */
const PAUSE = 500

/** Keeps a field in the form while its group is there. What waits to be written is written by "确定", else dropped. */
export function useField(
  {formState, name}: Pick<GroupProps, 'formState' | 'name'>,
  initial: unknown,
  steps: FieldSteps = {},
) {
  const current = useRef(steps)
  current.current = steps
  const waiting = useRef<{value: unknown; timer: ReturnType<typeof setTimeout>}>(undefined)
  const gone = useRef(false)

  const drop = () => {
    clearTimeout(waiting.current?.timer)
    waiting.current = undefined
  }
  const write = (value: unknown) => {
    drop()
    // A selection screen can answer after its group has left.
    if (!gone.current) formState.form.setValue(name, value)
  }
  const flush = () => waiting.current && write(waiting.current.value)
  const writeLater = (value: unknown) => {
    drop()
    waiting.current = {value, timer: setTimeout(flush, PAUSE)}
  }

  useEffect(() => {
    gone.current = false
    formState.form.register(name)
    write(initial)
    formState.setResetValue(name, initial, () => {
      drop()
      current.current.onReset?.()
    })
    formState.setOperationCallback(name, operation => {
      if (operation === 'CONFIRM') flush()
      else drop()
      current.current.onOperation?.(operation)
    })
    return () => {
      gone.current = true
      drop()
      formState.removeField(name)
    }
  }, [formState, name])

  return {write, writeLater, flush}
}

/** What a group shows beside its field's value; it goes through "重置", "确定" and closing as that does. */
export function useShown<Shown>(given: Shown) {
  const [initial] = useState(given)
  const [shown, show] = useState(initial)
  const committed = useRef(initial)
  const steps = {
    onReset: () => show(initial),
    onOperation(operation: OperationType) {
      if (operation === 'CONFIRM') committed.current = shown
      else show(committed.current)
    },
  }
  return {initial, shown, show, steps}
}
