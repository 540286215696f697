import {type ListNames, listIn, setListIn, toggled} from '@tamo/core/choices'
import {FilterSection, FilterTag} from '../../blocks/FilterSection'

type Option = {label: string; value: unknown; active?: boolean}

type TamoFilterBoxProps = {
  title?: string
  model: object
  params: ListNames & {isMultiple?: boolean}
  isMultiple?: boolean
  /** No effect: there is one look. */
  isNew?: boolean
}

const restricts = ({value}: Option) => value !== ''

/** "No restriction" goes with no other option, and is what remains when the last of them is taken out. */
function activeAfter(options: Option[], pressed: Option, isMultiple?: boolean) {
  if (!isMultiple || !restricts(pressed)) return [pressed]
  const active = toggled(
    options.filter(option => option.active && restricts(option)),
    pressed,
  )
  return active.length ? active : options.filter(option => !restricts(option))
}

/** A filter over the options that its model holds. */
export function TamoFilterBox({title, model, params, isMultiple = params.isMultiple}: TamoFilterBoxProps) {
  const options = listIn<Option>(model, params)

  function press(pressed: Option) {
    const active = activeAfter(options, pressed, isMultiple)
    const next = options.map(option => ({...option, active: active.includes(option)}))
    setListIn(model, params, next)
  }

  return (
    <FilterSection title={title}>
      {options.map(option => (
        <FilterTag
          key={String(option.value)}
          label={option.label}
          active={option.active}
          onPress={() => press(option)}
        />
      ))}
    </FilterSection>
  )
}
