/*
 * Reads the nearest form from the context of rc-field-form, with value types chosen by the caller.
 */
import {FieldContext, type FormInstance} from 'rc-field-form'
import {useContext} from 'react'

export const useFormInstance = <Values = Record<string, unknown>>() => useContext(FieldContext) as FormInstance<Values>
