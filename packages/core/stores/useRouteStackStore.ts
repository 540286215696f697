import {personal} from '@tamo/core/session'
import {create} from '@tamo/theme/stores'
import {combine} from './combine'

type RouteParams = Record<string, unknown>

const fields = {routeParamsMap: {} as Record<string, RouteParams>, routeStack: [] as string[]}

/** Screens opened one from another, with what each was opened with. */
export const useRouteStackStore = personal(
  create(
    combine(fields, (set, _, api) => ({
      setRouteMap: (routeParamsMap: Record<string, RouteParams>) => set({routeParamsMap}),
      setRouteStack: (routeStack: string[]) => set({routeStack}),
      resetStore: () => set(api.getInitialState()),
    })),
  ),
)
