import {type ListNames, listIn, setListIn, toggled} from '@tamo/core/choices'
import {useSteps} from '@tamo/tamo/held'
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

  const [, change] = useSteps(options, next => setListIn(model, params, next))
  const press = (place: number) =>
    change(options => {
      const active = activeAfter(options, options[place], isMultiple)
      return options.map(option => ({...option, active: active.includes(option)}))
    })

  return (
    <FilterSection title={title}>
      {options.map((option, place) => (
        <FilterTag
          key={String(option.value)}
          label={option.label}
          active={option.active}
          onPress={() => press(place)}
        />
      ))}
    </FilterSection>
  )
}
