/*
 * Puts the reset and confirm buttons under a filter's form and passes each press on to the caller,
 * first to the group's handler, then to that button's own.
 */
import {swallowSecondTap} from '@tamo/theme/floating'
import type {FormInstance} from 'rc-field-form'
import type {GestureResponderEvent} from 'react-native'
import {TamoButtonGroup} from '../button'
import type {TamoButtonProps} from '../button/TamoButton'
import {mergeProps} from './mergeProps'
import type {FilterFormProps} from './types'

type FormButtonsProps = {
  form: FormInstance
  given: FilterFormProps['buttonGroupProps']
  okText: string
  okLook?: TamoButtonProps
  resetLook?: TamoButtonProps
  close: () => void
}

/** "重置" leaves the panel open, the other button closes it; neither validates. */
export function FormButtons({form, given, okText, okLook, resetLook, close}: FormButtonsProps) {
  // The form is reset first, so the caller's handlers already read the initial values.
  const reset = (event: GestureResponderEvent) => {
    form.resetFields()
    given?.onCancel?.(event)
    given?.cancelConfig?.onPress?.(event)
  }
  // Closing comes last, so the caller's handlers run before the panel is told to go.
  const confirm = (event: GestureResponderEvent) => {
    swallowSecondTap()
    given?.onOk?.(event)
    given?.oKConfig?.onPress?.(event)
    close()
  }
  return (
    <TamoButtonGroup
      style={given?.style}
      cancelConfig={mergeProps(given?.cancelConfig, {...resetLook, content: '重置', onPress: reset})}
      oKConfig={mergeProps(given?.oKConfig, {...okLook, content: okText, onPress: confirm})}
    />
  )
}
