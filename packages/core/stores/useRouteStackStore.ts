/*
 * Keeps a list of route names beside a map of parameters, each set on its own.
 */
import {personal} from '@tamo/core/session'
import type {GivenRecord} from '@tamo/theme/entries'
import {create} from '@tamo/theme/stores'
import {combine} from './combine'

const fields = {routeParamsMap: {} as Record<string, GivenRecord>, routeStack: [] as string[]}

/** Screens opened one from another, with what each was opened with. */
export const useRouteStackStore = personal(
  create(
    combine(fields, (set, _, api) => ({
      // Replaces the whole map, so entries to be kept must be passed again.
      setRouteMap: (routeParamsMap: Record<string, GivenRecord>) => set({routeParamsMap}),
      setRouteStack: (routeStack: string[]) => set({routeStack}),
      resetStore: () => set(api.getInitialState()),
    })),
  ),
)
