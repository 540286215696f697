import {type ListNames, listIn, setListIn} from '@tamo/core/choices'
import {rootNavigation} from '@tamo/core/navigation'
import type {HasAuthSpec} from '@tamo/core/permissions'
import {useSteps} from '@tamo/tamo/held'
import {once} from '@tamo/theme/floating'
import {FilterSection, FilterTag, MOST_TAGS, PickCount} from '../../blocks/FilterSection'
import {Auth} from '../Auth'

type Chosen = {id: number | string; label?: string; name?: string}

export type TamoFilterStoreProps = {
  title?: string
  model: object
  params: ListNames & {isMultiple?: boolean}
  /** Who lacks this right doesn't see the filter. */
  isHasAuth?: HasAuthSpec
  /** The selection screen, and what it needs besides the model. */
  selectRoute?: string
  backRoute?: string
  postUrl?: string
  postParams?: object
  /** Opens "selectStoreH5" in the place of `selectRoute`. */
  useH5?: boolean
  cacheKey?: string
  /** No effect: there is one look. */
  isNew?: boolean
}

/** A filter whose entries are chosen on a screen of their own. A press on one takes it out. */
export function TamoFilterStore({
  title,
  model,
  params,
  isHasAuth = true,
  selectRoute = 'ErpSelectStore',
  backRoute,
  postUrl,
  postParams,
  useH5,
  cacheKey,
}: TamoFilterStoreProps) {
  const chosen = listIn<Chosen>(model, params)
  const [, change] = useSteps(chosen, next => setListIn(model, params, next))

  function open() {
    const source = {postUrl, postParams, cacheKey}
    if (!useH5) return rootNavigation.navigate(selectRoute, {...params, ...source, model, backRoute})
    rootNavigation.navigate('selectStoreH5', {
      ...source,
      isMultiple: Boolean(params.isMultiple),
      storeIds: chosen.map(({id}) => id),
      onSelect: ({list}: {list: Chosen[]}) => setListIn(model, params, list),
    })
  }

  return (
    <Auth auth={isHasAuth}>
      <FilterSection title={title}>
        <FilterTag label="选择" onPress={open} />
        {chosen.slice(0, MOST_TAGS).map(entry => (
          <FilterTag
            key={entry.id}
            active
            label={entry.label || entry.name || String(entry.id)}
            onPress={once(() => change(list => list.filter(one => one !== entry)))}
          />
        ))}
        <PickCount count={chosen.length} />
      </FilterSection>
    </Auth>
  )
}
