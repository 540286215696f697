import {getRouteName, kmsWebRoutes} from '../remoteRoute'

export type Target = {route: string; params: object}

export const screen = (app: string, name: string, params: object = {}) => ({route: getRouteName(app, name), params})

/** Route parameters of the remote screens that show one of the chain's web pages. */
type RemoteH5PageParams = {emsUrl: string; params: object; id?: unknown}

export const webPage = (app: string, name: string, page: RemoteH5PageParams) => screen(app, name, page)

/** The pages of the engineering service, by the module that they belong to. */
export const engineeringPages = {
  CONSTRUCTION_PROJECT: (id: unknown) =>
    webPage('Ems', 'emsWebRouteConstructionManageDetailNew', {
      emsUrl: kmsWebRoutes.constructionManageDetail,
      id,
      params: {id},
    }),
  ORDER_CLIENT: (id: unknown) =>
    webPage('Ems', 'emsWebRouteWorkOrderClientDetail', {emsUrl: kmsWebRoutes.workOrderClientDetail, params: {id}}),
  ORDER_SERVER: (id: unknown) =>
    webPage('Ems', 'emsWebRouteWorkOrderServerDetail', {emsUrl: kmsWebRoutes.workOrderServerDetail, params: {id}}),
}
