import {type UseControllerProps, useController, useWatch} from 'react-hook-form'

/** One field of the form around a picker or a filter. */
export function useBoundField(name: string, rules?: UseControllerProps['rules']) {
  const {field, fieldState} = useController({name, rules})
  // Where the form holds nothing, as after a reset, the controller falls back to the value that it was mounted with.
  const value = useWatch({name})
  return {field: {...field, value}, fieldState}
}
