import {entriesIn, type GivenRecord} from '@tamo/theme/entries'
import {useFormContext, useWatch} from 'react-hook-form'
import {SingleModel, type SingleModelProps} from '../SingleModel'

type FormSingleModelProps<Value> = SingleModelProps<Value> & {
  name: string
  /** Holds the first choice under `name`; without it that is what the form holds. */
  item?: GivenRecord | null
}

/** Writes the confirmed choice into the form around. */
export function FormSingleModel<Value>({item, handelOk, ...props}: FormSingleModelProps<Value>) {
  const {getValues, setValue} = useFormContext()
  const held = JSON.stringify(useWatch({name: props.name}))
  // A form copies the records that it holds.
  const choice = entriesIn(props.data).find(({value}) => JSON.stringify(value) === held)
  return (
    <SingleModel
      initValue={item ? (item[props.name] as Value) : choice?.value}
      follows={!item}
      {...props}
      handelOk={(name, value) => {
        setValue<string>(name, value, {shouldDirty: value !== getValues(name)})
        handelOk?.(name, value)
      }}
    />
  )
}
