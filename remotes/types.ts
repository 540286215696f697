/*
 * Describes the props through which a remote screen reaches the host's session, stores, navigation
 * and route. Only types are imported, so nothing of the core is loaded on its account.
 */
import type {Page} from '@tamo/core/navigation'
import type {AuthModel} from '@tamo/core/session'
import type {hostStore, useHomeListStore, useHomeStore} from '@tamo/core/stores'
import type {GivenRecord} from '@tamo/theme/entries'

/** What the host gives every screen of a remote application. */
export type RemoteScreenProps = {
  authModel: AuthModel
  useStore: typeof hostStore
  useHomeStore: typeof useHomeStore
  useSelectStore: typeof useHomeListStore
  /**
   * Joined with the core's own type, so these methods can be relied on in addition to what that
   * one holds.
   */
  navigation: {
    navigate(route: string, params?: object): void
    goBack(): void
    push(route: string, params?: object): void
  } & Page['navigation']
  route: Page['route'] & {params?: GivenRecord}
  remoteApp: string
  componentName: string
}
