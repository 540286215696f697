import {useNavigation, useRoute} from '@react-navigation/native'
import {authModel} from '@tamo/core/session'
import {useFollow} from '@tamo/tamo/held'
import type {ComponentProps} from 'react'
import {type Box, PickerFilter} from './PickerFilter'
import {useOwnStore} from './useOwnStore'
import {type Id, type PickedRecord, type PickerPage, usePicks} from './usePicks'

/** One record with its id, or none; with `isMultiple` lists of them in the same order. */
type Choice<Row, Rest extends unknown[] = []> =
  | {
      isMultiple?: false
      value?: Row | null
      onChange?: (id: Id | null, record: Row, ...rest: Rest) => void
    }
  | {
      isMultiple: true
      value?: Row[] | null
      onChange?: (ids: Id[], records: Row[], ...rest: Rest) => void
    }

type XFFilterStoreProps<Row> = Choice<Row, [field: unknown]> & {
  title?: string
  storeRoute?: string
  /** Gets the own store, with which a block for several begins when `value` is null or an empty list. */
  onInit?: (records: Row[]) => void
  queryParams?: object
  disabled?: boolean
  /** Tells the store blocks of one page apart. */
  field?: unknown
}

/** Pages on which the person has taken out all stores: the own one doesn't come back there. */
const emptied = new Set<string>()

export function XFFilterStore<Row extends PickedRecord>({
  value,
  onChange,
  title = '门店',
  isMultiple,
  storeRoute = 'SelectStore',
  onInit,
  queryParams,
  disabled,
  field,
}: XFFilterStoreProps<Row>) {
  const {picks, setPicks, change, open, place} = usePicks({
    party: 'store',
    value,
    isMultiple,
    navigation: useNavigation<NonNullable<PickerPage['navigation']>>(),
    route: useRoute(),
    field,
    onChange: (id, record) => onChange?.(id, record, field),
  })
  const hasRegions = authModel.use(state => Boolean(state.userInfo?.region_ids))
  const noteEmpty = (list: unknown) => {
    if (Array.isArray(list) && !list.length) emptied.add(place)
  }
  useFollow(value, () => noteEmpty(value))
  const begins = isMultiple && value !== undefined && !value?.length && !emptied.has(place)
  useOwnStore(Boolean(begins), store => {
    if (picks.length) return
    setPicks([{id: store.id, record: store}])
    onInit?.([store as Row])
  })

  return (
    <PickerFilter
      wide
      title={title}
      isMultiple={isMultiple}
      picks={picks}
      change={next => {
        noteEmpty(next)
        change(next)
      }}
      // Who has regions may not look beyond them.
      locked={disabled || hasRegions}
      onOpen={disabled && !isMultiple ? undefined : () => open(storeRoute, {queryParams, title, field})}
    />
  )
}

type PickerProps<Row> = Choice<Row> & PickerPage & Omit<Box, 'children'> & {title?: string}

type PartyFilterProps<Row> = PickerProps<Row> &
  Pick<ComponentProps<typeof PickerFilter>, 'title' | 'fieldName' | 'columns' | 'kept'> & {
    party: 'buyer' | 'commodity' | 'house'
    screen: string
    params?: object
  }

function PartyFilter<Row>({
  party,
  screen,
  params,
  value,
  onChange,
  isMultiple,
  navigation,
  route,
  backRoute,
  ...look
}: PartyFilterProps<Row>) {
  const {picks, change, open} = usePicks({party, value, isMultiple, navigation, route, backRoute, onChange})
  return (
    <PickerFilter {...look} isMultiple={isMultiple} picks={picks} change={change} onOpen={() => open(screen, params)} />
  )
}

type XFFilterBuyerProps<Row> = PickerProps<Row> & {
  /** The code that the service knows the role by. */
  roleType?: string
  /** The field of a record that the chips show. */
  fieldName?: string
}

export const XFFilterBuyer = <Row extends PickedRecord>({
  title = '采购员',
  roleType,
  ...picker
}: XFFilterBuyerProps<Row>) => (
  <PartyFilter
    {...picker}
    title={title}
    columns={4}
    party="buyer"
    screen="SelectBuyer"
    params={{role: title, roleType}}
  />
)

export const XFFilterCommodity = <Row extends PickedRecord>({title = '商品档案', ...picker}: PickerProps<Row>) => (
  <PartyFilter {...picker} title={title} party="commodity" screen="SelectCommodity" />
)

export const XFFilterHouse = <Row extends PickedRecord>({title = '仓库', ...picker}: PickerProps<Row>) => (
  <PartyFilter {...picker} title={title} kept party="house" screen="SelectHouse" />
)
