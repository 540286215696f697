import {useNavigation} from '@react-navigation/native'
import {getRouteName, kmsWebRoutes} from '@tamo/common/config/remoteRoute'
import {presentAsker, type RequestOptions, tellOnce, useSend} from '@tamo/core/requests'

export type Target = {route: string; params: object}

export const refusedText = '暂无权限，请联系信息部'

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

type Call<Data> = {path: string; data(body: object, options: RequestOptions): Promise<Data>}

/** A request that the tap goes on without: a failure is told and gives undefined, an answer without data null. */
export async function attempt<Data>(call: Call<Data>, body: object) {
  const asker = presentAsker()
  try {
    return (await call.data(body, {callerTells: true})) ?? null
  } catch (error) {
    console.warn('opening goes on without', call.path)
    if (asker === presentAsker()) tellOnce(error)
  }
}

/** Opens one row at a time. `isWanted` says after each wait whether the person is still looking at the list. */
export function useOpening<Row>(open: (row: Row, isWanted: () => boolean) => Promise<unknown>) {
  const navigation = useNavigation()
  return useSend(async (row: Row) => {
    const asker = presentAsker()
    const isWanted = () => asker === presentAsker() && navigation.isFocused()
    if (isWanted()) await open(row, isWanted)
  })
}
