/*
 * Ties the names of the selection routes to their screens, in the groups `signedIn` and `common`,
 * and declares which parameters each route takes. Except for `PageSelector`, the screens are
 * reached through a dynamic import inside a function, so reading this module doesn't load them.
 * Routes whose parameters name a request are kept in one object, from which both the exported set
 * of names and the default export are built; a route added there gets into both.
 */
import {PageSelector} from '@tamo/common/components/PageSelector'
import type {PageSelectorParams} from '@tamo/common/components/PageSelector/types'
import type {DateRangeParams} from '@tamo/common/widgets/TamoDatePicker'
import type {StoreIdsParams, StoreSelectParams} from '@tamo/common/widgets/TamoSelectStore'
import {type Feature, screensOf, type TitledScreen} from '@tamo/core/navigation'
import type {SelectRouteParams} from '@tamo/core/selection'
import type {Given} from '@tamo/theme/entries'
import {ownTitles, type SelectionRoute, titles} from './lists/routes'
import type {DepartmentSelectParams, OrganizationSelectParams} from './organizations'
import type {FilterTemplateParams} from './templates'

/**
 * Adds to the navigation's own list of routes, for the type checker only. A type with `|
 * undefined` allows for a route without parameters, which its screen must bear, as the filter
 * template page does with `route.params ?? {}`.
 */
declare module '@tamo/core/navigation/routes' {
  interface HostRoutes extends Record<SelectionRoute, Given<SelectRouteParams> | undefined> {
    pageSelector: PageSelectorParams | undefined
    organizationSelect: OrganizationSelectParams | undefined
    departmentSelect: DepartmentSelectParams | undefined
    filterTemplatePage: FilterTemplateParams | undefined
    tamoDatePicker: DateRangeParams
    TamoSelectStore: Given<StoreSelectParams>
    ErpSelectStore: Given<StoreSelectParams>
    ErpSelectStoreArea: Given<StoreSelectParams>
    ErpSelectStoreLabel: Given<StoreSelectParams>
    selectStoreH5: Given<StoreIdsParams>
    TamoNewPage: {url?: string; title?: string}
  }
}

const screen = screensOf(() => import('.'))
const selection = screensOf(() => import('./lists'))('SelectionScreen')
/**
 * Routes in `titles` get their title beside the screen, those in `ownTitles` the screen alone. The
 * cast is needed because `Object.fromEntries` forgets the names of the keys.
 */
const selections = Object.fromEntries([
  ...Object.entries(titles).map(([route, title]) => [route, {title, component: selection}]),
  ...Object.keys(ownTitles).map(route => [route, selection]),
]) as Record<SelectionRoute, TitledScreen | typeof selection>
const storeScreen = screensOf(() => import('@tamo/common/widgets/TamoSelectStore'))

/** Their parameters say which request they send, so a notification may open none of them. */
const withGivenRequest = {
  signedIn: {
    pageSelector: PageSelector,
    organizationSelect: screensOf(() => import('./organizations'))('OrganizationSelect'),
    departmentSelect: screensOf(() => import('./organizations'))('DepartmentTreeSelect'),
  },
  common: {
    SelectNewStore: selection,
    TamoSelectStore: storeScreen('TamoSelectStore'),
    ErpSelectStore: storeScreen('TamoSelectStore'),
    ErpSelectStoreArea: storeScreen('SelectStoreArea'),
    ErpSelectStoreLabel: storeScreen('SelectStoreLabel'),
    selectStoreH5: storeScreen('SelectStoreByIds'),
  },
} satisfies Feature

/** With those of the base application, which take a `postUrl`. */
export const routesWithGivenRequest: ReadonlySet<string> = new Set([
  ...Object.values(withGivenRequest).flatMap(Object.keys),
  'RemoteAppBase.DeprecatedSelectStoreH5',
  'RemoteAppBase.DeprecatedSelectStore',
  'RemoteAppBase.DeprecatedSelectStoreArea',
  'RemoteAppBase.DeprecatedSelectStoreLabel',
  'RemoteAppBase.DeprecatedSelectGoods',
  'RemoteAppBase.DeprecatedNewSelectGoods',
])

/**
 * The order of the spreads counts: a name that is in both `selections` and
 * `withGivenRequest.common` takes its screen from the latter.
 */
export default {
  signedIn: {
    ...withGivenRequest.signedIn,
    filterTemplatePage: screensOf(() => import('./templates'))('FilterTempate'),
  },
  common: {
    ...selections,
    ...withGivenRequest.common,
    tamoDatePicker: screensOf(() => import('@tamo/common/widgets/TamoDatePicker'))('TamoDatePicker'),
    TamoNewPage: screen('TamoNewPage'),
  },
} satisfies Feature
