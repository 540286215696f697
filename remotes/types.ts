import type {Page} from '@tamo/core/navigation'

type Store<State> = <T>(pick: (state: State) => T) => T

/** What the host gives every screen of a remote application. */
export type RemoteScreenProps = {
  authModel: {
    state: {userInfos: {name?: string; tel?: string}}
    use<T>(pick: (state: {userInfos: {name?: string; store?: {id?: number | string}}}) => T): T
  }
  useStore: Store<{storeList: {store_name?: string}[]}>
  useHomeStore: unknown
  useSelectStore: unknown
  navigation: {
    navigate(route: string, params?: object): void
    goBack(): void
    push(route: string, params?: object): void
  } & Page['navigation']
  route: Page['route'] & {params?: Record<string, unknown>}
  remoteApp: string
  componentName: string
}
