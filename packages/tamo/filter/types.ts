import type {FormInstance} from 'rc-field-form'
import type {ComponentProps, ReactNode, Ref} from 'react'
import type {TamoButtonGroup} from '../button'
import type {TamoFormProps} from '../form'

export type FilterHandle = {form: FormInstance; open(): void; close(): void}

/** What the filter and its template have in common. */
export type FilterFormProps = {
  /** The layout is always vertical. */
  formProps?: Omit<TamoFormProps, 'children' | 'form'> & {form?: FormInstance}
  /** The fields. */
  children?: ReactNode
  /** The handlers get no values: those are read from the form. */
  buttonGroupProps?: ComponentProps<typeof TamoButtonGroup>
  /** Stands in the place of the buttons; null leaves them out. */
  footer?: ReactNode
  ref?: Ref<FilterHandle>
}
