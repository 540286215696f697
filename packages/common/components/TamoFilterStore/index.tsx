import {type ListNames, listIn, setListIn, toggled} from '@tamo/core/choices'
import {rootNavigation} from '@tamo/core/navigation'
import {FilterSection, FilterTag} from '../FilterSection'

type Chosen = {id: number | string; label?: string; name?: string}

type TamoFilterStoreProps = {
  title?: string
  model: object
  params: ListNames & {isMultiple?: boolean}
  /** The selection screen, and what it needs besides the model. */
  selectRoute: string
  backRoute?: string
  postUrl?: string
}

/** A filter whose entries are chosen on a screen of their own. A press on one takes it out. */
export function TamoFilterStore({title, model, params, selectRoute, backRoute, postUrl}: TamoFilterStoreProps) {
  const chosen = listIn<Chosen>(model, params)
  return (
    <FilterSection title={title}>
      <FilterTag
        label="选择"
        onPress={() => rootNavigation.navigate(selectRoute, {...params, model, backRoute, postUrl})}
      />
      {chosen.map(entry => (
        <FilterTag
          key={entry.id}
          active
          label={entry.label || entry.name || String(entry.id)}
          onPress={() => setListIn(model, params, toggled(chosen, entry))}
        />
      ))}
    </FilterSection>
  )
}
