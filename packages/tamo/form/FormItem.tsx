import {Field, type FormInstance, ListContext, useWatch} from 'rc-field-form'
import type {FieldProps} from 'rc-field-form/es/Field'
import {isValidElement, memo, type ReactNode, useContext, useMemo, useRef} from 'react'
import {FormItemField, type RowProps} from './FormItemField'
import {idOf, type Path} from './fieldId'
import {FormSettingProvider} from './settings'
import {UndrawnContext} from './Undrawn'
import {useFormInstance} from './useFormInstance'
import {useInitialValue} from './useInitialValue'

/** What neither the row nor the field takes goes to the control. */
export type FormItemProps = Omit<RowProps, 'name' | 'children' | 'ref'> &
  Omit<FieldProps, 'children'> & {
    /** The control; with `dependencies`, a function that is called again when one of those fields has changed. */
    children?: ReactNode | ((form: FormInstance) => ReactNode)
  }

type Control = Record<string, (...reported: unknown[]) => void>

export const FormItem = memo((props: FormItemProps) =>
  props.dependencies ? <DependentItem {...props} /> : <BoundItem {...props} />,
)
FormItem.displayName = 'FormItem'

function BoundItem({
  name,
  label,
  required,
  rules: given,
  validateTrigger = 'onEndEditing',
  help,
  hasFeedback,
  layout,
  children,
  ...props
}: FormItemProps) {
  const settings = useContext(FormSettingProvider)
  const form: FormInstance = useFormInstance()
  const message = `请输入/选择${typeof label === 'string' || typeof label === 'number' ? label : ''}`
  const rules = useMemo(() => given ?? (required ? [{required, message}] : undefined), [given, required, message])
  const {trigger = 'onChange'} = props
  const checksChanges = [validateTrigger].flat().includes(trigger)
  const undrawn = useContext(UndrawnContext)
  const initialValue = useInitialValue(name, props)
  const field = useRef<{getNamePath(): Path; getControlled(): Control}>(null)
  const known = useRef<Control>({})
  const list = useContext(ListContext)
  const placeOf = (path: Path) => list?.getKey(path) ?? [undefined, path]
  if (undrawn && name !== undefined)
    return (
      <>
        <Field {...props} name={name} rules={rules} initialValue={initialValue}>
          {() => null}
        </Field>
        {/* Label and addon may hold fields of their own. */}
        {isValidElement(label) ? label : null}
        {isValidElement(props.addonAfter) ? props.addonAfter : null}
      </>
    )

  return (
    <Field
      {...props}
      {...{ref: field}}
      name={name}
      rules={rules}
      validateTrigger={validateTrigger}
      initialValue={initialValue}
    >
      {(control, {name: path, errors}) => {
        known.current = control
        let last = control
        const [line, own] = placeOf(path)
        const change = (...reported: unknown[]) => {
          const now = field.current
          const at = now?.getNamePath() ?? path
          // A field moves along with its line.
          if (now && String(placeOf(at)[1]) === String(own)) {
            // "重置" of a control reports what the field holds by then. That is a change to what was known before.
            const latest = reported[0] === form.getFieldValue(at) ? known.current : now.getControlled()
            keepMessageCurrent(form, at, checksChanges, () => latest[trigger](...reported))
            known.current = now.getControlled()
            last = known.current
            // Where its line has gone, another may have taken the place.
          } else if (placeOf(path)[0] === line) {
            keepMessageCurrent(form, path, checksChanges, () => last[trigger](...reported))
          }
        }
        return (
          <FormItemField
            {...props}
            {...control}
            {...{[trigger]: change}}
            name={path.length ? idOf(path) : undefined}
            label={label}
            required={required}
            help={help || errors[0]}
            hasFeedback={hasFeedback ?? settings.hasFeedback}
            layout={layout ?? settings.layout}
          >
            {children as ReactNode}
          </FormItemField>
        )
      }}
    </Field>
  )
}

/** A message is about the value that was checked. A picker never ends editing, so its own would outlast the pick. */
function keepMessageCurrent(form: FormInstance, name: Path, checksChanges: boolean, change: () => void) {
  const value = form.getFieldValue(name)
  const errors = form.getFieldError(name)
  const checking = !checksChanges && form.isFieldValidating(name)
  change()
  if (form.getFieldValue(name) === value) return
  // The row tells the outcome.
  if (checking) form.validateFields([name]).catch(() => {})
  // Unless the owner has answered the change with errors of its own.
  else if (errors.length && errors === form.getFieldError(name)) form.setFields([{name, errors: []}])
}

/** Draws no row and has no value of its own. */
function DependentItem({name: _name, rules: _rules, children, ...props}: FormItemProps) {
  // The watch keeps its first function, and a line of a list changes its path when one above it goes.
  const watched = useRef(props.dependencies)
  watched.current = props.dependencies
  // The field hears of the person's changes only, not of values that are filled in or reset.
  useWatch(values => watched.current?.map(name => valueAt(values, name)), {preserve: true})
  return (
    <Field {...props}>
      {(_control, _meta, form) => <Whole>{typeof children === 'function' ? children(form) : children}</Whole>}
    </Field>
  )
}

const valueAt = (values: unknown, name: string | number | (string | number)[]) =>
  [name].flat().reduce((value, key) => (value as Record<string, unknown> | undefined)?.[key], values)

/** The field would take a fragment apart, into a list without keys. */
const Whole = ({children}: {children?: ReactNode}) => children
