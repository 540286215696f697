import {type FieldValues, type UseControllerProps, useController, useWatch} from 'react-hook-form'

/** One field of the form around a control, or of the form that `control` belongs to. */
export function useBoundField<Fields extends FieldValues = FieldValues>(
  name: UseControllerProps<Fields>['name'],
  rules?: UseControllerProps<Fields>['rules'],
  control?: UseControllerProps<Fields>['control'],
) {
  const {field, fieldState} = useController({name, rules, control})
  // Where the form holds nothing, as after a reset, the controller falls back to the value that it was mounted with.
  const value = useWatch({name, control})
  return {field: {...field, value}, fieldState}
}
