import type {SelectRouteParams} from '@tamo/core/selection'
import {useFollow} from '@tamo/tamo/held'
import {useEffect, useId, useRef, useState} from 'react'

export type Id = number | string

/** What a selection screen lists; an empty record stands for none. */
export type PickedRecord = {id?: Id; name?: string; store_name?: string}

export type Pick = {id?: Id; record: PickedRecord}

export type PickerPage = {
  navigation?: {navigate(route: string, params?: object): void}
  /** The page that the selection screen comes back to, with the pick in its parameters. */
  route?: {key?: string; name?: string; params?: object}
  /** Its name, where it isn't that of `route`. */
  backRoute?: string
}

type PicksOptions = PickerPage & {
  /** The parameters hold the returned record under this name, and its id under `<party>Id`. */
  party: 'store' | 'buyer' | 'commodity' | 'house'
  value: unknown
  isMultiple?: boolean
  /** Tells the store blocks of one page apart. */
  field?: unknown
  onChange?: (id: never, record: never) => void
}

/** Where each returned record has been taken: a block that is mounted again brings back no pick that was cleared. */
const takenAt = new WeakMap<object, Set<string>>()

/** The block that sent the person off last; those beside it leave the pick to it. */
const senders = new Map<string, string>()

const listOf = <Entry>(value: unknown) => [value].flat() as Entry[]

const picksOf = (value: unknown): Pick[] =>
  listOf<PickedRecord | null | undefined>(value).flatMap(record =>
    record && Object.keys(record).length ? {id: record.id, record} : [],
  )

function returnedTo({party, route, field}: PicksOptions) {
  const params = (route?.params ?? {}) as Record<string, unknown>
  const [id, record] = [params[`${party}Id`], params[party]]
  // Only store screens hand a field back; for the other parties it is that of an earlier store.
  const elsewhere = party === 'store' && (params.field ?? undefined) !== (field ?? undefined)
  return record && typeof record === 'object' && (id || id === 0) && !elsewhere ? {id, record} : undefined
}

/** The picks of a block: they follow `value`, and take what the selection screen returns. */
export function usePicks(options: PicksOptions) {
  const {party, value, isMultiple = false, navigation, route, backRoute, field, onChange} = options
  const [picks, setPicks] = useState(() => picksOf(value))
  useFollow(value, () => setPicks(picksOf(value)))

  const own = useId()
  const place = `${route?.key} ${party} ${field}`
  useEffect(
    () => () => {
      if (senders.get(place) === own) senders.delete(place)
    },
    [place, own],
  )

  function reported(list: Pick[]) {
    const ids = list.map(({id}) => id)
    const records = list.map(({record}) => record)
    return isMultiple ? ([ids, records] as const) : ([ids[0] ?? null, records[0] ?? {}] as const)
  }

  function change(next: Pick[]) {
    setPicks(next)
    const [id, record] = reported(next)
    onChange?.(id as never, record as never)
  }

  const seen = useRef<object>(undefined)
  useEffect(() => {
    const result = returnedTo(options)
    if (!result || result.record === seen.current) return
    seen.current = result.record
    if ((senders.get(place) ?? own) !== own) return
    const places = takenAt.get(result.record) ?? new Set()
    // Some selection screens keep their records: who sent the person off takes one that it has had before.
    if (places.has(place) && senders.get(place) !== own) return
    takenAt.set(result.record, places.add(place))

    const ids = listOf<Id>(result.id)
    const taken = listOf<PickedRecord>(result.record).map((record, at) => ({id: ids[at], record}))
    if (!isMultiple || Array.isArray(result.record)) return change(taken)
    // Some screens pick one even for a block that holds several.
    if (!picks.some(({id}) => String(id) === String(ids[0]))) change([...picks, ...taken])
  })

  function open(screen: string, params?: object) {
    senders.set(place, own)
    const [selectedId, selected] = reported(picks)
    const common = {isMultiple, selectedId, selected, backRoute: backRoute ?? route?.name}
    navigation?.navigate(screen, {...(common as SelectRouteParams), ...params})
  }

  return {picks, setPicks, change, open, place}
}
