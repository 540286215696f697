import {useSteps} from '@tamo/tamo/held'
import {type Ref, useEffect, useImperativeHandle, useState} from 'react'
import {CheckRow, type CheckRowProps} from './CheckRow'

type CheckListItemProps = Omit<CheckRowProps, 'checked'> & {
  checked?: boolean | null
  ref?: Ref<{setValue(checked: boolean): void}>
}

/** Keeps the tick of a tap until `checked` changes. A list that reuses its rows takes `CheckRow`. */
export function CheckListItem({checked: given, onChange, ref, ...row}: CheckListItemProps) {
  const checked = given ?? false
  const [shown, setValue] = useState(checked)
  useEffect(() => setValue(checked), [checked])
  useImperativeHandle(ref, () => ({setValue}), [])
  const [, change] = useSteps(shown, next => {
    setValue(next)
    onChange?.(next)
  })
  return <CheckRow {...row} checked={shown} onChange={() => change(before => !before)} />
}
