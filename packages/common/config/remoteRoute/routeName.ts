/** `app` is the application's key as it stands in route names: "Ems", not "EMS". */
export const getRouteName = (app: string, screen: string) => `RemoteApp${app}.${screen}` as const

/** Route name of a menu entry; one that is written out whole stays. */
export const entryRoute = (system: string, {route, RemoteAppKey}: {route: string; RemoteAppKey?: string}) => {
  if (route.startsWith('RemoteApp')) return route
  const app = RemoteAppKey || system
  return getRouteName(app[0] + app.slice(1).toLowerCase(), route)
}
