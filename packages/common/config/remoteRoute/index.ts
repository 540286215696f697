export {default as AppRemoteRouter} from './AppRemoteRouter'
export {applicationFields, applicationsArr} from './catalogue'
export {BmsRouteKeys, FsmsRouteKeys, Routes} from './names'
export {getRouteName} from './routeName'
export {systemData, systemList} from './systems'
export {tabBarFields} from './tabBarFields'
export type {
  ApplicationEntry,
  ApplicationFields,
  BiTabEntry,
  HrsTabEntry,
  RemoteTabGroup,
  SystemEntry,
  TabGroups,
} from './types'
export {useGetRemoteRoute, useRemoteRouteStore} from './useRemoteRouteStore'
export * from './webPages'
