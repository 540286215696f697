import Form, {type FormInstance, type FormProps, FormProvider, List, useForm, useWatch} from 'rc-field-form'
import {type ReactNode, type Ref, useImperativeHandle, useMemo} from 'react'
import {PortalContext} from '../theme/ThemedPortal'
import {FormItem} from './FormItem'
import {FormPortal} from './FormPortal'
import {FormScrollProvider, useFormScrollToError} from './scrollToError'
import {FormSettingProvider, type FormSettings} from './settings'
import {useFormInstance} from './useFormInstance'

type Fields = Record<string, unknown>

export type TamoFormHandle<Values = Fields> = FormInstance<Values> &
  Pick<ReturnType<typeof useFormScrollToError>, 'scrollToError'>

export type TamoFormProps<Values = Fields> = FormSettings &
  Omit<FormProps<Values>, 'children' | 'component'> & {
    ref?: Ref<TamoFormHandle<Values>>
    /** A function runs when the form's owner draws, not when a value changes. */
    children?: ReactNode | ((values: Values, form?: FormInstance<Values>) => ReactNode)
  }

/**
 * Without `form` a function child gets an empty record, even where `initialValues` are given.
 */
export function TamoForm<Values = Fields>({
  ref,
  form,
  hasFeedback = true,
  layout = 'horizontal',
  children,
  ...props
}: TamoFormProps<Values>) {
  const {contextValue, scrollToError} = useFormScrollToError()
  // There is no dependency list, so the handle is rebuilt after every draw and follows a `form`
  // that has been exchanged.
  useImperativeHandle(ref, () => ({...methodsOf(form), scrollToError}))
  // Kept the same object until one of the two changes; otherwise every draw would redraw all
  // readers of the context. `layout` is set here by default, and `useFieldReset` takes a defined
  // `layout` as the sign of being in a form.
  const settings = useMemo(() => ({hasFeedback, layout}), [hasFeedback, layout])
  return (
    <FormScrollProvider value={contextValue}>
      <FormSettingProvider value={settings}>
        <PortalContext value={FormPortal}>
          <Form {...props} form={form} component={false}>
            {typeof children === 'function' ? (
              <Drawn draw={() => children(form?.getFieldsValue(true) ?? {}, form)} />
            ) : (
              children
            )}
          </Form>
        </PortalContext>
      </FormSettingProvider>
    </FormScrollProvider>
  )
}

TamoForm.Item = FormItem
TamoForm.List = List
TamoForm.Provider = FormProvider
TamoForm.useForm = useForm
TamoForm.useWatch = useWatch
TamoForm.useFormInstance = useFormInstance

/** Draws inside the form, which only then holds its initial values. */
const Drawn = ({draw}: {draw: () => ReactNode}) => draw()

const nothing = () => {}
const none = () => []
const no = () => false

/** What the handle does without `form`. */
const fallbacks: Record<keyof FormInstance, () => unknown> = {
  getFieldValue: nothing,
  getFieldsValue: () => ({}),
  setFieldsValue: nothing,
  resetFields: nothing,
  // Resolves with undefined, so a caller that awaits the check goes on as if it had passed.
  validateFields: async () => {},
  submit: nothing,
  getFieldError: none,
  getFieldsError: none,
  getFieldWarning: none,
  isFieldsTouched: no,
  isFieldTouched: no,
  isFieldValidating: no,
  isFieldsValidating: no,
  setFields: nothing,
  setFieldValue: nothing,
}

/**
 * Copies the methods by the keys of `fallbacks`, whose type demands one for each member of
 * `FormInstance`. A name that the form lacks gets its fallback.
 */
function methodsOf<Values>(form?: FormInstance<Values>) {
  const names = Object.keys(fallbacks) as (keyof FormInstance)[]
  const methods = names.map(name => [name, typeof form?.[name] === 'function' ? form[name] : fallbacks[name]])
  return Object.fromEntries(methods) as FormInstance<Values>
}
